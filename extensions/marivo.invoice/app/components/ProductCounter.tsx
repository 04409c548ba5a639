/*
 * Lets the member set a count by typing or with a minus and a plus button. The count lives in the
 * parent as a text, so that the field can be empty while someone types; each change goes up
 * through `onChange` and comes back as `count`.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { os } from '~/platform/device/system';
import {
  Divider,
  describeIcon,
  type Style,
  Text,
  TextInput,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';

interface Props {
  /** Digits, or the empty text. */
  count: string;
  onChange(count: string): void;
  style: Style;
}

const NUMBER = { fontSize: 25, lineHeight: 32 };

/** Asks how many products stand on the receipt. */
export function ProductCounter({ count, onChange, style }: Props) {
  // Emptying the field is passed on as it is. Other input is reduced to its leading number: "007"
  // becomes "7" and "12a" becomes "12", while "a" changes nothing.
  const type = (typed: string) => {
    const number = Number.parseInt(typed, 10);
    if (typed === '') onChange('');
    else if (!Number.isNaN(number)) onChange(String(number));
  };
  // An empty count is taken as 0, and the result never falls below 0: from "" plus gives "1" and
  // minus gives "0".
  const renderButton = (step: number, sign: string) => (
    <Touchable
      style={style.counterButton}
      onPress={() => onChange(String(Math.max(0, (Number.parseInt(count, 10) || 0) + step)))}
      accessibilityRole="button"
      accessibilityLabel={describeIcon(step > 0 ? 'plus-button' : 'minus-button')}
      testID={`productCounter.${step > 0 ? 'more' : 'less'}`}
    >
      <Text style={NUMBER}>{sign}</Text>
    </Touchable>
  );

  return (
    <>
      <Divider styleName="line" />
      <View styleName="md-gutter h-center">
        <Text styleName="h-center md-gutter-bottom">{I18n.t(ext('invoiceProductCountText'))}</Text>
        <View styleName="horizontal v-center">
          {renderButton(-1, '−')}
          <TextInput
            value={count}
            placeholder={count}
            accessibilityLabel={I18n.t(ext('invoiceProductCountText'))}
            keyboardType="number-pad"
            onChangeText={type}
            onFocus={() => os() === 'ios' && onChange('')}
            style={{ ...NUMBER, width: 100, textAlign: 'center' }}
          />
          {renderButton(1, '+')}
        </View>
      </View>
    </>
  );
}
