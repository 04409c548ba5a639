/*
 * Draws a marker as an absolutely placed element whose bottom middle stands on its coordinate,
 * with the title above it while it is selected. Position and selection come from `MapContext`;
 * presses and focus go back to the map through it. The pin is a separate component, so that a
 * moving map need not draw it again.
 */
import { type RefObject, useContext, useRef } from 'react';
import { Image, Pressable, View } from 'react-native';
import { describeIcon, useSameElement, useStyle } from '../engine';
import { Caption, Text } from '../texts';
import { MapContext } from './MapContext.web';
import type { MapPressEvent, PlatformMarkerProps } from './mapTypes';
import { readCoordinate } from './regions';

/** A place on a map; a press shows its title. */
export function PlatformMarker({
  coordinate: place,
  title,
  description,
  accessibilityLabel = title,
  image,
  zIndex,
  onPress,
  testID,
  children,
}: PlatformMarkerProps) {
  // Null outside a map; the marker then draws nothing.
  const map = useContext(MapContext);
  const style = useStyle('trellik.ui.PlatformMarker');
  // The pin's element can outlive many renders, so it gets this ref instead of a handler. Each
  // render that draws the marker puts its current handler in, and a press calls the latest one.
  const press = useRef(() => {});
  // A moving map moves its markers; what they show stays.
  const pin = useSameElement(
    <Pin accessibilityLabel={accessibilityLabel} image={image} testID={testID} press={press}>
      {children}
    </Pin>,
  );
  // Checked after the hooks, which have to run in each render, even when the place is unusable.
  const coordinate = readCoordinate(place);
  if (!map || !coordinate) return null;
  const { selected } = map;
  // Without a selection both sides differ, as undefined never equals the finite numbers of
  // `coordinate`.
  const isSelected =
    selected?.latitude === coordinate.latitude && selected?.longitude === coordinate.longitude;
  // The marker's own handler runs first, then the map's, which selects this place and tells the
  // map's owner.
  press.current = () => {
    const event: MapPressEvent = { nativeEvent: { coordinate, action: 'marker-press' } };
    onPress?.(event);
    map.onMarkerPress(event);
  };
  // The class keeps the map from taking the press for its own.
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it is the pin inside that has the focus
    <div
      className="pigeon-click-block"
      onFocus={() => map.onMarkerFocus(coordinate)}
      style={{
        ...{ position: 'absolute', pointerEvents: 'auto', zIndex },
        ...map.toPoint(coordinate),
        transform: 'translate(-50%, -100%)',
      }}
    >
      {title && isSelected ? (
        <View style={style.callout}>
          <Text numberOfLines={1}>{title}</Text>
          {description ? <Caption numberOfLines={2}>{description}</Caption> : null}
        </View>
      ) : null}
      {pin}
    </div>
  );
}

type PinProps = Pick<
  PlatformMarkerProps,
  'accessibilityLabel' | 'image' | 'testID' | 'children'
> & {
  press: RefObject<() => void>;
};

/**
 * Children go before the image, the image before the plain dot. Without a label, children are left
 * to name the button themselves; otherwise the icon's description does.
 */
function Pin({ accessibilityLabel, image, testID, press, children }: PinProps) {
  const style = useStyle('trellik.ui.PlatformMarker');
  return (
    <Pressable
      testID={testID}
      role="button"
      aria-label={accessibilityLabel ?? (children ? undefined : describeIcon('pin'))}
      onPress={() => press.current()}
    >
      {children ??
        (image ? <Image source={image} style={getSize(image)} /> : <View style={style.pin} />)}
    </Pressable>
  );
}

/** Packaged pictures know their size, others get one. */
const getSize = (image: PlatformMarkerProps['image']) =>
  image && typeof image === 'object' && 'uri' in image && !image.width
    ? ({ width: 40, height: 40, resizeMode: 'contain' } as const)
    : undefined;
