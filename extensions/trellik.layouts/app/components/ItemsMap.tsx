import { type ReactNode, useEffect, useRef, useState } from 'react';
import pinLight from '~/extensions/trellik.application/app/assets/images/pin-light.png';
import { MapView } from '~/extensions/trellik.application/app/components/MapView';
import type { MapMarker } from '~/extensions/trellik.application/app/components/MapViewBase';
import type { Coordinate, MapPressEvent, Region } from '~/platform/kit';
import { View } from '~/platform/kit';
import { animateLayout } from '../services/animateLayout';

export type ItemMarker<Item> = MapMarker & { item: Item };

interface Props<Item> {
  markers: ItemMarker<Item>[];
  initialRegion?: Coordinate & Partial<Region>;
  initiallySelected?: Item;
  /** The row below the map, for the record whose marker is selected. */
  renderSelected: (item: Item) => ReactNode;
  /** A press beside the markers ends the selection. */
  isDismissible?: boolean;
}

/** A map of records; the selected one stands below it. Records elsewhere open it anew. */
export function ItemsMap<Item extends { id: string }>(props: Props<Item>) {
  const { latitude, longitude } = props.initialRegion ?? {};
  return <PlacedMap key={`${latitude} ${longitude}`} {...props} />;
}

function PlacedMap<Item extends { id: string }>({
  markers,
  initialRegion,
  initiallySelected,
  renderSelected,
  isDismissible = false,
}: Props<Item>) {
  const [selected, setSelected] = useState(initiallySelected);
  const select = (item: Item | undefined) => {
    animateLayout();
    setSelected(item);
  };

  const isFirst = useRef(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other records come with other markers
  useEffect(() => {
    if (!isFirst.current) animateLayout();
    isFirst.current = false;
  }, [markers]);

  const dismiss = (event: MapPressEvent) => {
    if (selected && event.nativeEvent.action !== 'marker-press') select(undefined);
  };
  return (
    <View styleName="flexible">
      <View styleName="flexible">
        <MapView
          markers={markers}
          initialRegion={initialRegion}
          getMarkerName={(marker) => (marker.item as { name?: string }).name}
          selectedMarker={markers.find(({ item }) => item.id === initiallySelected?.id)}
          // The map itself never ends a selection: its marker then looks like the others.
          selectedMarkerImage={selected ? undefined : pinLight}
          onMarkerPressed={(marker) => select(marker?.item as Item | undefined)}
          onPress={isDismissible ? dismiss : undefined}
        />
      </View>
      {selected ? renderSelected(selected) : null}
    </View>
  );
}
