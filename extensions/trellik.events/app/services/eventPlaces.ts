import type { MapMarker } from '~/extensions/trellik.application/app/components/MapViewBase';
import { readLocation } from '~/extensions/trellik.layouts/app/services/readLocation';
import type { Region } from '~/platform/kit';
import type { EventItem } from '../state/types';

const SMALLEST_SPAN = 0.01;
const MARGIN = 1.5;

/** Phones' maps fail at coordinates that are no numbers. */
export const hasEventLocation = ({ location }: EventItem) =>
  Object.values(readLocation(location)).every(Number.isFinite);

/** The middle between the outermost values, and a span in which all of them fit. */
function frame(values: number[]) {
  const [least, most] = [Math.min(...values), Math.max(...values)];
  return { middle: (least + most) / 2, span: (most - least || SMALLEST_SPAN) * MARGIN };
}

/** One marker for each event that is somewhere, and the part of the map that holds them all. */
export function getMarkersAndRegionFromEvents(events: readonly EventItem[] = []) {
  const markers = events
    .filter(hasEventLocation)
    .map((item): MapMarker & { item: EventItem } => ({ ...readLocation(item.location), item }));
  if (markers.length === 0) return { markers, region: undefined };

  const latitude = frame(markers.map((marker) => marker.latitude));
  const longitude = frame(markers.map((marker) => marker.longitude));
  const region: Region = {
    latitude: latitude.middle,
    longitude: longitude.middle,
    latitudeDelta: latitude.span,
    longitudeDelta: longitude.span,
  };
  return { markers, region };
}
