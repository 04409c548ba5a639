/**
 * Checks that on iOS the top inset decides, and that the mocked package's own answers (a notch, no
 * island) count only without one. An inset of 50 is above 20 but not above 50: a notch, no island.
 */
const mockPhone = { top: undefined as number | undefined };
jest.mock('react-native-device-info', () => ({
  hasNotch: () => true,
  hasDynamicIsland: () => false,
}));
jest.mock('react-native-safe-area-context', () => ({
  // A getter, so that each read sees the inset of the present row.
  get initialWindowMetrics() {
    return mockPhone.top === undefined ? null : { insets: { top: mockPhone.top } };
  },
}));
jest.mock('../device/system', () => ({ os: () => 'ios' }));

test.each([
  ['an SE', 20, false, false],
  ['a 13 mini', 50, true, false],
  ['one that came after the package', 62, true, true],
  ['one that tells nothing yet', undefined, true, false],
])('%s', (_name, top, hasNotch, hasDynamicIsland) => {
  mockPhone.top = top;
  const info = jest.requireActual('./info');
  expect([info.hasNotch(), info.hasDynamicIsland()]).toEqual([hasNotch, hasDynamicIsland]);
});
