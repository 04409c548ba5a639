/*
 * Runs the password form inside withPasswordChangeSupport against a store and a replaced fetch,
 * and checks the title of the alert the member sees. The table covers requests that fail with and
 * without a connection. The last test covers a first password that arrives without an answer,
 * followed by a try with another one.
 */
import { act, render, waitFor } from '@testing-library/react-native';
import { userProfileUpdateMiddleware } from '~/extensions/marivo.auth/app/services/profileMiddleware';
import { de as pelnova } from '~/extensions/marivo.pelnova/app/translations/de';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import { answer } from '~/platform/http/testing/answer';
import { Alert } from '~/platform/kit';
import { createAppStore } from '../../testing/createAppStore';
import { de } from '../../translations/de';
import { type PasswordForm, type PasswordView, usePasswordForm } from './usePasswordForm';
import { withPasswordChangeSupport } from './withPasswordChangeSupport';

/**
 * The form of the latest render. Read it anew after each act, since its save holds the passwords
 * of the render that made it.
 */
let form: PasswordForm;
const Form = withPasswordChangeSupport<{ view: PasswordView }>((props) => {
  form = usePasswordForm({ ...props, onSaved: () => undefined });
  return null;
});

// What is still to be found out must not outlive the test.
beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
// The device's state and the spies are shared, so the next test needs them put back.
afterEach(() => {
  jest.useRealTimers();
  device?.set({ online: true });
  jest.restoreAllMocks();
});

// Offline it is a plain error; online the request may have arrived, so the member is told that no
// answer came.
test.each<[PasswordView, boolean, string]>([
  ['password-set', false, 'Fehler'],
  ['password-change', false, 'Fehler'],
  ['password-set', true, 'Keine Antwort'],
  ['password-change', true, 'Keine Antwort'],
])('%s that gets no answer, online: %s', async (view, online, title) => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue(undefined);
  // Fails alike in all four cases; only the device's state differs.
  globalThis.fetch = jest.fn(async () => {
    throw new TypeError('no route');
  });
  const store = createAppStore({
    token: 'a',
    user: { id: 'anna' },
    middleware: [userProfileUpdateMiddleware],
  });
  I18n.store({ de });
  I18n.store({ de: pelnova });
  device?.set({ online });
  render(<Form view={view} />, { wrapper: withStore(store) });
  // The same text everywhere passes the checks on the repeat and the length. For a first password
  // the form drops oldPassword.
  for (const field of ['oldPassword', 'newPassword', 'newPasswordRepeat'] as const) {
    act(() => form.setPassword(field, 'Topfengolatsche1'));
  }
  await act(async () => form.save());
  await waitFor(() => expect(alert.mock.lastCall?.[0]).toBe(title));
});

test('another first password is no success when an unanswered one has arrived before', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue(undefined);
  // Plays the record that the backend keeps.
  let user = { id: 'anna', has_password: false };
  let isReachable = false;
  const sent: string[] = [];
  globalThis.fetch = jest.fn(async (_url: string, { method = 'GET', body = '' } = {}) => {
    // The password is stored before the connection fails, so it holds although the app sees only
    // an error.
    if (method !== 'GET') {
      sent.push(JSON.parse(body).data.attributes.password);
      user = { ...user, has_password: true };
    }
    if (!isReachable) throw new TypeError('no route');
    return answer({ data: { type: 'marivo.auth.user-profile', id: 'anna', attributes: user } });
  }) as never;
  const store = createAppStore({ token: 'a', user, middleware: [userProfileUpdateMiddleware] });
  I18n.store({ de });
  I18n.store({ de: pelnova });
  render(<Form view="password-set" />, { wrapper: withStore(store) });
  const save = async (password: string) => {
    for (const field of ['newPassword', 'newPasswordRepeat'] as const) {
      act(() => form.setPassword(field, password));
    }
    await act(async () => form.save());
    return alert.mock.lastCall?.[0];
  };
  // Unanswered first passwords stay in a set of changePassword.ts beyond one test. The cases above
  // use this same text, so the set still has one entry and find can tell which password holds.
  expect(await save('Topfengolatsche1')).toBe('Keine Antwort');
  isReachable = true;
  // The profile now says has_password, so find gives 'Topfengolatsche1'. That differs from what
  // was typed, so the form reports an arrival instead of a success.
  expect(await save('Kardinalschnitte2')).toBe('Angekommen');
  // The second password was never sent.
  expect(sent).toEqual(['Topfengolatsche1']);
});
