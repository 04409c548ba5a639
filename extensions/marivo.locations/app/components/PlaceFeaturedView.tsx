/*
 * Draws a place as a pressable picture; as no text is visible, the place's name serves as the
 * accessibility label.
 */
import { connectStyle, type Style, Touchable } from '~/platform/kit';
import { ext } from '../const';
import type { Place } from '../state/types';
import { WidePicture } from './WidePicture';
import { withOpenPlaceDetails } from './withOpenPlaceDetails';

interface Props {
  place: Place;
  onPress?: () => void;
}

/**
 * Without an image nothing is drawn inside the touchable, though its label stays.
 */
const PlaceFeatured = ({ place, onPress }: Props & { style: Style }) => (
  <Touchable onPress={onPress} accessibilityLabel={place.name}>
    {place.image ? <WidePicture uri={place.image} /> : null}
  </Touchable>
);

/** The picture of a place that is recommended; a press opens its details. */
export const PlaceFeaturedView = withOpenPlaceDetails(
  connectStyle(ext('PlaceFeaturedView'))(PlaceFeatured),
);
