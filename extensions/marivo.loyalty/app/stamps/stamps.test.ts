/*
 * Pins down two pure lookups of the stamp pass: the code within a scanned link and the picture for
 * a number of stamps.
 */
import { findPicture } from './PointPoolImage';
import { getStampCode } from './stampPass';

test.each([
  ['https://club.example/c/at/code/K-12/', 'K-12'],
  ['https://club.example/c/at/code/K-12', undefined],
  ['https://club.example/c/at/code/K-12/more/', undefined],
])('the scanned link %s holds the stamp code %p', (link, code) => {
  expect(getStampCode(link)).toBe(code);
});

// Both bounds belong to the range, and 10 lies outside both. Without bounds the index decides, so
// 1 point finds the second picture.
test('the picture of a pass fits the stamps, by range or by place', () => {
  const ranges = [
    { display_from: 0, display_until: 4, image: 'few' },
    { display_from: 5, display_until: 9, image: 'many' },
  ];
  expect([4, 5, 10].map((points) => findPicture(ranges, points))).toEqual([
    'few',
    'many',
    undefined,
  ]);
  expect(findPicture([{ image: 'none' }, { image: 'one' }], 1)).toBe('one');
});
