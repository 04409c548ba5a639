/*
 * Pins down the numbers and edge cases of the location services: map areas and zoom levels,
 * cluster bubbles, markers, list queries, settings, opening hours and loading. Most cases call
 * pure functions with fixed input. The loading tests replace `fetch`, either with a failing answer
 * or with the backend app running in the same process.
 */
import { Dimensions } from 'react-native';
import { createApp } from '~/backend/app';
import { getClusterLabel, getClusterSize } from './clusterBubbles';
import { fetchAllLocations, fetchNextLocations, withoutDoubles } from './fetchLocations';
import { fetchPlace } from './fetchPlace';
import { getPlacesQuery } from './getPlacesQuery';
import { getWeeklyHours } from './getWeeklyHours';
import {
  getPositionKey,
  getRequestCoordinates,
  getScopeKeyText,
  getZoomLevel,
  hasLeftScope,
} from './mapScope';
import { createMarkersFromPlaces, getNearestMarker } from './markers';
import { getPlacesSettings } from './placesSettings';

beforeEach(() => {
  // The zoom level depends on the window's width, so the expected levels below hold for 375
  // points.
  jest
    .spyOn(Dimensions, 'get')
    .mockReturnValue({ width: 375, height: 800, scale: 1, fontScale: 1 });
});
afterEach(() => jest.restoreAllMocks());

const region = { latitude: 50, longitude: 10, latitudeDelta: 0.2, longitudeDelta: 0.2 };

describe('the part of the world whose clusters are loaded', () => {
  // For 0.2 degrees, 360 * 375 / 256 / 0.2 is about 2637, whose log2 is 11.4; rounded down plus
  // one gives 12. Ten degrees would give 6, is raised to 7 and then lowered by one again. At 0.005
  // the level is 17, and levels above 16 go up by one.
  test.each([
    [0.2, 12],
    [0.1, 13],
    [0.005, 18],
    [10, 6],
    [undefined, 2],
  ])('a span of %s degrees is seen at zoom level %s', (longitudeDelta, level) => {
    expect(getZoomLevel({ longitudeDelta })).toBe(level);
  });

  // 1.25 times the span of 0.2 reaches 0.25 degrees to each side of the centre.
  test('is larger than what the map shows', () => {
    expect(getScopeKeyText(region)).toBe(
      '[[[9.75,50.25],[10.25,50.25],[10.25,49.75],[9.75,49.75],[9.75,50.25]]]_12',
    );
  });

  // 89.9 + 0.25 lies beyond 90 and becomes 89, while the southern edge of 89.65 is left as it is.
  test('ends at the pole', () => {
    const [[[, north], , [, south]]] = JSON.parse(
      getRequestCoordinates({ ...region, latitude: 89.9 }),
    );
    expect([north, south]).toEqual([89, 89.65]);
  });

  // The limits lie 0.2 degrees around the centre, at 50.2 in the north and 49.8 in the south. In
  // the north the latitude plus the span counts, so 50.01 + 0.2 is already outside; elsewhere the
  // centre is compared. The higher map reaches 50.3 but hasn't moved, so it stays.
  test.each([
    ['stays for a small move', { longitude: 10.15, latitude: 49.85 }, false],
    ['stays for a map that is higher than wide', { latitudeDelta: 0.3 }, false],
    ['is left to the north', { latitude: 50.01 }, true],
    ['is left to the east', { longitude: 10.25 }, true],
    ['is left to the south', { latitude: 49.75 }, true],
    ['is left when the map comes closer', { longitudeDelta: 0.05 }, true],
  ])('%s', (_case, change, expected) => {
    expect(hasLeftScope({ ...region, ...change }, region)).toBe(expected);
  });

  test('has no key before the first load', () => {
    expect(getPositionKey({})).toBeUndefined();
    // A numeric category is appended to the hash, which may be negative.
    expect(getPositionKey(getScopeKeyText(region), 7)).toMatch(/^-?\d+_7$/);
  });
});

// A step has to be below the count, so 50 is still "25+". Eleven places give a factor of 1.11,
// hence a side of 33 and a font size of 13; the caps of 60 and 18 hold the large ones.
test.each([
  [2, '2', 30, 12],
  [11, '10+', 33, 13],
  [50, '25+', 45, 18],
  [101, '100+', 60, 18],
  [1000, '100+', 60, 18],
])('%s places in a bubble', (count, label, side, fontSize) => {
  expect(getClusterLabel(count, [10, 25, 50, 100])).toBe(label);
  expect(getClusterSize(count)).toMatchObject({ side, fontSize });
});

