/*
 * Checks where the map opens and how presses change its markers. The platform's map and marker are
 * replaced by bare element names, so the rendered JSON shows exactly the props that MapView hands
 * them. Each test opens the map through open(), which waits until it is drawn, and a press is made
 * by calling the map's onMarkerPress prop with a coordinate.
 */
import { act, render, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { device } from '~/platform/device/simulated-device';
import { MapView } from './MapView';

/** The map as drawn: its props and those of its markers. */
jest.mock('~/platform/kit/maps', () => ({
  PlatformMap: 'PlatformMap',
  PlatformMarker: 'PlatformMarker',
}));

/**
 * React Native takes numbers as image sources, so two different ones are enough to tell which
 * image a marker got.
 */
const PLAIN = 1;
const SELECTED = 2;

const PLACES = [
  { latitude: 48.1, longitude: 16.1, title: 'Mitte' },
  { latitude: 48.2, longitude: 16.2, title: 'Nord' },
  { latitude: 48.3, longitude: 16.3, title: 'Süd' },
];

async function open(props: ComponentProps<typeof MapView>) {
  const view = render(<MapView {...props} />);
  // Nothing is drawn at first: the region is worked out asynchronously, and drawing then waits for
  // running interactions.
  expect(view.toJSON()).toBeNull();
  await waitFor(() => expect(view.toJSON()).not.toBeNull());
  return view;
}

beforeEach(() => {
  device.set({ permissions: { ...device.state.permissions, location: 'granted' } });
});

const region = (latitude: number, longitude: number, delta: number) => ({
  latitude,
  longitude,
  latitudeDelta: delta,
  longitudeDelta: delta,
});

// A bare place is completed with deltas of 0.01, while the default region brings its own 0.1. A
// region from the caller reaches the map as given, without added deltas, and the member's position
// goes before the markers.
test.each([
  ['on the default region without anything to show', {}, region(45.8109446, 15.9994209, 0.1)],
  ['on the first marker', { markers: PLACES }, region(48.1, 16.1, 0.01)],
  [
    'where the caller wants it, unchanged',
    { markers: PLACES, initialRegion: { latitude: 1, longitude: 2 } },
    { latitude: 1, longitude: 2 },
  ],
  [
    "on the member's position",
    { markers: PLACES, focusUserLocation: true },
    region(48.2082, 16.3738, 0.01),
  ],
])('the map opens %s', async (_case, props, expected) => {
  expect((await open(props)).toJSON()).toMatchObject({ props: { initialRegion: expected } });
});

test('a position that is not to be had opens the default region', async () => {
  // A failure on the way to the position is caught in resolveInitialRegion, which then falls back
  // to the default region.
  device.set({ position: null });
  const view = await open({ focusUserLocation: true });
  expect(view.toJSON()).toMatchObject({
    props: { initialRegion: region(45.8109446, 15.9994209, 0.1) },
  });
});

test('a pressed marker is drawn above the others in its own image, until another place is pressed', async () => {
  const onMarkerPressed = jest.fn();
  const view = await open({
    markers: PLACES,
    markerImage: PLAIN,
    selectedMarkerImage: SELECTED,
    onMarkerPressed,
  });
  const press = (coordinate: object) => {
    // Read anew for each press and again after it, since the JSON is a snapshot and doesn't follow
    // later renders.
    const { props } = view.toJSON() as ReactTestRendererJSON;
    act(() => props.onMarkerPress({ nativeEvent: { coordinate } }));
    const { children } = view.toJSON() as ReactTestRendererJSON;
    return (children as ReactTestRendererJSON[]).map(({ props }) => [props.zIndex, props.image]);
  };
  // Unselected markers keep their index, here 0 and 2. The selected one gets the number of
  // markers, 3, which is above the highest index.
  expect(press({ latitude: 48.2, longitude: 16.2 })).toEqual([
    [0, PLAIN],
    [3, SELECTED],
    [2, PLAIN],
  ]);
  // No marker lies at 0, 0, so the search finds none and the selection is cleared.
  expect(press({ latitude: 0, longitude: 0 })).toEqual([
    [0, PLAIN],
    [1, PLAIN],
    [2, PLAIN],
  ]);
  // The caller hears of a cleared selection too, as a call with undefined.
  expect(onMarkerPressed.mock.calls).toEqual([[PLACES[1]], [undefined]]);
});
