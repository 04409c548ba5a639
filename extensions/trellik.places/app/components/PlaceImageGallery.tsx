/*
 * Shows the pictures of a place, either as one still picture or as a pager with dots. Both ways
 * draw through PlaceImage, so the size, the overlay and the layout callback work alike.
 */
import { useState } from 'react';
import type { Picture } from '~/extensions/trellik.cms/app/state/types';
import {
  Caption,
  HorizontalPager,
  ImageBackground,
  PageIndicators,
  Tile,
  Title,
  type ViewProps,
} from '~/platform/kit';
import type { PlaceItem } from '../state/types';

interface Props {
  place: PlaceItem;
  images: Picture[];
  /** Variants of the pictures' size. */
  imageStyleName: string;
  /** Lays the name and the address over the pictures. */
  imageOverlay?: boolean;
  onPictureLayout: ViewProps['onLayout'];
}

interface PlaceImageProps extends Omit<Props, 'images'> {
  /**
   * May be missing, in which case the placeholder style still gives the picture's area a look.
   */
  url?: string | null;
  animationName?: string;
}

/**
 * The animation name goes to both the picture and the text over it, so they are animated under the
 * same name.
 */
const PlaceImage = ({
  place,
  url,
  imageStyleName,
  imageOverlay,
  animationName,
  onPictureLayout,
}: PlaceImageProps) => (
  <ImageBackground
    source={{ uri: url }}
    styleName={`${imageStyleName} placeholder`}
    animationName={animationName}
    onLayout={onPictureLayout}
  >
    {imageOverlay ? (
      <Tile styleName="text-centric" animationName={animationName}>
        <Title numberOfLines={3}>{place.name?.toUpperCase()}</Title>
        <Caption styleName="sm-gutter-top">{place.location?.formattedAddress}</Caption>
      </Tile>
    ) : null}
  </ImageBackground>
);

/** The pictures of a place, turned sideways when there are several. */
export function PlaceImageGallery({ images, imageOverlay = true, ...image }: Props) {
  // The hook stands before the early return, since hooks must run in the same order on every
  // render.
  const [selectedImageIndex, setSelectedImageIndex] = useState(0);
  // Also covers a place without pictures: images[0]?.url is then undefined, and the name and
  // address still show over the placeholder. Only this single picture gets the "hero" animation.
  if (images.length < 2) {
    return (
      <PlaceImage
        {...image}
        url={images[0]?.url}
        imageOverlay={imageOverlay}
        animationName="hero"
      />
    );
  }
  // The name and address are drawn on each page, while the dots are one overlay for the whole
  // pager and follow the selected index.
  return (
    <HorizontalPager
      bounces
      data={images}
      selectedIndex={selectedImageIndex}
      onIndexSelected={setSelectedImageIndex}
      windowSize={1}
      renderPage={({ url }) => <PlaceImage {...image} url={url} imageOverlay={imageOverlay} />}
      renderOverlay={() => (
        <PageIndicators
          styleName="overlay-bottom"
          count={images.length}
          activeIndex={selectedImageIndex}
        />
      )}
    />
  );
}
