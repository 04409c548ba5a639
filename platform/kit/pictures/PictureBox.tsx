import type { ReactNode, Ref } from 'react';
import {
  Animated,
  type ImageStyle,
  Image as NativeImage,
  View as NativeView,
  type ViewProps,
} from 'react-native';
import { drawInside, growWithText, toNativeStyle, useDrawnRoot } from '../engine/kit';
import { HeroLayer } from './HeroLayer';
import type { Picture } from './usePicture';

interface PictureBoxProps {
  picture: Picture;
  isHero: boolean;
  imageStyle?: ImageStyle;
  ref?: Ref<NativeView>;
  children?: ReactNode;
}

const clipped = { overflow: 'hidden' } as const;
/** A packaged picture would take the size of its file. */
const ownSizeOff = { width: 'auto', height: 'auto' } as const;

/** An area of its own size with a picture behind its children. */
export function PictureBox({ picture, isHero, imageStyle, ref, children }: PictureBoxProps) {
  const { resolved, box, attempt } = picture;
  const { testID, onLayout, ...image } = picture.image;
  const Root = useDrawnRoot<ViewProps>(NativeView, Animated.View, resolved.animated);
  // A blurred picture fades towards its edges: they lie outside of the box.
  const edge = -2 * (image.blurRadius ?? 0);
  const inset = { position: 'absolute', top: edge, right: edge, bottom: edge, left: edge } as const;
  const drawing = image.source ? (
    <NativeImage
      key={attempt}
      {...image}
      style={[inset, ownSizeOff, toNativeStyle(imageStyle ?? {}).style]}
    />
  ) : null;
  const area = children ? growWithText(box) : box;
  return drawInside(
    resolved,
    <Root {...{ ref, testID, onLayout }} style={edge < 0 ? [area, clipped] : area}>
      {isHero ? <HeroLayer height={box.height}>{drawing}</HeroLayer> : drawing}
      {children}
    </Root>,
  );
}
