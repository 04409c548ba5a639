/*
 * Checks how sorting and position shape the query, while category, channel and search text stay
 * the same in each case.
 */
import { getContentQuery } from './getContentQuery';

const position = (latitude: number) => ({ coords: { latitude, longitude: 16.4 } });

// Each row holds a name, the options, the surroundings and what they add to the common query.
test.each<[string, object, object, object]>([
  ['no order', { sortField: '' }, {}, {}],
  ['downwards by default', { sortField: 'name' }, {}, { sort: '-name' }],
  ['upwards', { sortField: 'name', sortOrder: 'ascending' }, {}, { sort: 'name' }],
  [
    'by distance',
    { sortField: 'location' },
    { position: position(48.2) },
    { sort: '-location', latitude: 48.2, longitude: 16.4 },
  ],
  ['by distance from nowhere', { sortField: 'location' }, {}, { sort: 'name' }],
  ['at a latitude of 0', { sortField: 'location' }, { position: position(0) }, { sort: 'name' }],
])('%s', (_case, options, surroundings, expected) => {
  const query = getContentQuery(
    { category: { id: '5' }, ...options },
    { searchText: '', ...surroundings },
  );
  // toEqual treats an undefined property as absent, but an unexpected `sort` with a value would
  // fail.
  expect(query).toEqual({
    'filter[categories]': '5',
    'filter[channels]': undefined,
    query: '',
    ...expected,
  });
});
