/*
 * Draws the map in browsers with pigeon-maps, behind the same props and ref as on phones. The
 * layout gives the size, the size and a region give the zoom, and only then is the tile map
 * mounted. Movements leave as regions through `onRegionChange`. Markers get the projection, the
 * selected place and the press handler through `MapContext`, which `Markers` provides from inside
 * the tile map.
 */
import { Map as TileMap } from 'pigeon-maps';
import { type ReactNode, type UIEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { useResolvedStyle } from '../engine/kit';
import { useDragGuard } from '../paging/useDragGuard';
import { MapContext } from './MapContext.web';
import type { Coordinate, MapPressEvent, PlatformMapProps, Region } from './mapTypes';
import { completeRegion, getFittingZoom } from './regions';
import { getTile } from './tiles.web';
import { UserLocation } from './UserLocation.web';

const connection = { styleName: 'trellik.ui.PlatformMap' };
/**
 * Where the map opens if the caller names no usable place. On 1024 by 512 points the width would
 * allow level log2(6), about 2.58, but the height only about 2.5, so the height decides.
 */
const WORLD: Region = { latitude: 20, longitude: 0, latitudeDelta: 120, longitudeDelta: 240 };

/** As large as the view around it. */
const WHOLE = { position: 'absolute', inset: 0 } as const;

/**
 * Latitude comes first, as pigeon-maps wants it. Both are plain numbers, so the compiler would not
 * notice them swapped.
 */
type Point = [latitude: number, longitude: number];
const toPoint = ({ latitude, longitude }: Coordinate): Point => [latitude, longitude];

export function PlatformMap({
  ref,
  initialRegion,
  region,
  onRegionChange,
  onPress,
  onMarkerPress,
  showsUserLocation = false,
  minZoomLevel = 1,
  scrollEnabled = true,
  style,
  styleName,
  testID,
  children,
}: PlatformMapProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const guard = useDragGuard();
  const map = useRef<TileMap>(null);
  // Zero until the first layout. A zoom level worked out from that would be minus infinity, so the
  // tile map waits for a real width and height.
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [selected, setSelected] = useState<Coordinate>();

  // There is no dependency list, so the handle is made anew with each render and works with the
  // current `size`.
  useImperativeHandle(ref, () => ({
    animateToRegion: (next) =>
      map.current?.setCenterZoomTarget(toPoint(next), getFittingZoom(next, size), true),
  }));

  // For the opening, `initialRegion` goes before `region`; a place without two readable numbers
  // counts as not given.
  const start = completeRegion(initialRegion) ?? completeRegion(region) ?? WORLD;
  // Undefined without a usable `region`. The tile map then gets neither `center` nor `zoom` and
  // keeps its own position after the opening one.
  const held = completeRegion(region);
  // The selection is a coordinate, not a marker, so markers at exactly the same place show their
  // titles together.
  const pressMarker = (event: MapPressEvent) => {
    setSelected(event.nativeEvent.coordinate);
    onMarkerPress?.(event);
  };
  // Browsers scroll to a marker that gets the focus, beyond the map. The map moves there instead.
  const undoScroll = ({ target }: UIEvent) => (target as Element).scrollTo(0, 0);
  // Keeps the zoom and moves only the centre. The 0 is used only while no map is mounted, and then
  // the move is skipped as well.
  const showMarker = (coordinate: Coordinate) => {
    const { zoom = 0 } = map.current?.state ?? {};
    map.current?.setCenterZoomTarget(toPoint(coordinate), zoom, true);
  };
  return (
    <View
      ref={guard}
      testID={testID}
      style={resolved.native}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
    >
      {size.width > 0 && size.height > 0 ? (
        <div style={WHOLE} onScrollCapture={undoScroll}>
          <TileMap
            ref={map}
            provider={getTile}
            defaultCenter={toPoint(start)}
            defaultZoom={getFittingZoom(start, size)}
            {...(held && { center: toPoint(held), zoom: getFittingZoom(held, size) })}
            minZoom={minZoomLevel}
            zoomSnap={false}
            mouseEvents={scrollEnabled}
            touchEvents={scrollEnabled}
            attribution={false}
            attributionPrefix={false}
            onClick={({ latLng: [latitude, longitude] }) => {
              // A press on the map itself closes the open title before the caller hears of it.
              setSelected(undefined);
              onPress?.({ nativeEvent: { coordinate: { latitude, longitude } } });
            }}
            onBoundsChanged={({ center: [latitude, longitude], bounds: { ne, sw } }) =>
              onRegionChange?.({
                latitude,
                longitude,
                latitudeDelta: ne[0] - sw[0],
                longitudeDelta: ne[1] - sw[1],
              })
            }
          >
            <Markers
              selected={selected}
              size={size}
              onMarkerPress={pressMarker}
              onFocusOutside={showMarker}
            >
              {children}
              {showsUserLocation ? <UserLocation /> : null}
            </Markers>
          </TileMap>
        </div>
      ) : null}
    </View>
  );
}

interface MarkersProps {
  selected?: Coordinate;
  size: { width: number; height: number };
  onMarkerPress: (event: MapPressEvent) => void;
  /** A marker out of sight has the focus. */
  onFocusOutside: (coordinate: Coordinate) => void;
  children: ReactNode;
  /** Given by the map, anew with each movement. */
  latLngToPixel?: (place: Point) => [left: number, top: number];
}

/**
 * pigeon-maps hands `latLngToPixel` to its direct children only, so this has to stay directly
 * inside `TileMap`; the context carries it to markers at any depth.
 */
function Markers({ latLngToPixel, size, onFocusOutside, children, ...place }: MarkersProps) {
  const toPixels = (coordinate: Coordinate) => {
    const [left, top] = latLngToPixel?.(toPoint(coordinate)) ?? [0, 0];
    return { left, top };
  };
  // The edges count as in view: on a map 400 points wide, a marker at left 400 leaves the map
  // alone, one at 401 moves it.
  const onMarkerFocus = (coordinate: Coordinate) => {
    const { left, top } = toPixels(coordinate);
    const isInView = left >= 0 && left <= size.width && top >= 0 && top <= size.height;
    if (!isInView) onFocusOutside(coordinate);
  };
  return <MapContext value={{ ...place, toPoint: toPixels, onMarkerFocus }}>{children}</MapContext>;
}
