/*
 * Checks that the fitting zoom shows a region whole and that incomplete or unreadable regions are
 * completed or refused.
 */
import type { Region } from './mapTypes';
import { completeRegion, getFittingZoom } from './regions';

const EQUATOR = { latitude: 0, longitude: 0, latitudeDelta: 90, longitudeDelta: 90 };

// On 512 by 128 points the width allows level 3, the height only 1, and the smaller one wins. At
// 60 degrees north the cosine of 0.5 doubles the upright span to 180, which gives level 1.
test.each([
  ['as wide as high', EQUATOR, { width: 256, height: 256 }, 2],
  ['on a low map', EQUATOR, { width: 512, height: 128 }, 1],
  ['on a narrow map', EQUATOR, { width: 128, height: 512 }, 1],
  ['far in the north', { ...EQUATOR, latitude: 60 }, { width: 256, height: 256 }, 1],
])('the whole region shows %s', (_case, region, size, zoom) => {
  expect(getFittingZoom(region, size)).toBeCloseTo(zoom);
});

test.each([
  ['beyond the world', { latitudeDelta: 200, longitudeDelta: 393 }, [180, 360]],
  ['none', {}, [0.01, 0.01]],
])('a region whose span is %s', (_case, span, [latitudeDelta, longitudeDelta]) => {
  // The latitude is a text on purpose: the result must hold it as a number.
  const place = { latitude: '48.2', longitude: 0 } as unknown as Partial<Region>;
  const region = { latitude: 48.2, longitude: 0, latitudeDelta, longitudeDelta };
  expect(completeRegion({ ...place, ...span })).toEqual(region);
});

test.each([[undefined], ['x'], [{ latitude: null, longitude: '' }]])('%j is no region', (given) => {
  expect(completeRegion(given as Partial<Region>)).toBeUndefined();
});
