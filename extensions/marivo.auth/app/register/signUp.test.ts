/*
 * Runs signUp against the real backend app in memory, with a fetch that can lose the answer or the
 * whole connection after the backend has done its work. The tests compare what the member ends up
 * with (logged in, told or refused) with the accounts that were really created.
 */
import { createApp } from '~/backend/app';
import { registerResources } from '~/extensions/marivo.loyalty/app/registerResources';
import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import { de } from '~/extensions/marivo.pelnova/app/translations/de';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { middleware } from '../middleware';
import { getUser } from '../state/selectors';
import { signUp } from './signUp';

/**
 * Shared by all tests, so accounts outlive a test, and each form needs an address of its own.
 */
const server = createApp('http://localhost:8787');
/** What goes with a sign-up that the backend has carried out. */
let losses: 'nothing' | 'answer' | 'connection' = 'nothing';
let isAway = false;
const created: string[] = [];

async function send(url: string, options: RequestInit = {}) {
  // After a lost sign-up each further request fails too, until a test changes `losses`.
  if (isAway && losses === 'connection') throw new TypeError('Network request failed');
  const path = url.replace(/^https?:\/\/[^/]+/, '');
  const answer = await server.request(path, options);
  const isSignUp = /\/users\/(create|login)\//.test(path);
  // Noted before the answer is thrown away, so the list shows what the backend did and not what
  // the app heard.
  if (isSignUp && answer.ok) created.push(JSON.parse(String(options.body)).data.attributes.email);
  // With 'answer' only this request fails; the login that follows gets through.
  isAway = isSignUp && losses !== 'nothing';
  if (isAway) throw new TypeError('Network request failed');
  return answer;
}

const { fetch } = globalThis;
let dispatch: AppDispatch;
let getEmail: () => string | undefined;
beforeEach(() => {
  // What is still to be found out must not outlive the test.
  jest.useFakeTimers({ advanceTimers: true });
  const store = createAppStore({ middleware });
  registerResources();
  I18n.store({ de });
  dispatch = store.dispatch as AppDispatch;
  getEmail = () => getUser(store.getState())?.email;
  globalThis.fetch = send as typeof fetch;
  created.length = 0;
  losses = 'nothing';
  jest.spyOn(Alert, 'alert').mockReturnValue(undefined);
  jest.spyOn(console, 'warn').mockReturnValue(undefined);
});
afterEach(() => {
  globalThis.fetch = fetch;
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * A config that isn't empty sends signUp through loginWithConfig instead of register.
 */
const ways: [string, Record<string, unknown> | undefined][] = [
  ['a sign-up', undefined],
  ['the sign-up of a server-defined login', { source: 'card' }],
];
const createForm = (name: string) => ({
  email: `${name.replaceAll(' ', '-')}@tesmar.example`,
  password: 'Kipferl2024',
});

test.each(ways)('%s whose answer is lost ends inside', async (name, config) => {
  const form = createForm(name);
  losses = 'answer';
  expect(await dispatch(signUp(form, config))).toBe(true);
  expect(getEmail()).toBe(form.email);
  // One entry shows that getting in took no second account.
  expect(created).toEqual([form.email]);
});

test.each(ways)('%s ends inside when the connection is back', async (name, config) => {
  const form = createForm(`later ${name}`);
  losses = 'connection';
  // The login that would settle the matter fails as well, so signUp tells the member and gives
  // false.
  expect(await dispatch(signUp(form, config))).toBe(false);
  expect(jest.mocked(Alert.alert).mock.calls).toEqual([
    ['Keine Antwort', expect.stringContaining('Bitte versuch es noch einmal.'), expect.anything()],
  ]);
  expect(getEmail()).toBeUndefined();
  losses = 'nothing';
  // The same form again, as when the member taps once more: it has to find the account made by the
  // first try.
  expect(await dispatch(signUp(form, config))).toBe(true);
  expect(getEmail()).toBe(form.email);
  expect(created).toEqual([form.email]);
});

test("somebody else's address is refused", async () => {
  const form = { email: 'anna@tesmar.example', password: 'Kipferl2024' };
  // The address belongs to an existing account that this password doesn't open, so the backend's
  // refusal reaches the caller.
  await expect(dispatch(signUp(form))).rejects.toMatchObject({
    payload: { response: { code: 'USER_ALREADY_EXISTS' } },
  });
  expect(getEmail()).toBeUndefined();
});
