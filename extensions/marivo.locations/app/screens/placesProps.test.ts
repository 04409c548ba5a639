/*
 * Checks that search results in the store reach the list that asked for them. Each case runs the
 * real reducers, maps the state to props with `createMapStateToProps` and reads the places from a
 * bare `PlacesSource`.
 */
import { combineReducers } from 'redux';
import { ext as cms } from '~/extensions/trellik.cms/app/const';
import { setScreenState } from '~/extensions/trellik.cms/app/state/actions';
import { reducer as cmsReducer } from '~/extensions/trellik.cms/app/state/reducer';
import { loaded, withResources } from '~/platform/resource-store';
import { ext, PLACES_SCHEMA } from '../const';
import { reducer } from '../state/reducer';
import { getPlacesCollections } from '../state/selectors';
import { PlacesSource } from './PlacesSource';
import { createMapStateToProps } from './placesProps';

class Places extends PlacesSource {}

// The default settings ask for "location", ascending. An answer sorted by name still counts, as
// that is what a request without a position gets; one for `-location` has the opposite order and
// must stay hidden.
test.each([
  ['in a category', { category: '5', sort: 'location' }, { selectedCategoryId: '5' }, ['Graz']],
  ['without one', { sort: 'location' }, {}, ['Graz']],
  ['without a position', { sort: 'name' }, {}, ['Graz']],
  ['for a list in another order', { sort: '-location' }, {}, []],
])('what was found %s', (_case, selection, choice, names) => {
  const root = withResources(
    combineReducers({ [ext()]: reducer, [cms()]: cmsReducer }) as never,
  ) as (state: unknown, action: unknown) => object;
  const search = { query: { ...selection, search: 'graz' } };
  const places = { data: [{ id: '1', type: PLACES_SCHEMA, attributes: { name: 'Graz' } }] };
  const before = root(undefined, loaded(places, PLACES_SCHEMA, '', { params: search }));
  // The same text as in the request, so that the props point to the list of search results.
  const state = root(before, setScreenState('s1', { ...choice, searchText: 'graz' }));

  const route = { key: 'k', name: 'Places', params: { screenId: 's1' } };
  const props = createMapStateToProps(getPlacesCollections)(state, { route });
  // Never mounted, so no load can add to what the store holds.
  const found = new Places(props as never).getPlaces();
  expect(found.map(({ name }) => name)).toEqual(names);
});
