/*
 * Asks for the device's position once, when mounted, and draws a dot there. The dot keeps its
 * place as the map moves, because `toPoint` comes anew through the context.
 */
import { useContext, useEffect, useState } from 'react';
import { View } from 'react-native';
import { getCurrentPosition } from '~/platform/device/position';
import { useStyle } from '../engine';
import { MapContext } from './MapContext.web';
import type { Coordinate } from './mapTypes';

/** The dot where the member is, as far as the app may know. */
export function UserLocation() {
  const map = useContext(MapContext);
  const { userLocation } = useStyle('trellik.ui.PlatformMap');
  const [position, setPosition] = useState<Coordinate>();
  useEffect(() => {
    // If the position can't be had, the failure is swallowed and no dot appears.
    getCurrentPosition().then(
      ({ coords }) => setPosition(coords),
      () => undefined,
    );
  }, []);
  return position && map ? (
    <View testID="map.userLocation" style={[userLocation, map.toPoint(position)]} />
  ) : null;
}
