/*
 * Checks where the session is kept across runs of the app: in the secure storage, with the plain
 * one as a fallback on reading. A map plays the keychain and lives outside the module under test,
 * so it outlasts a restart, while `start` loads that module anew with nothing in memory.
 */
import AsyncStorage from '~/platform/device/storage';

const KEY = 'app-101:marivo.auth.session';
const SESSION = '{"access_token":"secret"}';

/** The phone's keychain, which tests on the simulated device don't have. */
const mockKeychain = new Map<string, string>();
/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outer variables whose names
 * begin with `mock`.
 */
let mockIsLocked = false;
jest.mock('~/platform/device/secure-storage', () => ({
  async getItem(key: string) {
    if (mockIsLocked) throw new Error('Could not decrypt the value');
    return mockKeychain.get(key) ?? null;
  },
  setItem: async (key: string, value: string) => mockKeychain.set(key, value),
  removeItem: async (key: string) => mockKeychain.delete(key),
}));

/** A new run of the app on the same phone. */
function start(): typeof import('./session') {
  let session: unknown;
  jest.isolateModules(() => {
    session = require('./session');
  });
  return session as typeof import('./session');
}

beforeEach(async () => {
  mockKeychain.clear();
  await AsyncStorage.clear();
});

test('a saved session is there in this run and the next, until it is cleared', async () => {
  const { clearSession, getSession, saveSession } = start();
  expect(await getSession()).toBeNull();
  await saveSession(SESSION);
  expect(await getSession()).toBe(SESSION);
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
  // The new run holds nothing in memory, so this answer comes from the keychain.
  expect(await start().getSession()).toBe(SESSION);
  await clearSession();
  expect(await getSession()).toBeNull();
  expect(await start().getSession()).toBeNull();
});

test('a session in the plain storage moves to the secure one', async () => {
  await AsyncStorage.setItem(KEY, SESSION);
  expect(await start().getSession()).toBe(SESSION);
  expect(mockKeychain.get(KEY)).toBe(SESSION);
  expect(await AsyncStorage.getItem(KEY)).toBeNull();
});

test("a keychain that can't be read leaves the member logged out, until it can", async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  mockKeychain.set(KEY, SESSION);
  mockIsLocked = true;
  const { getSession } = start();
  expect(await getSession()).toBeNull();
  mockIsLocked = false;
  // The failed read isn't kept as an answer, so the same run asks the keychain again.
  expect(await getSession()).toBe(SESSION);
});
