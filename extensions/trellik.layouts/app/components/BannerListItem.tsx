/*
 * Lays a title, an optional caption and any children over a large picture, with a line below. The
 * whole banner is one touch target and keeps no state of its own.
 */
import type { ReactNode } from 'react';
import {
  Caption,
  Divider,
  ImageBackground,
  type PictureSource,
  Tile,
  Title,
  Touchable,
  View,
} from '~/platform/kit';

interface Props {
  /**
   * Shown in capitals; without one the Title element is still drawn, but empty.
   */
  title?: string | null;
  caption?: string | null;
  imageSource: PictureSource;
  /**
   * Limits the title alone, as the caption is held to one line.
   */
  numberOfLines?: number;
  /** In the corner of the picture. */
  actions?: ReactNode;
  onPress?: () => void;
  children?: ReactNode;
}

/** A picture across the screen with its texts on it. */
export const BannerListItem = ({
  title,
  caption,
  imageSource,
  numberOfLines,
  actions,
  onPress,
  children,
}: Props) => (
  <Touchable onPress={onPress}>
    <ImageBackground source={imageSource} styleName="large-banner placeholder">
      <Tile>
        {actions ? <View styleName="actions horizontal v-center sm-gutter">{actions}</View> : null}
        <Title numberOfLines={numberOfLines}>{title?.toUpperCase()}</Title>
        {caption ? <Caption numberOfLines={1}>{caption}</Caption> : null}
        {children}
      </Tile>
    </ImageBackground>
    <Divider styleName="line" />
  </Touchable>
);
