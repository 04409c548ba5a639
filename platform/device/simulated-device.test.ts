/*
 * Checks the device's services against the simulated device that stands behind them. A test sets
 * the device's state or triggers an event on it, then looks at what the service returns or its
 * listeners receive. The device is shared by all tests here, so its state and its recorded calls
 * are reset before each one.
 */
import { readdirSync, readFileSync } from 'node:fs';
import * as apple from '~/platform/device/apple';
import * as calendar from '~/platform/device/calendar';
import * as links from '~/platform/device/links';
import * as network from '~/platform/device/network';
import { check, PERMISSIONS, RESULTS, request } from '~/platform/device/permissions';
import * as push from '~/platform/device/push';
import { AppState, BackHandler, Keyboard, os } from '~/platform/device/system';
import { device } from './simulated-device';

/**
 * A deep copy, taken before a test can change the state. JSON leaves out undefined fields, which
 * is why the two initial ones are reset by name below.
 */
const start = JSON.parse(JSON.stringify(device.state));
beforeEach(() => {
  device.set({ ...start, initialLink: undefined, initialPush: undefined });
  // Empties the existing array, so that whoever holds a reference to it sees the reset too.
  device.calls.length = 0;
});

test('every service with a file for the browser is checked against the one for phones', () => {
  const files = readdirSync(__dirname).filter((file) => /\.web\.tsx?$/.test(file));
  const twins = readFileSync(`${__dirname}/twins.ts`, 'utf8');
  // For `push.web.ts` the text looked for is `'./push.web'` with its quotes. A new browser file
  // fails the test until `twins.ts` names it that way.
  const unchecked = files.filter((file) => !twins.includes(`'./${file.replace(/\.tsx?$/, '')}'`));
  expect(unchecked).toEqual([]);
});

test('a service without a page answers by the state of the device', async () => {
  expect(os()).toBe('android');
  device.set({ os: 'ios', online: false });
  expect(os()).toBe('ios');
  expect(await network.getNetworkState()).toEqual({
    isConnected: false,
    isInternetReachable: false,
  });
  await expect(network.fetch('http://localhost/')).rejects.toThrow('Network request failed');
});

// The columns are the member's answer, the status before, the result after and the number of
// prompts. `denied` may be asked again, so it prompts; `blocked` and `granted` are settled, so the
// prepared answer is never used.
test.each([
  ['granted', 'undetermined', RESULTS.GRANTED, 1],
  ['denied', 'denied', RESULTS.DENIED, 1],
  ['blocked', 'undetermined', RESULTS.BLOCKED, 1],
  ['granted', 'blocked', RESULTS.BLOCKED, 0],
  ['denied', 'granted', RESULTS.GRANTED, 0],
] as const)('the answer %s to a permission that is %s', async (answer, before, after, prompts) => {
  device.set({
    permissions: { ...start.permissions, camera: before },
    answers: { camera: answer },
  });
  expect(await request(PERMISSIONS.ANDROID.CAMERA)).toBe(after);
  expect(await check(PERMISSIONS.ANDROID.CAMERA)).toBe(after);
  // The device plays Android here, so the iOS name of the same camera is unavailable whatever the
  // member answered.
  expect(await check(PERMISSIONS.IOS.CAMERA)).toBe(RESULTS.UNAVAILABLE);
  expect(device.calls.filter(({ name }) => name === 'prompt')).toHaveLength(prompts);
});

test('hardware back asks the newest handler first and stops at the first that takes it', () => {
  const asked: string[] = [];
  const handlers = [
    { name: 'oldest', takes: true },
    { name: 'middle', takes: true },
    { name: 'newest', takes: false },
  ].map(({ name, takes }) =>
    BackHandler.addEventListener('hardwareBackPress', () => {
      asked.push(name);
      return takes;
    }),
  );
  expect(device.back()).toBe(true);
  // The newest declines with false, the middle one takes the event, and the oldest is therefore
  // never asked.
  expect(asked).toEqual(['newest', 'middle']);
  for (const handler of handlers) handler.remove();
  // With no handler left, nobody takes the event.
  expect(device.back()).toBe(false);
});

test('app state and keyboard reach their listeners until these are removed', () => {
  const seen: unknown[] = [];
  const subscriptions = [
    AppState.addEventListener('change', (state) => seen.push(state)),
    Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
      seen.push(endCoordinates.height),
    ),
    Keyboard.addListener('keyboardDidHide', () => seen.push('hidden')),
    Keyboard.addListener('keyboardWillShow', () => seen.push('only on iOS')),
  ];
  device.appState('background');
  expect(AppState.currentState).toBe('background');
  device.appState('active');
  device.keyboard(300);
  // A height of 0 stands for a closing keyboard and reaches the listener for `keyboardDidHide`.
  device.keyboard(0);
  for (const subscription of subscriptions) subscription.remove();
  // These two changes come after the removal and must leave no trace in `seen`.
  device.appState('background');
  device.appState('active');
  // `only on iOS` is missing because the device plays Android, where `keyboardWillShow` doesn't
  // fire.
  expect(seen).toEqual(['background', 'active', 300, 'hidden']);
});

test('only links for the app are handed on, not the redirects of sign-in services', async () => {
  const seen: string[] = [];
  const subscription = links.addLinkListener(({ url }) => seen.push(url));
  for (const url of [
    'https://localhost/l?data=x',
    'APP://open',
    'fb123://authorize#access_token=secret',
    'https://localhost.evil.example/l?data=x',
    'https://localhost:1@evil.example/l?data=x',
    'https://other.example/?https://localhost/',
  ]) {
    device.link(url);
  }
  subscription.remove();
  expect(seen).toEqual(['https://localhost/l?data=x', 'APP://open']);
  device.set({ initialLink: 'fb123://authorize' });
  // The link that starts the app goes through the same selection as those that arrive later.
  expect(await links.getInitialLink()).toBeNull();
});

test('a push is heard where it belongs, and its token changes once deleted', async () => {
  const seen: unknown[] = [];
  push.onMessage((message) => seen.push(['foreground', message.messageId]));
  const stop = push.onNotificationOpenedApp((message) => seen.push(['tapped', message.messageId]));
  device.push({ messageId: '1' });
  device.push({ messageId: '2' }, 'tapped');
  // Ends the subscription for taps, so message 3 finds no listener; the foreground one ignores it
  // because of its kind.
  stop();
  device.push({ messageId: '3' }, 'tapped');
  expect(seen).toEqual([
    ['foreground', '1'],
    ['tapped', '2'],
  ]);
  const token = await push.getToken();
  expect(await push.getToken()).toBe(token);
  await push.deleteToken();
  // A deleted token must not come back, or messages for the member who left could still find the
  // device.
  expect(await push.getToken()).not.toBe(token);
});

test('failures carry the codes that callers tell apart', async () => {
  device.set({
    os: 'ios',
    osVersion: '16.4',
    apple: { code: '1001' },
    answers: { calendar: 'denied' },
  });
  // The device's code has to arrive unchanged in the rejection, since callers go by it and not by
  // the message.
  await expect(apple.signIn()).rejects.toMatchObject({ code: '1001' });
  const event = { title: 'Backkurs', startDate: new Date(0), endDate: new Date(1) };
  // Adding an event asks for the calendar permission, which is refused here. The error is told
  // apart by its `type`, where the sign-in uses `code`.
  await expect(calendar.addEvent(event)).rejects.toMatchObject({
    type: calendar.PERMISSION_ERROR,
  });
});
