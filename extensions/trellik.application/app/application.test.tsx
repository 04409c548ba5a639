/*
 * Runs the application extension in an app built from itself, the state extension and a small
 * extension whose middleware notes the type of the actions it sees. Each test mounts the app
 * through start() and then reads the running store with the selectors or dispatches to it.
 * Requests go to a mock of fetch. The release flag of the shared build configuration decides where
 * the app's configuration comes from, so it is put back after each test.
 */
import { act, render, screen } from '@testing-library/react-native';
import { readConfiguration } from '~/config';
import { buildConfig } from '~/config/buildConfig';
import * as state from '~/extensions/trellik.state/app';
import { AppBuilder, type Registry } from '~/platform/app-builder';
import { device } from '~/platform/device/simulated-device';
import { answer } from '~/platform/http/testing/answer';
import * as application from '.';

const SHORTCUTS = 'trellik.core.shortcuts';

/** The state of the running app. */
const getState = () => state.getStore()!.getState();
const dispatch = (action: any) => state.getStore()!.dispatch(action);

const openPlaces = jest.fn((shortcut: object) => ({ type: 'OPEN_PLACES', shortcut }));
const types: string[] = [];

const extensions = {
  'acme.places': {
    actions: { openPlaces, NAME: 'no action' },
    middleware: [
      () => (next: any) => (action: any) => {
        // Noted before the action moves on, so the list follows the order in which actions reach
        // this middleware.
        types.push(action.type);
        return next(action);
      },
    ],
  },
  'trellik.application': application,
  'trellik.state': state,
} as unknown as Registry;

async function start() {
  const App = new AppBuilder().setExtensions(extensions).build();
  render(<App appId="" />);
  // Lets the promises begun by the mount settle, the configuration load among them, before a test
  // reads the store.
  await act(async () => {});
}

const send = jest.fn();
/**
 * Kept from before the tests, as one of them switches the shared object to false.
 */
const release = buildConfig.release;

beforeEach(() => {
  // Emptied in place, because the middleware pushes to this same array for as long as the module
  // lives.
  types.length = 0;
  globalThis.fetch = send;
});
afterEach(() => {
  buildConfig.release = release;
});

test('a release build has its configuration without a request', async () => {
  await start();
  const s = getState();
  expect(send).not.toHaveBeenCalled();
  expect(application.isConfigurationLoaded(s)).toBe(true);
  const root = application.getFirstShortcut(s);
  const { data, included } = readConfiguration();
  // The relationship may hold one reference or a list of them; flat() turns both into a list, of
  // which the first entry counts.
  const [{ id }] = [data.relationships!.navigation.data].flat();
  const menu = included.find((record) => record.id === id)!.relationships!.children.data;
  // The selector returns whole shortcuts while the document holds only references, so the children
  // are cut down to type and id. The comparison also covers their order.
  expect(root?.children?.map(({ id }) => ({ type: SHORTCUTS, id }))).toEqual(menu);
  expect(application.getAllShortcuts(s)).toContain(root!.children![0]);
  expect(application.getExtensionSettings(s, 'acme.unknown')).toEqual({});
  expect(application.getExtensionServiceUrl(s, 'trellik.cms', 'any')).toMatch(
    /\/api\/v1\/clients\/101$/,
  );
  expect(application.getAppInitQueueComplete(s)).toBe(true);
});

test.each([
  ['answers', 200],
  ['refuses', 500],
])('any other build asks the app-builder API, which %s', async (_case, status) => {
  const error = jest.spyOn(console, 'error').mockImplementation(() => {});
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  // Has to happen before start(), since the configuration is loaded while the app mounts.
  buildConfig.release = false;
  const document = { data: { type: 'trellik.core.configuration', id: 'fetched', attributes: {} } };
  // Answers one request only; a second would get undefined from the bare mock.
  send.mockResolvedValueOnce(answer(document, status));
  await start();
  expect(send).toHaveBeenCalledWith(
    'https://api.platform.tesmar.example/v1/apps/101/configurations/current',
    expect.objectContaining({ headers: expect.objectContaining({ Authorization: 'Bearer ' }) }),
  );
  // After a 500 the store holds no configuration at all, so appDidMount throws, and the test
  // expects an alert on the screen. After a 200 the fetched record is there and no alert shows.
  expect(application.getConfiguration(getState())?.id).toBe(status === 200 ? 'fetched' : undefined);
  expect(screen.queryByRole('alert') === null).toBe(status === 200);
  error.mockRestore();
  warn.mockRestore();
});

test('hidden shortcuts keep their order and come back one by one or all at once', async () => {
  await start();
  const ids = () => application.getHiddenShortcuts(getState());
  dispatch(application.hideShortcuts(['B', 'C']));
  // B is hidden already, so it keeps its place and isn't listed twice: B, C followed by A, B gives
  // B, C, A.
  dispatch(application.hideShortcuts(['A', 'B']));
  expect(ids()).toEqual(['B', 'C', 'A']);
  dispatch(application.showShortcut('B'));
  expect(ids()).toEqual(['C', 'A']);
  expect(application.isShortcutVisible(getState(), 'A')).toBe(false);
  dispatch(application.showAllShortcuts());
  expect(ids()).toEqual([]);
});

test("a shortcut's action is dispatched with the shortcut; other exports are no actions", async () => {
  await start();
  const shortcut = { id: '1', canonicalName: 'acme.places.open' };
  // The entry exists only after start(), as appWillMount fills appActions. Calling it dispatches
  // the result by itself, which is why the type turns up in the middleware's list.
  application.appActions['acme.places.openPlaces'](shortcut);
  expect(types).toContain('OPEN_PLACES');
  expect(openPlaces).toHaveBeenCalledWith(shortcut);
  // NAME is exported among the actions too, but it is a string and gets no entry.
  expect(Object.keys(application.appActions)).toEqual(['acme.places.openPlaces']);
  // Redux throws when undefined is dispatched, so an action function that returns nothing must end
  // without a dispatch.
  openPlaces.mockReturnValueOnce(undefined as never);
  expect(() => application.appActions['acme.places.openPlaces'](shortcut)).not.toThrow();
});

test('outdated data is looked for at the start and on each return to the app', async () => {
  await start();
  const count = () => types.filter((type) => type === 'resources/expired').length;
  expect(count()).toBe(1);
  // The app is in front already, so this is no return and the count stays at 1. Only the way
  // through the background below raises it to 2.
  device.appState('active');
  expect(count()).toBe(1);
  device.appState('background');
  device.appState('active');
  expect(count()).toBe(2);
});
