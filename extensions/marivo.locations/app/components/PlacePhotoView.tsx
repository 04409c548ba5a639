/*
 * Draws a place as a banner, with its picture behind the favourite button, the name and the
 * address. The whole banner is one touchable, which gets its style first and is then wrapped for
 * the press.
 */
import { getFormattedAddress } from '~/extensions/marivo.pelnova/app/services/format/getFormattedAddress';
import { Favorite } from '~/extensions/trellik.favorites/app/components/Favorite';
import {
  Caption,
  connectStyle,
  Divider,
  ImageBackground,
  type Style,
  Tile,
  Title,
  Touchable,
  View,
} from '~/platform/kit';
import { ext, PLACES_SCHEMA } from '../const';
import type { Place } from '../state/types';
import { withOpenPlaceDetails } from './withOpenPlaceDetails';

interface Props {
  place: Place;
  onPress?: () => void;
}

/**
 * A missing image passes no source, which leaves the banner with its placeholder style. The name
 * falls back to an empty string before toUpperCase, which would throw on undefined.
 */
const PlacePhoto = ({ place, onPress }: Props & { style: Style }) => (
  <Touchable onPress={onPress} testID={`place.item.${place.id}`}>
    <Divider styleName="line" />
    <ImageBackground
      styleName="large-banner placeholder"
      source={place.image ? { uri: place.image } : undefined}
    >
      <Tile>
        <View styleName="actions">
          <Favorite item={place} schema={PLACES_SCHEMA} />
        </View>
        <Title numberOfLines={2}>{(place.name ?? '').toUpperCase()}</Title>
        <Caption>{getFormattedAddress(place.address)}</Caption>
      </Tile>
    </ImageBackground>
    <Divider styleName="line" />
  </Touchable>
);

/** A place's picture with its name and address; a press opens its details. */
export const PlacePhotoView = withOpenPlaceDetails(connectStyle(ext('PlacePhotoView'))(PlacePhoto));