// "near" and "also near" are equally far away, and the earlier one wins. Its coordinates are
// strings and longitude first, so this covers the conversion as well.
test('only places with a position get a marker, and the nearest one wins', () => {
  const markers = createMarkersFromPlaces([
    { id: 'far', coord: { lat: 48, lng: 16 } },
    { id: 'nowhere', coord: {}, address: { location: {} } },
    { id: 'near', address: { location: { coordinates: ['15.4', '47.1'] } } },
    { id: 'also near', coord: { lat: 47.1, lng: 15.4 } },
  ]);
  expect(markers.map(({ placeId }) => placeId)).toEqual(['far', 'near', 'also near']);
  expect(getNearestMarker(markers, { latitude: 47, longitude: 15 })?.placeId).toBe('near');
  expect(getNearestMarker(markers)?.placeId).toBe('far');
});

describe('a list request', () => {
  const options = {
    category: { id: '5' },
    sortField: 'location',
    sortOrder: 'descending',
    pagination: 20,
  };
  const around = { isFilterEnabled: false, searchText: '' };
  const at = (latitude: number, longitude: number) => ({ coords: { latitude, longitude } });

  test('sorts by distance from the member', () => {
    const query = getPlacesQuery(options, { ...around, position: at(47, 15) });
    expect(query).toEqual({ category: '5', limit: 20, sort: '-location', point: '15,47' });
  });

  // A latitude of zero is treated like a missing position.
  test.each([null, at(0, 15)])('sorts by name without a position', (position) => {
    const query = getPlacesQuery(options, { ...around, searchText: 'wien', position });
    expect(query).toEqual({ category: '5', limit: 20, search: 'wien', sort: 'name' });
  });
});

test.each([
  () => fetchNextLocations('https://club.example/locations/?offset=20'),
  () => fetchPlace('201'),
])('a server that fails has not said that there are no more places', async (load) => {
  // The body is valid JSON, so the rejection has to come from the status.
  globalThis.fetch = async () => Response.json({ code: 'DOWN' }, { status: 500 });
  await expect(load()).rejects.toBeTruthy();
});

test('empty settings of a menu entry count as none', () => {
  const settings = { pagination: '', swiperHeight: '', enableSearch: 'yes' };
  expect(getPlacesSettings({ settings })).toMatchObject({
    pagination: 20,
    swiperHeight: 200,
    enableSearch: 'yes',
  });
});

// 3 January 2027 is a Sunday, for which `getDay` gives 0; (0 + 6) % 7 makes it 6, the last entry
// of a week from Monday on. Empty or missing hours become 00:00 and 24:00, and a day that isn't a
// weekday is dropped.
test('a week with two intervals, a whole day, a closed day and today', () => {
  const week = getWeeklyHours(
    [
      { day: 'mon', from_hour: '08:00', to_hour: '12:00' },
      { day: 'mon', from_hour: '13:00', to_hour: '18:00' },
      { day: 'sun', from_hour: '' },
      { day: 'holiday' as never, from_hour: '09:00', to_hour: '10:00' },
    ],
    new Date(2027, 0, 3),
  );
  expect(week.map(({ hours }) => hours)).toEqual([
    '08:00-12:00 13:00-18:00',
    '',
    '',
    '',
    '',
    '',
    '00:00-24:00',
  ]);
  expect(week.findIndex(({ isToday }) => isToday)).toBe(6);
});

test('preferred places stay in front, though they are among the others as well', () => {
  const places = ['8', '1', '2', '8', '3'].map((id) => ({ id }));
  expect(withoutDoubles(places).map(({ id }) => id)).toEqual(['8', '1', '2', '3']);
});

test('the places that a member prefers come first', async () => {
  const server = createApp('http://localhost:8787');
  // Strips protocol and host, so that the request reaches the app in memory without a network.
  globalThis.fetch = (async (url: string) =>
    server.request(url.replace(/^https?:\/\/[^/]+/, ''))) as typeof fetch;
  const { results = [] } = await fetchAllLocations({ limit: 3 }, ['204', '203']);
  // The preferred places come in the backend's order, not in the order asked for, and in addition
  // to the limit of 3. "203" appears twice because doubles are removed separately, by
  // `withoutDoubles`.
  expect(results.map(({ id }) => id)).toEqual(['203', '204', '201', '202', '203']);
});
