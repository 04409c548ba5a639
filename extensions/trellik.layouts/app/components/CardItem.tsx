import type { ReactNode } from 'react';
import {
  Caption,
  Card,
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

/** A framed picture with a title and a line below it, for a grid or a list. */
export const CardItem = ({
  title,
  caption,
  imageSource,
  isHorizontal = false,
  action,
  onPress,
}: Props) => (
  <Touchable onPress={onPress} styleName={isHorizontal ? 'sm-gutter' : 'flexible'}>
    <Card styleName={isHorizontal ? 'horizontal' : 'flexible'}>
      <Image
        source={imageSource}
        styleName={isHorizontal ? 'medium-portrait placeholder' : 'medium-wide placeholder'}
      />
      <View styleName="content flexible space-between">
        <Subtitle numberOfLines={3} styleName="sm-gutter-bottom">
          <SoftHyphens>{title ?? ''}</SoftHyphens>
        </Subtitle>
        <View styleName="horizontal v-center space-between">
          <Caption styleName="collapsible">{caption}</Caption>
          {action}
        </View>
      </View>
    </Card>
  </Touchable>
);
