/*
 * Checks how records fall into the grid's rows by comparing the element types row by row, and the
 * titles for their order.
 */
import {
  FeaturedGridRowItemView as Featured,
  FullGridRowItemView as Full,
  HalfGridRowItemView as Half,
} from '../components/GridRowItemViews';
import { mapDataFor122Layout } from './mapDataFor122Layout';

const resolvers = { titleResolver: 'name' };
/**
 * Eight records reach past one round of five, so the second whole row is covered too.
 */
const items = Array.from({ length: 8 }, (_, index) => ({ id: `${index}`, name: `n${index}` }));

test.each([
  [1, [[Full]]],
  [2, [[Full], [Half]]],
  [4, [[Full], [Half, Half], [Half]]],
  [8, [[Full], [Half, Half], [Half, Half], [Full], [Half, Half]]],
])('%i records', (count, expected) => {
  const rows = mapDataFor122Layout(items.slice(0, count), undefined, false, resolvers);
  expect(rows.map((row) => row.map(({ type }) => type))).toEqual(expected);
  expect(rows.flat().map(({ props }) => props.title)).toEqual(
    items.slice(0, count).map(({ name }) => name),
  );
});

test('only the very first record is featured', () => {
  const rows = mapDataFor122Layout(items, undefined, true, resolvers);
  // Row 3 begins with record 5, because rows 0 to 2 hold the records 0, 1 and 2, 3 and 4.
  expect([rows[0][0].type, rows[3][0].type]).toEqual([Featured, Full]);
});
