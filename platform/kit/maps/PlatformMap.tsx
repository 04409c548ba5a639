import { useImperativeHandle, useRef } from 'react';
import type { ViewStyle } from 'react-native';
import MapView from 'react-native-maps';
import { useResolvedStyle } from '../engine/kit';
import type { PlatformMapProps } from './mapTypes';
import { completeRegion } from './regions';

const connection = { styleName: 'trellik.ui.PlatformMap' };

/** The phone's map: Google's on Android, Apple's on iPhones. */
export function PlatformMap({
  ref,
  initialRegion,
  region,
  onRegionChange,
  style,
  styleName,
  ...props
}: PlatformMapProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const map = useRef<MapView>(null);
  useImperativeHandle(ref, () => ({
    animateToRegion: (next, milliseconds) => map.current?.animateToRegion(next, milliseconds),
  }));
  return (
    <MapView
      {...props}
      ref={map}
      initialRegion={completeRegion(initialRegion)}
      region={completeRegion(region)}
      onRegionChange={onRegionChange && ((next) => onRegionChange(next))}
      style={resolved.native as ViewStyle}
    />
  );
}
