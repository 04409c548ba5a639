/*
 * Renders a pressable list row with a picture and a title, closed by a line below.
 */
import type { ImageSourcePropType } from 'react-native';
import { Divider, Image, Row, Subtitle, Touchable } from '~/platform/kit';

interface Props {
  title: string;
  imageSource: ImageSourcePropType;
  onPress: () => void;
  /**
   * Meant for the first row of a list: each row draws its own bottom line, so a top line elsewhere
   * would double it.
   */
  showTopLine?: boolean;
}

/** A place with its picture and nothing else. */
export const LocationItem = ({ title, imageSource, onPress, showTopLine = false }: Props) => (
  <Touchable onPress={onPress}>
    {showTopLine ? <Divider styleName="line" /> : null}
    <Row>
      <Image source={imageSource} styleName="small rounded-corners" />
      <Subtitle style={{ flex: 1 }}>{title}</Subtitle>
    </Row>
    <Divider styleName="line" />
  </Touchable>
);
