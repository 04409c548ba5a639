/*
 * Collects the pictures of a place from its five separate fields.
 */
import type { Picture } from '~/extensions/trellik.cms/app/state/types';
import { getImageSource } from '~/extensions/trellik.layouts/app/services/getImageSource';
import type { PlaceItem } from '../state/types';

/**
 * An empty object counts as no picture, just like a missing one.
 */
const hasContent = (image?: Picture): image is Picture =>
  Boolean(image && Object.keys(image).length > 0);

/**
 * Keeps the field order and closes gaps: with only image2 and image4 filled, image2 comes first.
 */
export const getPlaceImages = ({ image, image2, image3, image4, image5 }: PlaceItem): Picture[] =>
  [image, image2, image3, image4, image5].filter(hasContent);

export const getFirstImage = (place: PlaceItem): Picture | undefined => getPlaceImages(place)[0];

/** What a row shows of the place. */
export const getPlaceImageSource = (place: PlaceItem) => getImageSource(getFirstImage(place)?.url);
