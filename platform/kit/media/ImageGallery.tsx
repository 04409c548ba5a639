/*
 * Shows pictures in a horizontal pager and switches between a gallery with overlays and a bare
 * preview. A press on a picture changes the mode, the mode decides whether it can be enlarged, and
 * an enlarged picture stops the pager from turning.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { drawInside, type KitProps, type StyleConnection, useResolvedStyle } from '../engine/kit';
import { HorizontalPager } from '../paging';
import type { PictureSource } from '../pictures';
import { ZoomableImage } from './ZoomableImage';

export interface GalleryImage {
  source: PictureSource;
  title?: string | null;
  description?: string | null;
}

export interface ImageGalleryProps<Item extends GalleryImage> extends Omit<KitProps, 'children'> {
  data: readonly Item[];
  selectedIndex?: number;
  onIndexSelected?: (index: number) => void;
  /** A press on a picture leads to the preview, without anything over it, and back. */
  onModeChanged?: (mode: 'gallery' | 'preview') => void;
  /**
   * Called for pages in gallery mode only; the preview leaves the overlay out.
   */
  renderImageOverlay?: (item: Item, index: number) => ReactNode;
}

const connection: StyleConnection = { styleName: 'trellik.ui.ImageGallery' };

/** Pictures over the whole screen, turned sideways; in the preview two fingers enlarge them. */
export function ImageGallery<Item extends GalleryImage>({
  data,
  selectedIndex = 0,
  onIndexSelected,
  onModeChanged,
  renderImageOverlay,
  style,
  styleName,
  testID,
}: ImageGalleryProps<Item>) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const [isPreview, setIsPreview] = useState(false);
  // Reported by the pictures through `onZoom`. While it is true, the pager doesn't scroll, so a
  // finger can't turn the page.
  const [isZoomed, setIsZoomed] = useState(false);
  const { page } = resolved.style;

  const switchMode = () => {
    const next = !isPreview;
    setIsPreview(next);
    onModeChanged?.(next ? 'preview' : 'gallery');
  };
  // Back in the gallery nothing counts as enlarged. A leftover true would keep the pager locked
  // there.
  useEffect(() => {
    if (!isPreview) setIsZoomed(false);
  }, [isPreview]);

  const renderPage = (item: Item, index: number) => (
    <View style={page}>
      <ZoomableImage
        source={item.source}
        canZoom={isPreview}
        onPress={switchMode}
        onZoom={setIsZoomed}
      />
      {isPreview ? null : renderImageOverlay?.(item, index)}
    </View>
  );
  return drawInside(
    resolved,
    <HorizontalPager
      data={data}
      renderPage={renderPage}
      selectedIndex={selectedIndex}
      onIndexSelected={onIndexSelected}
      scrollEnabled={!isZoomed}
      windowSize={1}
      style={resolved.native}
      testID={testID}
    />,
  );
}
