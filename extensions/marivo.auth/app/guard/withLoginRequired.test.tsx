/*
 * Checks when the guard asks a guest to log in and how it treats a member whose record arrives
 * late. The tests wrap an empty screen and pass a hand-made `navigation` that hands its listener
 * back, so that calling `focus` stands for the screen coming to the front. The first group counts
 * the calls of a mocked `openLogin`; the last test looks at the stack that gets opened instead.
 */
import { act, render } from '@testing-library/react-native';
import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import { fetchNetInfoStatus } from '~/extensions/marivo.pelnova/app/state/actions';
import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { setNavigationInitialized } from '~/extensions/trellik.navigation/app/state/actions';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import { loaded } from '~/platform/resource-store';
import { USER_PROFILE_SCHEMA } from '../schemas';
import { openLogin } from './openLogin';
import { withLoginRequired } from './withLoginRequired';

// Jest lifts this call above the imports, so the guard gets the mock too. Its count lasts from
// case to case, hence the `mockClear` in the test.
jest.mock('./openLogin', () => ({ openLogin: jest.fn() }));

const OPEN = { id: 'news' };
const PROTECTED = { id: 'news', settings: { trellikAuth: { protected: true } } };

test.each([
  ['a screen of its own', {}, OPEN, {}, false],
  ['a screen that needs the login', {}, OPEN, { loginRequired: true }, true],
  ['a protected entry of the menu', {}, PROTECTED, {}, true],
  ['any screen of a closed app', { allScreensProtected: true }, OPEN, {}, true],
  [
    'the login of a closed app',
    { allScreensProtected: true },
    OPEN,
    { loginRequired: false },
    false,
  ],
])('a guest at %s', async (_, configuration, shortcut, marks, isAsked) => {
  jest.mocked(openLogin).mockClear();
  const store = createAppStore({ configuration });
  store.dispatch(setNavigationInitialized());
  // The guard reaches the login only if the store says that the connection is there; otherwise a
  // guest would be sent to the offline screen and no case could count a call.
  await fetchNetInfoStatus();
  let focus = () => {};
  const navigation = {
    addListener: (_event: string, listener: () => void) => {
      focus = listener;
      return () => {};
    },
  };
  const Screen = withLoginRequired(Object.assign(() => null, marks));
  const route = { key: 'news', name: 'News', params: { shortcut } };
  render(<Screen navigation={navigation} route={route} />, { wrapper: withStore(store) });
  act(focus);
  expect(openLogin).toHaveBeenCalledTimes(isAsked ? 1 : 0);
});

test('a blocked member stays out, although the record comes after the screen', async () => {
  const openStack = jest.spyOn(NavigationStacks, 'openStack').mockReturnValue(undefined);
  const store = createAppStore({ token: 'a', settings: { auth: {} } });
  store.dispatch(setNavigationInitialized());
  await fetchNetInfoStatus();
  let focus = () => {};
  const navigation = {
    // The guard asks this before it runs again on an update; without it the late record would have
    // no effect.
    isFocused: () => true,
    addListener(_event: string, listener: () => void) {
      focus = listener;
      return () => {};
    },
  };
  const Screen = withLoginRequired(() => null);
  const route = { key: 'news', name: 'News', params: { shortcut: OPEN } };
  render(<Screen navigation={navigation} route={route} />, { wrapper: withStore(store) });
  // There is a token but no record yet, so the guard takes neither the way for guests nor the one
  // for members.
  act(focus);
  expect(openStack).not.toHaveBeenCalled();
  const attributes = { id: 'frida', fraud_status: 'confirmed' };
  const data = { type: USER_PROFILE_SCHEMA, id: 'frida', attributes };
  // The record turns `hasValidUser` from false to true, and that alone runs the guard again, with
  // no second focus.
  act(() => void store.dispatch(loaded({ data }, USER_PROFILE_SCHEMA, 'me')));
  expect(openStack.mock.calls.map(([, , screen]) => screen)).toEqual(['marivo.auth.FraudScreen']);
});
