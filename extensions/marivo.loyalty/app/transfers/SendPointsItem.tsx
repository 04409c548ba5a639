/*
 * Shows one point transfer with its points, status, date and a share button. Normal text puts them
 * in a row, large text stacks them. The press is handed to the parent through onPressShare, and
 * connectStyle supplies the style.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import {
  Button,
  Caption,
  connectStyle,
  hasLargeText,
  type Style,
  Text,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import type { PointTransfer } from '../state/types';
import { getDateText } from './getDateText';

interface Props {
  item: PointTransfer;
  onPressShare: () => void;
  style: Style;
}

const DIMMED = { opacity: 0.3 };

const text = textsOf(ext('sendPointsScreen.item'));

function SendPointsItemView({ item, onPressShare, style }: Props) {
  // Any other status disables the button and dims it.
  const isAvailable = item.status === 'AVAILABLE';
  const dateText = getDateText(item);
  const isRow = !hasLargeText();
  // In a row, points and status share the free width equally. With large text this is false, which
  // adds no style.
  const cell = isRow && { flex: 1 };
  // A status without a translation shows as blank, because of the empty defaultValue.
  return (
    <View styleName={isRow ? 'horizontal v-center md-gutter' : 'md-gutter'}>
      <Text styleName="bold" style={cell}>
        {text('points', { points: item.points })}
      </Text>
      <View style={cell}>
        <Text>
          {I18n.t(ext(`sendPointsScreen.item.status.${item.status}`), { defaultValue: '' })}
        </Text>
        {dateText ? <Caption>{dateText}</Caption> : null}
      </View>
      <Button
        styleName="clear"
        disabled={!isAvailable}
        onPress={onPressShare}
        style={[style.shareButton, !isAvailable && DIMMED]}
      >
        <Text styleName="bold">{text('share')}</Text>
      </Button>
    </View>
  );
}

/** A transfer that the member has made. */
export const SendPointsItem = connectStyle(ext('SendPointsScreen'))(SendPointsItemView);
