/*
 * Shows a pressable row with an icon, a label and a one-line value, framed by divider lines.
 */
import { Caption, Divider, Icon, Row, type Style, Subtitle, Touchable, View } from '~/platform/kit';

interface Props {
  icon: string;
  label: string;
  /**
   * Null, undefined and the empty string all hide the row together with its lines, so callers can
   * pass an optional field of a place unchecked.
   */
  value?: string | null;
  /**
   * Gets no argument; the caller's closure has to know what to open.
   */
  onPress: () => void;
  testID?: string;
  valueStyle?: Style;
}

/** A way to reach a place; nothing without a value. */
export const ContactRow = ({ icon, label, value, onPress, testID, valueStyle }: Props) =>
  value ? (
    <Touchable onPress={onPress} accessibilityRole="button" testID={testID}>
      <Divider styleName="line" />
      <Row styleName="small">
        <Icon name={icon} />
        <View styleName="vertical">
          <Subtitle>{label}</Subtitle>
          <Caption numberOfLines={1} style={valueStyle}>
            {value}
          </Caption>
        </View>
        <Icon name="right-arrow" styleName="disclosure" />
      </Row>
      <Divider styleName="line" />
    </Touchable>
  ) : null;
