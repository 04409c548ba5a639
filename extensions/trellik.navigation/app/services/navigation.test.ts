/*
 * Checks which moves reach the navigator and with what parameters. `navigate` is replaced by a spy
 * that does nothing, so a test itself sets `current`, the route that counts as open. The clock is
 * replaced as well: `now` moves only when a test moves it, which makes the limit for repeated
 * moves exact.
 */
import { getCurrentRoute, navigateTo, navigationRef, push } from './navigation';

const SCREEN = 'trellik.about.AboutScreen';
const VARIANT = 'trellik.about.SolidNavbarMediumAboutScreen';
/**
 * Its single entry in `screens` replaces `SCREEN` by `VARIANT` and brings settings along; the
 * cases on parameters rest on this.
 */
const shortcut = {
  id: '42',
  canonicalName: 'trellik.about.openAbout',
  screens: [{ canonicalType: SCREEN, canonicalName: VARIANT, settings: { imageSize: 'large' } }],
};

const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation();
let current: any;
let now = 0;

beforeEach(() => {
  // Each test starts long after the last one.
  now += 10_000;
  current = { key: 'k', name: 'before', params: {} };
  navigate.mockClear();
  // Reads `now` at each call, so a test can still move the clock later.
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getCurrentRoute').mockImplementation(() => current);
});

// Times are milliseconds from the start of the case. A repeat within 400 is dropped, counted from
// the last move that opened: the tap at 600 passes although one came at 300. A different type in
// between lets the first one through again after only 200.
test.each([
  [
    'taps',
    [
      ['a', 0],
      ['a', 300],
      ['a', 600],
    ],
    ['a', 'a'],
  ],
  [
    'exactly the limit',
    [
      ['a', 0],
      ['a', 400],
    ],
    ['a'],
  ],
  [
    'just above the limit',
    [
      ['a', 0],
      ['a', 401],
    ],
    ['a', 'a'],
  ],
  [
    'other types in between',
    [
      ['a', 0],
      ['b', 100],
      ['a', 200],
    ],
    ['a', 'b', 'a'],
  ],
] as [string, [string, number][], string[]][])('repeated moves: %s', (_, calls, opened) => {
  const start = now;
  for (const [type, time] of calls) {
    now = start + time;
    navigateTo(type);
  }
  expect(navigate.mock.calls.map(([name]: any) => name)).toEqual(opened);
});

test.each<[string, object, any, string, object]>([
  ['no parameters', {}, undefined, SCREEN, {}],
  [
    'a variant of the open shortcut',
    { shortcut },
    { a: 1 },
    VARIANT,
    { a: 1, screenSettings: { imageSize: 'large' } },
  ],
  [
    'a variant of the given shortcut',
    {},
    { shortcut },
    VARIANT,
    { shortcut, screenSettings: { imageSize: 'large' } },
  ],
  [
    'only the open shortcut counts',
    { shortcut: { screens: [] } },
    { shortcut, screenSettings: { b: 2 } },
    SCREEN,
    { shortcut, screenSettings: { b: 2 } },
  ],
  [
    'a navigator and its screen',
    {},
    { screen: 'x', params: { c: 3 } },
    SCREEN,
    { screen: 'x', pop: true, params: { c: 3 } },
  ],
])('parameters of a move: %s', (_, currentParams, params, target, expected: any) => {
  current.params = currentParams;
  navigateTo(SCREEN, params);
  const previousRoute = current;
  // The previous route belongs to the screen that opens: it goes into the inner `params` when a
  // navigator is given a screen, otherwise beside the other parameters.
  const withPrevious = expected.params
    ? { ...expected, params: { ...expected.params, previousRoute } }
    : { ...expected, previousRoute };
  expect(navigate).toHaveBeenCalledWith(target, withPrevious, { pop: true });
});

// Each move stores the route before it in the parameters, and that route holds its own
// predecessor. Uncut, the chain would grow with all 50 moves; between four and nine routes may
// remain.
test('a long way through the app does not pile up in the parameters', () => {
  for (let move = 0; move < 50; move += 1) {
    // Every move has the same name, so the clock must pass the limit for repeats each time.
    now += 1000;
    navigateTo('next');
    // Does the navigator's part: what was just passed to `navigate` becomes the open route.
    current = { key: `k${move}`, name: 'next', params: (navigate.mock.lastCall as any)[1] };
  }
  let length = 0;
  for (let route = getCurrentRoute(); route; route = route.params?.previousRoute) length += 1;
  expect(length).toBeLessThan(10);
  expect(length).toBeGreaterThan(3);
});

test('push needs the navigator of a stack', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const stack = { push: jest.fn(), replace: jest.fn() };
  push(undefined, SCREEN);
  // Having `push` alone is not enough; this object lacks `replace` and is refused like a missing
  // one.
  push({ push: stack.push } as never, SCREEN);
  expect(warn).toHaveBeenCalledTimes(2);
  push(stack as never, SCREEN);
  expect(stack.push).toHaveBeenCalledWith(SCREEN, { previousRoute: current });
});
