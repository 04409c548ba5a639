/*
 * Draws a pressable row of icon, title, optional value and arrow, with the accessibility role of a
 * button and a line below.
 */
import { Caption, Divider, Icon, Row, Subtitle, Touchable, View } from '~/platform/kit';

interface Props {
  icon: string;
  title?: string | null;
  /**
   * Cut to one line; null or an empty text leaves the caption out.
   */
  value?: string | null;
  onPress: () => void;
}

/** A row of a details page that leads somewhere. */
export const DisclosureRow = ({ icon, title, value, onPress }: Props) => (
  <Touchable onPress={onPress} accessibilityRole="button">
    <Row styleName="small">
      <Icon name={icon} />
      <View styleName="vertical">
        <Subtitle>{title}</Subtitle>
        {value ? <Caption numberOfLines={1}>{value}</Caption> : null}
      </View>
      <Icon name="right-arrow" styleName="disclosure" />
    </Row>
    <Divider styleName="line" />
  </Touchable>
);
