/*
 * Draws a picture behind children by handing the result of usePicture to PictureBox, with or
 * without the hero animation, which makes the picture move with the scrolling.
 */
import type { ReactNode, Ref } from 'react';
import type { ImageStyle, View } from 'react-native';
import { inColumn, type StyleConnection } from '../engine/kit';
import { PictureBox } from './PictureBox';
import { type PictureProps, picturePropKeys, usePicture } from './usePicture';

export interface ImageBackgroundProps extends PictureProps {
  /** For the picture itself; `style` is for the whole area. */
  imageStyle?: ImageStyle;
  /**
   * Reaches the area around the picture, not the picture.
   */
  ref?: Ref<View>;
  children?: ReactNode;
}

const connection: StyleConnection = {
  styleName: 'trellik.ui.ImageBackground',
  completeNames: inColumn,
  propKeys: picturePropKeys,
};

/** A picture with other components over it. */
export function ImageBackground({ ref, imageStyle, children, ...props }: ImageBackgroundProps) {
  // imageStyle is taken out before, so usePicture gets the area's style alone.
  const picture = usePicture(connection, props);
  return (
    <PictureBox {...{ ref, picture, imageStyle }} isHero={props.animationName === 'hero'}>
      {children}
    </PictureBox>
  );
}
