/*
 * Draws a picture from what usePicture works out of the props: as one native image or, for the
 * hero animation, inside a PictureBox that moves it with the scrolling.
 */
import type { Ref } from 'react';
import { Animated, Image as NativeImage, type ImageProps as NativeImageProps } from 'react-native';
import { type StyleConnection, useDrawnRoot } from '../engine/kit';
import { PictureBox } from './PictureBox';
import { type PictureProps, picturePropKeys, usePicture } from './usePicture';

export interface ImageProps extends PictureProps {
  ref?: Ref<NativeImage>;
}

const connection: StyleConnection = {
  styleName: 'trellik.ui.Image',
  propKeys: picturePropKeys,
};

/** A remote or packaged picture, in the size that its variant or style gives. */
export function Image({ ref, ...props }: ImageProps) {
  const picture = usePicture(connection, props);
  const { resolved, box, image, attempt } = picture;
  // Has to stay above the hero return: hooks must run in the same order on every render.
  const Root = useDrawnRoot<NativeImageProps>(NativeImage, Animated.Image, resolved.animated);
  if (props.animationName === 'hero') return <PictureBox {...{ ref, picture }} isHero />;
  // A new attempt changes the key, so React mounts a fresh image.
  return <Root key={attempt} {...{ ref }} {...image} style={box} />;
}
