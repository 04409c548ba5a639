/*
 * Draws a place as a row with a large or small picture, or as a grid cell. All of them open the
 * details on a press and carry a favourite button for the same schema, so a place marked in one
 * view counts as marked in the others. Name and address may be missing.
 */
import { Favorite } from '~/extensions/trellik.favorites/app/components/Favorite';
import { BannerListItem } from '~/extensions/trellik.layouts/app/components/BannerListItem';
import { CompactListItem } from '~/extensions/trellik.layouts/app/components/CompactListItem';
import {
  Caption,
  connectStyle,
  ImageBackground,
  type Style,
  Subtitle,
  Touchable,
  View,
} from '~/platform/kit';
import { ext, PLACES_SCHEMA } from '../const';
import { openPlaceDetails } from '../services/openPlaceDetails';
import { getPlaceImageSource } from '../services/placeImages';
import type { PlaceItem } from '../state/types';

export interface PlaceViewProps {
  place: PlaceItem;
}

/**
 * Used in two ways: the large row calls it and passes the element, the small row passes the
 * function and lets the item be handed in.
 */
const renderFavorite = (place: PlaceItem) => <Favorite item={place} schema={PLACES_SCHEMA} />;

/** A row with a large picture. */
export const PlacePhotoView = ({ place }: PlaceViewProps) => (
  <BannerListItem
    title={place.name}
    caption={place.location?.formattedAddress}
    imageSource={getPlaceImageSource(place)}
    numberOfLines={2}
    actions={renderFavorite(place)}
    onPress={() => openPlaceDetails(place)}
  />
);

/** A row with a small picture. */
export const PlaceIconView = ({ place }: PlaceViewProps) => (
  <CompactListItem
    item={place}
    title={place.name ?? ''}
    subtitle={place.location?.formattedAddress ?? ''}
    imageSource={getPlaceImageSource(place)}
    renderActions={renderFavorite}
    onPress={openPlaceDetails}
  />
);

/**
 * Makes a cell whose styles are looked up under the given name, so that name must match the one in
 * the theme. The title keeps to one line, and the address gets as many as addressLines allows. The
 * favourite button lies over the picture, inside the area that opens the place.
 */
const createGridCell = (name: string, addressLines: number) =>
  connectStyle(ext(name))(({ place, style }: PlaceViewProps & { style: Style }) => (
    <Touchable onPress={() => openPlaceDetails(place)} style={style.container}>
      <ImageBackground
        source={getPlaceImageSource(place)}
        styleName="placeholder"
        style={style.imageContainer}
      >
        <View styleName="actions sm-gutter">
          <Favorite item={place} schema={PLACES_SCHEMA} style={style.favorite} />
        </View>
      </ImageBackground>
      <View style={style.textContainer}>
        <Subtitle numberOfLines={1} style={style.title}>
          {place.name}
        </Subtitle>
        <Caption numberOfLines={addressLines} style={style.description}>
          {place.location?.formattedAddress}
        </Caption>
      </View>
    </Touchable>
  ));

export const PlaceFullGridRowView = createGridCell('PlaceFullGridRowView', 2);
/**
 * The half cell gives the address three lines, one more than the full cell.
 */
export const PlaceHalfGridRowView = createGridCell('PlaceHalfGridRowView', 3);
