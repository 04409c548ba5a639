/*
 * Checks the drawer's remaining width, with the window size set as a theme variable before each
 * call.
 */
import { setThemeVariables } from '~/platform/kit';
import { calculateVisibleContentWidth } from './calculateVisibleContentWidth';

// 40% of 812 is 324.8, which leaves 487.2; for 667 the floor of 300 applies; 320 would leave 20,
// so the minimum of 54 holds.
test.each([
  [375, 812, 54],
  [812, 375, 487.2],
  [667, 375, 367],
  [320, 200, 54],
])('beside the drawer of a window of %d x %d stay %d', (width, height, expected) => {
  setThemeVariables({ sizes: { window: { width, height } } });
  expect(calculateVisibleContentWidth()).toBeCloseTo(expected);
});
