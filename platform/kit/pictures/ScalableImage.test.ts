/*
 * Checks scaleToFit with one picture and several limits.
 */
import { scaleToFit } from './ScalableImage';

// A height of 600 scales by 2 to 800 by 600, then maxHeight 300 brings it to 400 by 300; width 0
// counts as not given.
test.each([
  [{ width: 200 }, { width: 200, height: 150 }],
  [
    { width: 200, height: 100 },
    { width: 400 / 3, height: 100 },
  ],
  [{ maxWidth: 100 }, { width: 100, height: 75 }],
  [
    { height: 600, maxHeight: 300 },
    { width: 400, height: 300 },
  ],
  [{ width: 0 }, { width: 400, height: 300 }],
])('a picture of 400 by 300 within %o', (limits, size) => {
  const fitted = scaleToFit({ width: 400, height: 300 }, limits);
  expect(fitted.width).toBeCloseTo(size.width);
  expect(fitted.height).toBeCloseTo(size.height);
});
