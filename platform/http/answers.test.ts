/*
 * Pins down how answers are cleaned before use: `withoutNull` drops nulls, and `complete` drops
 * records that lack a required field.
 */
import { complete, withoutNull } from '.';

test('what is null in an answer is missing, at any depth and in lists', () => {
  const answer = {
    title: 'Brot',
    text: null,
    shop: { id: 7, logo: null, tags: [null, 'neu', { name: null }] },
  };
  // Dropping a null from a list moves the rest up, and an object that loses all its fields stays
  // as `{}`. The strict comparison also refuses keys left behind as undefined.
  expect(withoutNull(answer)).toStrictEqual({ title: 'Brot', shop: { id: 7, tags: ['neu', {}] } });
  expect(answer.text).toBeNull();
  expect(withoutNull(null)).toBeUndefined();
});

test('an answer without null stays the same object', () => {
  const answer = { list: [{ id: 1, count: 0, name: '', isNew: false }] };
  // Compares identity, not content; 0, '' and false must not pass for null.
  expect(withoutNull(answer)).toBe(answer);
});

test.each<[unknown, object[]]>([
  [[{ id: 1, title: 'a' }, { id: 2 }, { title: 'c' }], [{ id: 1, title: 'a' }]],
  [undefined, []],
  ['no list', []],
])('of %j only complete records are of use', (records, expected) => {
  expect(complete(records as { id?: number; title?: string }[], 'id', 'title')).toEqual(expected);
});
