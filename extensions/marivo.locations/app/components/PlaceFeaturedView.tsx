import { Dimensions } from 'react-native';
import { connectStyle, ScalableImage, type Style, Touchable } from '~/platform/kit';
import { ext } from '../const';
import type { Place } from '../state/types';
import { withOpenPlaceDetails } from './withOpenPlaceDetails';

interface Props {
  place: Place;
  onPress?: () => void;
}

const { width } = Dimensions.get('window');

const PlaceFeatured = ({ place, onPress }: Props & { style: Style }) => (
  <Touchable onPress={onPress} accessibilityLabel={place.name}>
    {place.image ? <ScalableImage source={{ uri: place.image }} width={width} /> : null}
  </Touchable>
);

/** The picture of a place that is recommended; a press opens its details. */
export const PlaceFeaturedView = withOpenPlaceDetails(
  connectStyle(ext('PlaceFeaturedView'))(PlaceFeatured),
);
