/*
 * Checks which menu entries end up hidden for given settings, country and loyalty statuses. The
 * table dispatches the action directly, while the last test lets the store watcher do it after a
 * change of status. The shortcuts cover an entry without groups, one for either group and one that
 * both groups open.
 */
import { CUSTOMER_RELATIONSHIP_SCHEMA } from '~/extensions/marivo.loyalty/app/schemas';
import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import { getHiddenShortcuts } from '~/extensions/trellik.application/app/state/selectors';
import { loaded } from '~/platform/resource-store';
import { createStoreWatcher } from './createStoreWatcher';
import { hideShortcuts } from './hideShortcuts';

const forGroups = (id: string, ...groups: string[]) => ({
  id,
  settings: { trellikAuth: { userGroups: groups.map((group) => ({ id: group })) } },
});
const shortcuts = [
  { id: 'open' },
  forGroups('regulars', 'regular'),
  forGroups('austria', 'at'),
  forGroups('both', 'at', 'regular'),
];
/**
 * The id is of unknown type so that a row can pass the number 1, which equals none of the group
 * ids.
 */
const setupScreen = (trellik_user_group_id: unknown) => ({
  auth: { setup_screen: { countries_config: { AT: { trellik_user_group_id } } } },
});

const receiveStatuses = (ids: string[]) => {
  const status = ids.map((id) => ({ definition_app: { trellik_user_group_id: id } }));
  return loaded({ status }, CUSTOMER_RELATIONSHIP_SCHEMA, '', { source: 'json' });
};

// After the name come settings, configuration, received status groups and the ids expected to be
// hidden. With the country group 'at', 'regulars' is closed because it names 'regular' alone,
// while 'both' stays.
test.each<[string, object, object, string[], string[]]>([
  ['hides nothing by itself', {}, {}, [], []],
  ['keeps the shortcuts of the country', setupScreen('at'), {}, [], ['regulars']],
  ['tells a number from a text', setupScreen(1), {}, [], ['regulars', 'austria', 'both']],
  [
    'closes them all to a guest',
    {},
    { allScreensProtected: true },
    [],
    ['regulars', 'austria', 'both'],
  ],
  ['opens those of a status', {}, { allScreensProtected: true }, ['regular'], ['austria']],
])('the menu %s', (_what, settings, configuration, statuses, hidden) => {
  const user = { address: { country: 'AT' } };
  const store = createAppStore({ settings: settings as never, configuration, shortcuts, user });
  store.dispatch(receiveStatuses(statuses));
  store.dispatch(hideShortcuts() as never);
  expect(getHiddenShortcuts(store.getState())).toEqual(hidden);
});

test('the menu follows a new status at once', () => {
  const configuration = { allScreensProtected: true };
  const store = createAppStore({ configuration, shortcuts });
  // Subscribed before the first status arrives, so that the watcher reacts to both.
  store.subscribe(createStoreWatcher(store as never));
  store.dispatch(receiveStatuses(['regular']));
  expect(getHiddenShortcuts(store.getState())).toEqual(['austria']);
  // Replaces the status 'regular': 'austria' comes back because hiding starts from the full menu
  // each time.
  store.dispatch(receiveStatuses(['at']));
  expect(getHiddenShortcuts(store.getState())).toEqual(['regulars']);
});
