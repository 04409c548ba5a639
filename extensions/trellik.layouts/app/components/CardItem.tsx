import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import {
  Caption,
  Card,
  hasLargeText,
  Image,
  type PictureSource,
  SoftHyphens,
  Subtitle,
  Touchable,
  View,
} from '~/platform/kit';

interface Props {
  title?: string | null;
  caption?: string | null;
  imageSource: PictureSource;
  /** Puts the picture beside the texts. */
  isHorizontal?: boolean;
  /** Beside the caption. */
  action?: ReactNode;
  onPress?: () => void;
}

/** On narrower phones, two cards side by side leave a date no room beside a button. */
const NARROW = 360;
const APART = { columnGap: 8 };

/** A framed picture with a title and a line below it, for a grid or a list. */
export const CardItem = ({
  title,
  caption,
  imageSource,
  isHorizontal = false,
  action,
  onPress,
}: Props) => {
  const isTight = useWindowDimensions().width < NARROW && !isHorizontal && !hasLargeText();
  return (
    <Touchable onPress={onPress} styleName={isHorizontal ? 'sm-gutter' : 'flexible'}>
      <Card styleName={isHorizontal ? 'horizontal' : 'flexible'}>
        <Image
          source={imageSource}
          styleName={isHorizontal ? 'medium-portrait placeholder' : 'medium-wide placeholder'}
        />
        <View styleName={`${isTight ? 'sm-gutter' : 'content'} flexible space-between`}>
          <Subtitle numberOfLines={3} styleName="sm-gutter-bottom">
            <SoftHyphens>{title ?? ''}</SoftHyphens>
          </Subtitle>
          <View styleName="horizontal v-center space-between" style={APART}>
            <Caption styleName="collapsible">{caption}</Caption>
            {action}
          </View>
        </View>
      </Card>
    </Touchable>
  );
};
