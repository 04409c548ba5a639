/*
 * Shows events as markers on a map, and the selected one as a list row that can open its details
 * or add it to the calendar.
 */
import { useMemo } from 'react';
import { ItemsMap } from '~/extensions/trellik.layouts/app/components/ItemsMap';
import type { Style } from '~/platform/kit';
import { getMarkersAndRegionFromEvents } from '../services/eventPlaces';
import type { EventItem } from '../state/types';
import { ListEventView } from './eventItemViews';

interface Props {
  data: EventItem[];
  addToCalendar: (event: EventItem) => void;
  openDetailsScreen: (event: EventItem) => void;
  style: Style;
}

export function EventsMap({ data, addToCalendar, openDetailsScreen, style }: Props) {
  // Worked out again only when data is another array. Events without usable coordinates get no
  // marker, and if none is left, region is undefined.
  const { markers, region } = useMemo(() => getMarkersAndRegionFromEvents(data), [data]);
  return (
    <ItemsMap
      markers={markers}
      initialRegion={region}
      isDismissible
      renderSelected={(event) => (
        <ListEventView
          event={event}
          onPress={openDetailsScreen}
          action={addToCalendar}
          style={style.eventDetails}
        />
      )}
    />
  );
}
