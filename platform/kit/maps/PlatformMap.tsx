import { Children, Fragment, isValidElement, useImperativeHandle, useRef } from 'react';
import type { ViewStyle } from 'react-native';
import MapView from 'react-native-maps';
import { os } from '~/platform/device/system';
import { useResolvedStyle } from '../engine/kit';
import type { PlatformMapProps, Region } from './mapTypes';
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
  children,
  ...props
}: PlatformMapProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const map = useRef<MapView>(null);
  useImperativeHandle(ref, () => ({
    animateToRegion(next, milliseconds) {
      const target = completeRegion(next);
      if (target) map.current?.animateToRegion(target, milliseconds);
    },
  }));
  const report = onRegionChange && ((next: Region) => onRegionChange(next));
  const names = Children.toArray(children).map((child) => isValidElement(child) && child.key);
  return (
    <MapView
      {...props}
      ref={map}
      initialRegion={completeRegion(initialRegion)}
      region={completeRegion(region)}
      onRegionChange={report}
      // iPhones say nothing else of a move that the app has asked for.
      onRegionChangeComplete={report}
      style={resolved.native as ViewStyle}
    >
      {/* Android's package loses a marker when another one comes before it: it gets them all anew. */}
      <Fragment key={os() === 'android' ? names.join() : 'markers'}>{children}</Fragment>
    </MapView>
  );
}
