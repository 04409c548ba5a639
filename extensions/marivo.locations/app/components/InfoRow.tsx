import { Divider, Icon, Row, type Style, Text, Touchable } from '~/platform/kit';

interface Props {
  icon: string;
  value?: string | null;
  onPress: () => void;
  valueStyle?: Style;
}

/** A way to reach a shop in one line; nothing without a value. */
export const InfoRow = ({ icon, value, onPress, valueStyle }: Props) =>
  value ? (
    <Touchable onPress={onPress} accessibilityRole="button">
      <Divider styleName="line indented" />
      <Row styleName="small">
        <Icon name={icon} />
        <Text numberOfLines={1} style={[{ flex: 1 }, valueStyle]}>
          {value}
        </Text>
      </Row>
    </Touchable>
  ) : null;
