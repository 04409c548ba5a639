/*
 * Checks the text form of an order in both directions and the memory that keeps one such text per
 * list.
 */
import { SortManager } from './SortManager';
import { denormalizeSortValue, normalizeSortValue, type Ordering } from './sortValue';

test.each<[string, Ordering, string]>([
  ['name', 'descending', '-name'],
  ['name', 'ascending', 'name'],
  ['', '', ''],
])('field %j %s is %j, and back', (sortKey, ordering, value) => {
  expect(normalizeSortValue(sortKey, ordering)).toBe(value);
  expect(denormalizeSortValue(value)).toEqual({ sortKey, ordering });
});

// These cases do not survive the way back: "name" without a direction would be read as ascending.
test('a direction without a field is no order', () => {
  expect(normalizeSortValue('', 'descending')).toBe('');
  expect(normalizeSortValue('name', '')).toBe('name');
});

// The steps build on one another, as the manager's entries outlive each call. The first `set`
// fixes the empty order as the initial one, so returning to it counts as unsorted.
test('the chosen order of a list is remembered, and counts while it differs from the first', () => {
  expect([SortManager.get('rewards'), SortManager.isActive('rewards')]).toEqual(['', false]);
  SortManager.set('rewards', '-name');
  expect([SortManager.get('rewards'), SortManager.isActive('rewards')]).toEqual(['-name', true]);
  SortManager.set('rewards', '');
  expect(SortManager.isActive('rewards')).toBe(false);
});
