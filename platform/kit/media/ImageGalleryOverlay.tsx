/*
 * Lays a picture's title and description over a shade that fills the same area. The shade's
 * colours come with the style, so they are taken out before the rest reaches the view, and touches
 * pass through to whatever lies beneath.
 */
import { View } from '../containers';
import { connectStyle } from '../engine/connectStyle';
import type { KitProps, Style } from '../engine/kit';
import { LinearGradient } from '../pictures';
import { Subtitle, Text } from '../texts';

export interface ImageGalleryOverlayProps extends Omit<KitProps, 'children'> {
  title?: string | null;
  description?: string | null;
}

function ImageGalleryOverlayView({
  title,
  description,
  style: { shadeColors, ...area },
  testID,
}: ImageGalleryOverlayProps & { style: Style }) {
  // An empty string counts as no text, so no bare shade is left over the picture.
  if (!title && !description) return null;
  return (
    <View pointerEvents="none" style={area} testID={testID}>
      <LinearGradient colors={shadeColors} styleName="fill-parent" />
      {title ? <Subtitle numberOfLines={2}>{title}</Subtitle> : null}
      {description ? <Text numberOfLines={4}>{description}</Text> : null}
    </View>
  );
}

/** The title and description of a picture, over its lower end. */
export const ImageGalleryOverlay = connectStyle('trellik.ui.ImageGalleryOverlay')(
  ImageGalleryOverlayView,
);
