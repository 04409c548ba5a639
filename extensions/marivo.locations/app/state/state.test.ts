/*
 * Checks which list a request for places ends up in, and what the slice keeps between actions and
 * across a restart. The tests make no requests: they feed finished `loaded`, `loadFailed` and
 * `RESTORE` actions to a root reducer and read the result through the selectors or straight from
 * the slice.
 */
import { combineReducers } from 'redux';
import { RESTORE } from '~/platform/persistence';
import { loaded, loadFailed, withResources } from '~/platform/resource-store';
import { ext, PLACES_OVERVIEW_SCHEMA, PLACES_SCHEMA } from '../const';
import { updateCurrentLocation } from './actions';
import { createKeyFromQueryParams, getCmsCollectionKey, hashLocationKey } from './collectionKeys';
import { reducer } from './reducer';
import { getFeaturedPlaces, getFetchedPlaces } from './selectors';

/**
 * The slice is mounted under `ext()` because the selectors look for it there.
 */
const root = withResources(combineReducers({ [ext()]: reducer }) as never);
const init = () => root(undefined, { type: 'start' }) as any;
const answer = (ids: string[]) => ({
  data: ids.map((id) => ({ id, type: PLACES_SCHEMA, attributes: {} })),
});

// For clusters the type of `category` matters. The number 7 is no string prefix, so `pos` is
// hashed and `_7` is appended; the string '7' becomes the prefix itself and nothing is appended.
test.each([
  ['an empty filter', { filter: '{}' }, 'filter_none'],
  ['a search in a category', { category: '5', search: 'wien' }, '5_search'],
  ['a search in nothing', { search: 'wien' }, '_search'],
  ['featured places', { featured: 'True', categoryId: 12 }, 12],
  ['a challenge', { challengeId: '42' }, '42'],
  [
    'clusters of a numbered category',
    { cluster: 'grid', coordinates: '[[1]]', zoom: 12, category: 7 },
    `${hashLocationKey('pos_[[1]]_12')}_7`,
  ],
  [
    'clusters of a named category',
    { cluster: 'grid', coordinates: '[[1]]', zoom: 12, category: '7' },
    hashLocationKey('7_[[1]]_12'),
  ],
])('%s have a list of their own', (_case, query, key) => {
  expect(
    getCmsCollectionKey({ meta: { schema: PLACES_OVERVIEW_SCHEMA, params: { query } } } as never),
  ).toBe(key);
});

test('hashes stay within 32 bits', () => {
  // Worked through: 97, then 31 * 97 + 98 = 3105, then 31 * 3105 + 99 = 96354.
  expect(hashLocationKey('abc')).toBe(96354);
  // `| 0` leaves a signed 32-bit integer as it is, so equality shows that the long text didn't
  // leave that range.
  expect(hashLocationKey('pos_[[[9.75,50.25],[10.25,50.25]]]_12')).toBe(
    hashLocationKey('pos_[[[9.75,50.25],[10.25,50.25]]]_12') | 0,
  );
});

test('a query names its list by what it asks for', () => {
  // The null filter drops out and the other keys are sorted, so the order in which they are
  // written here doesn't matter.
  const query = { sort: 'location', serializer: 'minimal', filter: null, category: 5 };
  expect(createKeyFromQueryParams(query)).toBe('category:5-serializer:minimal-sort:location');
});

test('featured places and details stay out of the list', () => {
  const load = (state: any, ids: string[], tag: string, query: object) =>
    root(state, loaded(answer(ids), PLACES_SCHEMA, tag, { params: { query } as never })) as any;
  // The three answers share a schema and differ by tag. The first two even share the key '5', so
  // only the tag keeps them apart; the third must reach the stored places without joining a list.
  let state = load(init(), ['1', '2'], '', { category: '5' });
  state = load(state, ['3'], 'featured', { categoryId: '5' });
  state = load(state, ['4'], 'detail', { id: '4' });
  expect(getFetchedPlaces(state, '5').map(({ id }) => id)).toEqual(['1', '2']);
  expect(getFeaturedPlaces(state, '5').map(({ id }) => id)).toEqual(['3']);
  expect(state[ext()].places['4']).toBeDefined();
});

test('an unchanged position tells nobody', () => {
  const graz = { longitude: 15.4, latitude: 47.1 };
  const state = root(init(), updateCurrentLocation(graz)) as any;
  // The copy is a new object with equal values, so `toBe` passes only if the reducer returned its
  // old state.
  const next = root(state, updateCurrentLocation({ ...graz })) as any;
  expect(next[ext()].currentLocation).toBe(state[ext()].currentLocation);
});

describe('at the next start', () => {
  const restore = (slice: object) =>
    (root(init(), { type: RESTORE, payload: { [ext()]: slice } } as never) as any)[ext()];
  const stored = (root(init(), updateCurrentLocation({ longitude: 1, latitude: 2 })) as any)[ext()];

  test('the places come back', () => {
    expect(restore(stored).currentLocation).toEqual({ longitude: 1, latitude: 2 });
  });

  test('a list that had failed is asked for again', () => {
    const options = [PLACES_SCHEMA, ''] as const;
    const failed = { ...loadFailed(...options) } as any;
    // The query gives the failure the key '5', so it is filed under a list as a real request would
    // be.
    failed.meta = { ...failed.meta, params: { query: { category: '5' } } };
    // With a failed list in the slice even the position saved beside it isn't taken over: `{}` is
    // the initial value.
    expect(
      restore((root({ [ext()]: stored } as never, failed) as any)[ext()]).currentLocation,
    ).toEqual({});
  });
});
