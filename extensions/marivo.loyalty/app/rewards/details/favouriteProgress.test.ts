/*
 * Pins down the rounding and the limits of the progress, and the length at which names are cut.
 */
import { getAnimationProgress, getRewardName, NO_REWARD } from './favouriteProgress';

// 199 of 300 is 0.6633 and must be cut, not rounded up; 29 of 100 must not slip to 0.28.
test.each([
  [200, 150, 0.75],
  [300, 199, 0.66],
  [100, 29, 0.29],
  [300, 300, 1],
  [300, 0, 0],
  [NO_REWARD, 50, 0],
])('of %p needed points, %p fill %p', (neededPoints, points, progress) => {
  expect(getAnimationProgress(neededPoints, points)).toBe(progress);
});

// Exactly 70 characters stay whole, and the tags around them don't count; 71 shrink to 50 plus
// dots.
test('a name is cut only when it is long without its markup', () => {
  const seventy = 'x'.repeat(70);
  expect(getRewardName(`<b>${seventy}</b>`)).toBe(seventy);
  expect(getRewardName(`${seventy}x`)).toBe(`${'x'.repeat(50)}...`);
});
