/*
 * Shows places as markers on a map and draws the chosen one as a row. If no place yields a marker,
 * a message takes the place of the map.
 */
import { useMemo } from 'react';
import { ext as cms } from '~/extensions/trellik.cms/app/const';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { ItemsMap } from '~/extensions/trellik.layouts/app/components/ItemsMap';
import { type Coordinate, EmptyStateView, type Region } from '~/platform/kit';
import { createMarkersFromPlaces } from '../services/createMarkersFromPlaces';
import type { PlaceItem } from '../state/types';
import { PlaceIconView } from './placeViews';

interface Props {
  places: PlaceItem[];
  selectedPlace?: PlaceItem;
  initialRegion?: Coordinate & Partial<Region>;
}

/** The places on a map, with the selected one below it. */
export function MapList({ places, selectedPlace, initialRegion }: Props) {
  // Made again only when a new places array comes in, not on every render.
  const markers = useMemo(() => createMarkersFromPlaces(places), [places]);
  if (markers.length === 0) {
    return (
      <EmptyStateView icon="address" message={I18n.t(cms('noLocationsProvidedErrorMessage'))} />
    );
  }
  // There is at least one marker here, as the empty case has returned above. Without a given
  // region the map starts at the first marker, 0.01 degrees high, or about 1.1 km.
  const { latitude, longitude } = markers[0];
  const surroundings = { latitude, longitude, latitudeDelta: 0.01, longitudeDelta: 0.01 };
  // The map hands back an item, and its id leads to the full place. A place that is no longer in
  // the list draws nothing.
  const renderSelected = ({ id }: PlaceItem) => {
    const place = places.find((item) => item.id === id);
    return place && <PlaceIconView place={place} />;
  };
  return (
    <ItemsMap
      markers={markers}
      initialRegion={initialRegion ?? surroundings}
      initiallySelected={selectedPlace}
      renderSelected={renderSelected}
    />
  );
}
