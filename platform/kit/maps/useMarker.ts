import { useState } from 'react';
import { describeIcon } from '../engine';
import { readLabel } from '../texts/readLabel';
import type { PlatformMarkerProps } from './mapTypes';
import { readCoordinate } from './regions';

/** What phones' maps take of a place; nothing where there is none. */
export function useMarker({ zIndex, ...marker }: Omit<PlatformMarkerProps, 'image'>) {
  // With another height, Android's package would lose markers and leave a second copy of this one.
  // On iPhones it would take the pin out and put it in again, and all pins would blink.
  const [firstZIndex] = useState(zIndex);
  const coordinate = readCoordinate(marker.coordinate);
  if (!coordinate) return undefined;
  const title = readLabel(marker.title);
  const name = readLabel(marker.accessibilityLabel) ?? title;
  return {
    ...marker,
    title,
    description: readLabel(marker.description),
    accessibilityLabel: name ?? (marker.children ? undefined : describeIcon('pin')),
    coordinate,
    zIndex: firstZIndex,
  };
}
