/*
 * Checks which record getDeviceInfo returns for different phones, settings and attestation
 * extensions. startRun loads the modules afresh, places a store and the extensions behind the app
 * and sets up the simulated phone; the tests then look at the record that comes back. The last
 * test goes straight to getAppDeviceId.
 */
import type { DeviceState } from '~/platform/device/simulated-device';
import AsyncStorage from '~/platform/device/storage';
import { getAppDeviceId } from './getAppDeviceId';

/**
 * A function, so the global is looked up at each use and not when the tests load.
 */
const phone = () => device!;

/** A run of its own: the settings stay as first read. */
function startRun(
  settings: object = {},
  extensions: object = {},
  state: Partial<DeviceState> = {},
) {
  // getDeviceInfoSettings holds settings in a module variable once they aren't empty. Without the
  // reset, the first test with `everySetting` would decide for those after it.
  jest.resetModules();
  const { getDeviceInfo } = require('./getDeviceInfo') as typeof import('./getDeviceInfo');
  // Required after the reset too, or keepApp would fill a copy of the module that the code under
  // test doesn't use.
  const { keepApp } =
    require('~/extensions/trellik.state/app/getApp') as typeof import('~/extensions/trellik.state/app/getApp');
  const store = { 'marivo.auth': { extensionsettings: settings } };
  keepApp({
    getStore: () => ({ getState: () => store }),
    getExtensions: () => extensions,
  } as never);
  // The phone is an Android phone unless `state` says otherwise.
  phone().set({ os: 'android', info: {}, ...state });
  return { getDeviceInfo, store };
}

const attestation = {
  getPlayServicesEnabled: jest.fn(async () => true),
  getAndroidSafetyNetAttestationJwt: jest.fn(async () => 'jws'),
  // `carrier` is also among the phone's own readings, which shows that the extension's value wins.
  getDeviceStats: async () => ({ carrier: 'from statistics', cache_time: 5 }),
  // Rejects, to show that one failed detail doesn't spoil the others.
  getIac: async () => Promise.reject(new Error('no apps')),
  getUCheck: async () => ({ hash: 'h' }),
};
const everySetting = {
  'fraud-detection': {
    send_app_device_id: true,
    safety_net: { enabled: true },
    send_cache_and_storage_timestamps: true,
    send_installed_apps_count: true,
    send_device_id_hash: true,
  },
  application: { send_device_metadata: true },
};

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

test('an Android phone without further settings sends the basic record and its id', async () => {
  const { getDeviceInfo } = startRun(
    {},
    {},
    {
      info: { model: 'unknown', version: '1.6.1', buildNumber: '23' },
    },
  );
  expect(await getDeviceInfo()).toEqual({
    device_info: {
      user_agent: expect.stringContaining('Android'),
      app_version: '1.6.1',
      system_name: 'Android',
      system_version: '14',
      device_model: 'shiba',
      device_type: 'Handset',
      build_number: '23',
    },
    android_id: expect.any(String),
    safety_net_jws: null,
  });
});

test('an iPhone never sends more than the basic record and its token', async () => {
  const { getDeviceInfo } = startRun(
    everySetting,
    { 'marivo.safetynet': attestation },
    { os: 'ios' },
  );
  // The settings ask for everything, yet on iOS getDeviceInfo returns before it turns to
  // attestation or metadata.
  expect(Object.keys(await getDeviceInfo())).toEqual(['device_info', 'device_token']);
});

test('a failing reading or attestation detail is left out and keeps nobody from logging in', async () => {
  const { getDeviceInfo } = startRun(everySetting, { 'marivo.safetynet': attestation });
  const { device_meta, ...result } = await getDeviceInfo(false);
  expect(result).toMatchObject({ safety_net_jws: null, play_services_enabled: true });
  expect(attestation.getAndroidSafetyNetAttestationJwt).not.toHaveBeenCalled();
  // The 19 readings of METADATA plus cache_time and hash. `carrier` replaces a key that is already
  // there, and the rejected getIac adds none.
  expect(Object.keys(device_meta as object)).toHaveLength(19 + 2);
  expect(device_meta).toMatchObject({ carrier: 'from statistics', cache_time: 5, hash: 'h' });
  // Without an argument the token is requested.
  expect((await getDeviceInfo()).safety_net_jws).toBe('jws');
});

test('the id of the installation is made once, also for two logins at a time', async () => {
  const { getDeviceInfo, store } = startRun(everySetting);
  // The calls overlap, so they depend on the shared promise in getAppDeviceId to get the same id.
  const answers: any[] = await Promise.all([getDeviceInfo(), getDeviceInfo()]);
  const [first, second] = answers.map((answer) => answer.device_info.app_device_id);
  expect(first).toMatch(/^[0-9a-f-]{36}$/);
  expect(second).toBe(first);

  // The settings were held at the first call, so emptying the store no longer changes what this
  // run sends.
  store['marivo.auth'].extensionsettings = {};
  const later: any = await getDeviceInfo();
  expect(later.device_info.app_device_id).toBe(first);
});

test('a full storage holds up no login: the id of the phone holds for the run', async () => {
  // An id that is already stored would be returned before any write is tried.
  await AsyncStorage.clear();
  const full = new Error('full');
  // One refusal for each call below: the second call finds nothing stored, takes the id kept in
  // memory and tries to store it again.
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(full).mockRejectedValueOnce(full);
  const id = await getAppDeviceId();
  expect(id).toBeTruthy();
  expect(await getAppDeviceId()).toBe(id);
});
