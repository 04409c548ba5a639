/*
 * Shows places on a map, with an optional search box above and a card for the selected place
 * below. MapListView chooses between two ways: ClientMap works on the markers themselves and may
 * group them on the phone, while ServerMap shows clusters from the backend and reports each change
 * of region back to useClusters. Both keep the selection through useSelectedMarker, drop it when
 * its place is gone, and draw inside MapFrame.
 */
import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { LoadFailedRow } from '~/extensions/trellik.application/app/components/LoadFailedRow';
import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import { MapView } from '~/extensions/trellik.application/app/components/MapView';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import {
  type Coordinate,
  connectStyle,
  EmptyStateView,
  Spinner,
  type Style,
  View,
} from '~/platform/kit';
import { getListState } from '~/platform/resource-store';
import { ext } from '../../const';
import { getNearestMarker, type PlaceMarker } from '../../services/markers';
import { getStoredPlaces } from '../../state/selectors';
import type { Place } from '../../state/types';
import { SearchBox } from '../SearchBox';
import { ClusterMapView } from './ClusterMapView';
import { ServersideClusteredMapView } from './ServersideClusteredMapView';
import { type MapSelection, useClusters, useOverview } from './useMapPlaces';
import { useSelectedMarker } from './useSelectedMarker';

export interface MapListProps extends MapSelection {
  /** Selected when the map opens. */
  selectedPlace?: Place;
  /** "yes" groups the places on the phone. */
  enableClustering?: string;
  /** "yes" lets the backend group them, which wins. */
  enableServerClustering?: string;
  /**
   * Used only for grouping on the phone; 128 if left out.
   */
  clusterExtent?: number;
  initialRegion?: Coordinate;
  /** Draws the selected place under the map. */
  renderSelectedMarkerView: (placeId: string) => ReactNode;
  shouldRenderSearchBox?: boolean;
  searchText?: string;
  toggleMapView?: (change: { source: 'mapSearch' }) => void;
  resetListSearch?: () => void;
}

type Props = MapListProps & { style: Style };

/**
 * The height is about 1.1 km, since a degree of latitude measures about 111 km.
 */
const NEAR = { latitudeDelta: 0.01, longitudeDelta: 0.01 };

/** The client's own pins, where there are any, and the names of the places that have come. */
function useMarkerLook() {
  const places = useSelector(getStoredPlaces);
  const settings = useSelector((state) => getPelnaSettings(state, 'locations'));
  const { marker_image, selected_marker_image } = settings ?? {};
  // Memoised so that the image objects stay the same until one of the addresses changes.
  const images = useMemo(
    () => ({
      markerImage: marker_image ? { uri: marker_image } : undefined,
      selectedMarkerImage: selected_marker_image ? { uri: selected_marker_image } : undefined,
    }),
    [marker_image, selected_marker_image],
  );
  return {
    ...images,
    // Looks the name up by the marker's placeId; undefined until that place is in the store.
    getMarkerName: ({ placeId }: PlaceMarker) =>
      (places[placeId ?? '']?.attributes as { name?: string } | undefined)?.name,
  };
}

function MapFrame({ children, selectedMarker, notice, ...props }: Props & FrameProps) {
  const { renderSelectedMarkerView, shouldRenderSearchBox, toggleMapView, style } = props;
  // Starts with the text from the props and doesn't follow them afterwards.
  const [searchText, setSearchText] = useState(props.searchText ?? '');
  // The card shows a stored place, which may still be on its way.
  useSelector(getStoredPlaces);
  // The search box gets no onChangeText here: its focus reports "mapSearch" to the caller, who can
  // then switch to the list.
  return (
    <View style={{ flex: 1 }}>
      {shouldRenderSearchBox ? (
        <SearchBox
          value={searchText}
          onFocus={() => toggleMapView?.({ source: 'mapSearch' })}
          onClear={() => {
            // Two copies need clearing, the caller's search and the text shown here.
            props.resetListSearch?.();
            setSearchText('');
          }}
          style={style}
        />
      ) : null}
      {notice}
      <View style={{ flex: 1 }} testID="locations.map">
        {children}
      </View>
      {selectedMarker?.placeId ? renderSelectedMarkerView(selectedMarker.placeId) : null}
    </View>
  );
}

