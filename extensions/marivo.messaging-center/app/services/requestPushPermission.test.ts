/*
 * Runs requestPushPermission on a simulated phone and checks whether the app's own dialog comes
 * and whether the system's question is postponed. The helper ask collects the dispatched actions,
 * makes sure that nothing happens before the settings are there, then loads them and waits for the
 * end. The table varies system, version, permission and the days since the last dialog.
 */
import dayjs from 'dayjs';
import { EXTENSION_SETTINGS_SCHEMA } from '~/extensions/marivo.auth/app/schemas';
import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import storage from '~/platform/device/storage';
import { loaded } from '~/platform/resource-store';
import { requestPushPermission } from './requestPushPermission';

// Without the client's extension, only the setting can switch the app's own dialog on.
jest.mock('~/extensions/trellik.state/app/getExtension', () => ({
  hasExtension: () => false,
}));

const phone = device!;
/**
 * No unit is given, so the 7 counts as days.
 */
const firebase = {
  enable_custom_permission_dialogue: true,
  push_permission: { ask_again_after_value: 7 },
};

/** Whether the app's own dialog comes, and whether the phone waits with its question. */
async function ask(settings: object = firebase) {
  const dispatched: any[] = [];
  const { getState, ...store } = createAppStore();
  // Only records the actions, so neither the dialog nor the registration really runs.
  const dispatch = ((action: unknown) => dispatched.push(action)) as AppDispatch;
  const asked = requestPushPermission()(dispatch, getState);
  // Gives pending promises a turn, so that the empty list shows a call that waits and not one that
  // has yet to start.
  await new Promise(setImmediate);
  // Without settings nobody knows whether the phone may ask.
  expect(dispatched).toEqual([]);
  const answer = { firebase: settings };
  store.dispatch(loaded(answer, EXTENSION_SETTINGS_SCHEMA, '', { source: 'json' }));
  await asked;
  // The permission request is dispatched last in every case, after the dialog if there is one.
  return {
    hasDialog: JSON.stringify(dispatched).includes('PushNotificationDialog'),
    isPostponed: dispatched.at(-1).payload.isPostponed,
  };
}

beforeEach(() => storage.clear());

// Android 34 gets the dialog the first time and 31 does not, because the code draws the line at
// 33. A difference of 7 days does not exceed the 7 of the settings, so the dialog returns only
// after 8.
test.each<[string, 'android' | 'ios', string, 'granted' | 'denied', number | undefined, boolean]>([
  ['the first time', 'ios', '17', 'denied', undefined, true],
  ['the first time', 'android', '34', 'denied', undefined, true],
  ['the first time', 'android', '31', 'denied', undefined, false],
  ['a week later', 'ios', '17', 'denied', 7, false],
  ['eight days later', 'ios', '17', 'denied', 8, true],
  ['eight days later', 'android', '31', 'denied', 8, true],
  ['with the permission', 'ios', '17', 'granted', undefined, false],
])('%s on %s %s, %s', async (_case, os, osVersion, notifications, days, hasDialog) => {
  phone.set({ os, osVersion, permissions: { ...phone.state.permissions, notifications } });
  if (days) {
    await storage.setItem(
      'last_push_dialog_timestamp',
      dayjs().subtract(days, 'day').toISOString(),
    );
  }
  expect(await ask()).toEqual({ hasDialog, isPostponed: true });
});

test('a member who never wants to be asked is left alone', async () => {
  phone.set({ os: 'ios', permissions: { ...phone.state.permissions, notifications: 'denied' } });
  await storage.setItem('last_push_dialog_timestamp', dayjs().subtract(1, 'year').toISOString());
  // This dialog stores nothing until a button is pressed, so the old timestamp still stands for
  // the second call and only the flag makes the difference.
  expect((await ask()).hasDialog).toBe(true);
  await storage.setItem('do_not_ask_again_for_push_permission', '1');
  expect((await ask()).hasDialog).toBe(false);
});

test('without a dialog of its own the app lets the phone ask', async () => {
  expect(await ask({})).toEqual({ hasDialog: false, isPostponed: false });
});
