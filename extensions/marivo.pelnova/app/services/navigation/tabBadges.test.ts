/*
 * Runs the badge functions against a real store and reducer, with the login and the shortcut tree
 * mocked. The first test is one continuous story: each step builds on the badges and timestamps
 * that the step before left in the store, so its order matters. The clock is fake because the
 * results depend on comparing dates.
 */
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import {
  getFirstShortcut,
  getShortcut,
} from '~/extensions/trellik.application/app/state/selectors';
import { TAB_BAR } from '~/extensions/trellik.navigation/app/const';
import { keepApp } from '~/extensions/trellik.state/app/getApp';
import { ext } from '../../const';
import { reducer } from '../../state/reducer';
import { getNavigationItemsConfig } from '../../state/selectors';
import {
  getShortcutsResources,
  initNavigationItemsConfiguration,
  updateNotificationBadge,
  updateTimestamp,
} from './tabBadges';

jest.mock('~/extensions/marivo.auth/app/state/selectors');
jest.mock('~/extensions/trellik.application/app/state/selectors');

const inbox = { id: 'inbox', screen: 'marivo.messaging-center.MessageList' };
const rewards = { id: 'rewards', screen: 'marivo.wendrik.CouponGridScreen' };
const folder = {
  id: 'folder',
  screen: 'folder',
  children: [rewards, { id: 'jobs', screen: 'jobs' }],
};
/**
 * Flat, because the mocked getShortcut finds an item by its id alone and doesn't search the
 * children.
 */
const all = [inbox, folder, rewards];

let store: ReturnType<typeof createStore>;

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2030-01-01T10:00:00Z') });
  jest.mocked(isAuthenticated).mockReturnValue(true);
  // The root must have the TAB_BAR screen, otherwise the code sees no tabs and computes nothing.
  jest
    .mocked(getFirstShortcut)
    .mockReturnValue({ id: 'root', screen: TAB_BAR, children: [inbox, folder] } as never);
  jest
    .mocked(getShortcut)
    .mockImplementation((_, id) => all.find((item) => item.id === id) as never);
  store = createStore(combineReducers({ [ext()]: reducer }) as never);
  keepApp({ getStore: () => store } as never);
});
afterEach(() => jest.useRealTimers());

const marked = () =>
  Object.entries(getNavigationItemsConfig(store.getState()))
    .filter(([, item]) => item.hasBadge)
    .map(([id]) => id);

const messages = { resource: 'messages', timestamp: '2030-01-02T00:00:00Z' };

test('marks what has changed since the member last looked, and the folder around it', () => {
  expect(getShortcutsResources()).toEqual(['messages', 'rewards']);
  // The first run only stamps the items with 1 January, 10:00, so even a message dated 2 January
  // marks nothing yet.
  initNavigationItemsConfiguration([messages]);
  expect(marked()).toEqual([]);

  // Now 2 January is later than the stored stamp and marks the inbox; rewards are marked by their
  // flag, and the folder through its child.
  initNavigationItemsConfiguration([messages, { resource: 'rewards', changed: true }]);
  expect(marked()).toEqual(['inbox', 'folder', 'rewards']);

  // A folder with children can't be cleared directly; it loses its badge with the last marked
  // child, as the next step shows.
  updateNotificationBadge('folder', false);
  expect(marked()).toEqual(['inbox', 'folder', 'rewards']);
  updateNotificationBadge('rewards', false);
  expect(marked()).toEqual(['inbox']);

  // The new stamp of 3 January is later than the message of 2 January, so the same update no
  // longer marks the inbox.
  jest.setSystemTime(new Date('2030-01-03T00:00:00Z'));
  updateNotificationBadge('inbox', false);
  updateTimestamp('inbox');
  initNavigationItemsConfiguration([messages]);
  expect(marked()).toEqual([]);
});

test('leaves everything as it is without a member', () => {
  jest.mocked(isAuthenticated).mockReturnValue(false);
  initNavigationItemsConfiguration([messages]);
  expect(getNavigationItemsConfig(store.getState())).toEqual({});
});