interface FrameProps {
  selectedMarker?: PlaceMarker;
  /** Above the map. */
  notice?: ReactNode;
  children: ReactNode;
}

function ClientMap(props: Props) {
  const { enableClustering, clusterExtent = 128, currentLocation, initialRegion } = props;
  const { markers, state, isComplete, load } = useOverview(props);
  // Shared by the map, which sets it on a press, and MapFrame, which draws the card for it.
  const [selectedMarker, setSelectedMarker] = useSelectedMarker(props);
  const look = useMarkerLook();
  // While places are still coming in, the selected one may simply not have arrived, so only a
  // complete list can prove it gone.
  const isGone =
    isComplete &&
    selectedMarker !== undefined &&
    !markers.some(({ placeId }) => placeId === selectedMarker.placeId);
  // An effect keeps this state change out of the render. Once the marker is cleared isGone turns
  // false, and nothing more happens.
  useEffect(() => {
    if (isGone) setSelectedMarker(undefined);
  }, [isGone, setSelectedMarker]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the map must not jump while it is used
  const region = useMemo(() => {
    // A given region wins; otherwise the marker nearest to the member becomes the centre. Only a
    // new list of markers leads here again, so a changed location by itself doesn't move the map.
    const centre = initialRegion ?? getNearestMarker(markers, currentLocation?.coords);
    return centre && { latitude: centre.latitude, longitude: centre.longitude, ...NEAR };
  }, [markers]);

  // These returns come after the hooks, which React needs in the same order at every render. An
  // empty list means that there are no places only once loading and failure are ruled out.
  if (state === 'loading') return <Spinner styleName="xl-gutter-top" />;
  if (state === 'failed') return <LoadFailedView onRetry={load} />;
  if (markers.length === 0) {
    return (
      <EmptyStateView icon="directions" message={I18n.t(ext('noLocationsProvidedErrorMessage'))} />
    );
  }
  // A map that stands keeps its part of the world, and the places may now be elsewhere.
  const key = `${region?.latitude} ${region?.longitude}`;
  // Both kinds of map take the same props and the same key. A centre at 48.2 and 16.4 gives the
  // key "48.2 16.4"; if new markers move the centre, the key changes and React mounts a fresh map
  // that starts from the new region.
  const map = {
    ...look,
    markers,
    selectedMarker,
    onMarkerPressed: setSelectedMarker,
    initialRegion: region,
    showsUserLocation: true,
  };
  return (
    <MapFrame {...props} selectedMarker={selectedMarker}>
      {enableClustering === 'yes' ? (
        <ClusterMapView key={key} {...map} clusterExtent={clusterExtent} />
      ) : (
        <MapView key={key} {...map} />
      )}
    </MapFrame>
  );
}

function ServerMap(props: Props) {
  const { markers, overview, load, updateScope } = useClusters(props);
  const [selectedMarker, setSelectedMarker] = useSelectedMarker(props);
  // Checked by id against the overview, not against the markers that are drawn.
  const isGone =
    selectedMarker !== undefined && !overview.some(({ id }) => id === selectedMarker.placeId);
  useEffect(() => {
    if (isGone) setSelectedMarker(undefined);
  }, [isGone, setSelectedMarker]);
  // A failed overview only adds a retry row and leaves the map in use, whereas ClientMap gives up
  // its whole view to the failure.
  return (
    <MapFrame
      {...props}
      selectedMarker={selectedMarker}
      notice={getListState(overview) === 'failed' ? <LoadFailedRow onRetry={load} /> : null}
    >
      <ServersideClusteredMapView
        {...useMarkerLook()}
        markers={markers}
        selectedMarker={selectedMarker}
        onMarkerPressed={setSelectedMarker}
        currentLocation={props.currentLocation}
        onRegionChange={updateScope}
        showsUserLocation
      />
    </MapFrame>
  );
}

function MapListView(props: Props) {
  // Settled at the first render, so a later change of the setting doesn't swap the maps. The
  // places passed in are looked at on each render, though, and a list that isn't empty leads to
  // ClientMap even with server clustering on.
  const [isClusteredByServer] = useState(props.enableServerClustering === 'yes');
  return isClusteredByServer && !props.places?.length ? (
    <ServerMap {...props} />
  ) : (
    <ClientMap {...props} />
  );
}

/** The places on a map, with the selected one under it. */
export const MapList = connectStyle(ext('MapList'))(MapListView);
