/*
 * Keeps the typed code in local state and hands it to the `redeem` function from its props,
 * together with a callback that empties the field. Redeeming itself happens elsewhere, so the text
 * stays in place until `redeem` calls that callback.
 */
import { useState } from 'react';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Keyboard } from '~/platform/device/system';
import {
  Button,
  changeColorAlpha,
  getTestProps,
  hasLargeText,
  type Style,
  Text,
  TextInput,
  TextLimit,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import type { CouponCode } from './useCouponCode';

interface Props {
  redeem: CouponCode['redeem'];
  style: Style;
}

/**
 * The input itself stops at this length, so `redeem` gets at most 15 characters from here.
 */
const MAX_LENGTH = 15;
const row = { width: '80%', alignSelf: 'center', marginBottom: 8 };
const input = { borderWidth: 2, paddingHorizontal: 15 };

/** A coupon code typed by hand, and the button that redeems it. */
export function CouponCodeField({ redeem, style }: Props) {
  // Kept here: the dashboard around isn't drawn again for each character.
  const [code, setCode] = useState<string>();
  return (
    <TextLimit value={1.3}>
      <View styleName="horizontal center" style={[row, hasLargeText() && { width: '92%' }]}>
        <TextInput
          {...getTestProps('loyalty.input.couponCode')}
          value={code ?? ''}
          onChangeText={setCode}
          maxLength={MAX_LENGTH}
          placeholder={I18n.t(ext('couponTextInputPlaceholder'))}
          placeholderTextColor={changeColorAlpha(style.textInputTextColor, 0.5)}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="done"
          style={[style.textInputStyle, input, { height: style.textInputHeight }]}
        />
        <Button
          {...getTestProps('loyalty.input.redeemButton')}
          onPress={() => {
            // The keyboard closes at the press, whatever becomes of the code.
            Keyboard.dismiss();
            // A field that was not touched hands over undefined, one that was typed in and emptied
            // hands over ''. Clearing goes back to undefined, which `value` turns into '' so that
            // the input stays controlled.
            redeem(code, () => setCode(undefined));
          }}
          style={[{ height: style.textInputHeight }, style.redeemCouponButtonStyle]}
        >
          <Text>{I18n.t(ext('redeemCouponButtonText'))}</Text>
        </Button>
      </View>
    </TextLimit>
  );
}
