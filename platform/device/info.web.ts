/*
 * Answers questions about the phone and the installed app from fixed values and the simulated
 * device's state. Each getter made by `now` or `later` is bound to one name and looks it up when
 * it is called, through layers: the app's identity, values common to both systems, those of the
 * current system, and last the state's `info`, which overrides the rest. Nothing is cached, so a
 * change of the state shows at the next call.
 */
import { getIdentity } from '../device/identity';
import { device } from '../device/simulated-device';

const GIGABYTE = 1024 ** 3;

/**
 * Months in `Date.UTC` count from 0, so 5 means June.
 */
const common = {
  deviceType: 'Handset',
  carrier: 'Mobil',
  firstInstallTime: Date.UTC(2024, 0, 15),
  lastUpdateTime: Date.UTC(2024, 5, 1),
  fontScale: 1,
  freeDiskStorage: 40 * GIGABYTE,
  totalDiskCapacity: 128 * GIGABYTE,
  totalMemory: 8 * GIGABYTE,
  usedMemory: GIGABYTE / 4,
  ipAddress: '192.0.2.10',
  powerState: { batteryLevel: 0.8, batteryState: 'unplugged' as const, lowPowerMode: false },
  isEmulator: false,
  isPinOrFingerprintSet: true,
  isTablet: false,
  hasNotch: false,
  hasDynamicIsland: false,
};

/**
 * These win over `common`: iOS sets `hasNotch` to true over the false there. A name that only one
 * system has, such as `androidId`, has to stay out of the other, or `read` would not fall back for
 * it.
 */
const bySystem = {
  android: {
    systemName: 'Android',
    systemVersion: '14',
    model: 'Pixel 8',
    deviceId: 'shiba',
    deviceName: 'Annas Pixel',
    uniqueId: '5b1f2c7d9e3a4f60',
    androidId: '5b1f2c7d9e3a4f60',
    bootloader: 'ripcurrent-14.0',
    fingerprint: 'google/shiba/shiba:14/UQ1A.240105.004/1:user/release-keys',
    host: 'build-host',
    installReferrer: 'utm_source=google-play&utm_medium=organic',
    maxMemory: GIGABYTE / 2,
    securityPatch: '2024-01-05',
    userAgent: 'Mozilla/5.0 (Linux; Android 14; Pixel 8) AppleWebKit/537.36 Mobile Safari/537.36',
  },
  ios: {
    systemName: 'iOS',
    systemVersion: '17.5',
    model: 'iPhone 15',
    deviceId: 'iPhone15,4',
    deviceName: 'iPhone',
    uniqueId: '6F0C2A3E-7B1D-4E5F-8A9B-0C1D2E3F4A5B',
    deviceToken: 'c2ltdWxhdGVkLWRldmljZS10b2tlbg==',
    hasNotch: true,
    hasDynamicIsland: true,
    userAgent:
      'Mozilla/5.0 (iPhone; CPU iPhone OS 17_5 like Mac OS X) AppleWebKit/605.1.15 Mobile/15E148',
  },
};

/**
 * Asks for the identity at each call, because `setIdentity` may replace it after this module has
 * loaded.
 */
function describeApp() {
  const { name, version, buildNumber, applicationId } = getIdentity();
  return {
    applicationName: name,
    version,
    buildNumber: String(buildNumber),
    bundleId: applicationId,
  };
}

/**
 * The intersection has the names of both systems, so `read('androidId')` compiles whatever system
 * is chosen; `Partial` in `read` admits that the value may be absent.
 */
type Info = ReturnType<typeof describeApp> &
  typeof common &
  typeof bySystem.android &
  typeof bySystem.ios;

/** What the phones' package answers for a value that the system doesn't have. */
const UNKNOWN = 'unknown';

/**
 * Later spreads win, so their order is the precedence. `??` replaces only null and undefined:
 * `isTablet` stays false, while `maxMemory`, a number on Android, gives the string 'unknown' on
 * iOS unless `info` has one.
 */
function read<K extends keyof Info>(name: K): Info[K] {
  const { info, os } = device.state;
  return (
    ({ ...describeApp(), ...common, ...bySystem[os], ...info } as Partial<Info>)[name] ??
    (UNKNOWN as Info[K])
  );
}

const now =
  <K extends keyof Info>(name: K) =>
  () =>
    read(name);
/**
 * Async, so that a failure in `read` rejects the promise instead of throwing at the caller.
 */
const later =
  <K extends keyof Info>(name: K) =>
  async () =>
    read(name);

export const getApplicationName = now('applicationName');
export const getBuildNumber = now('buildNumber');
export const getBundleId = now('bundleId');
export const getDeviceId = now('deviceId');
export const getDeviceType = now('deviceType');
export const getModel = now('model');
export const getSystemName = now('systemName');
export const getSystemVersion = now('systemVersion');
export const getVersion = now('version');
export const hasDynamicIsland = now('hasDynamicIsland');
export const hasNotch = now('hasNotch');
export const isTablet = now('isTablet');

export const getAndroidId = later('androidId');
export const getBootloader = later('bootloader');
export const getCarrier = later('carrier');
export const getDeviceName = later('deviceName');
export const getFingerprint = later('fingerprint');
export const getFirstInstallTime = later('firstInstallTime');
export const getFontScale = later('fontScale');
export const getFreeDiskStorage = later('freeDiskStorage');
export const getHost = later('host');
export const getInstallReferrer = later('installReferrer');
export const getIpAddress = later('ipAddress');
export const getLastUpdateTime = later('lastUpdateTime');
export const getMaxMemory = later('maxMemory');
export const getPowerState = later('powerState');
export const getSecurityPatch = later('securityPatch');
export const getTotalDiskCapacity = later('totalDiskCapacity');
export const getTotalMemory = later('totalMemory');
export const getUniqueId = later('uniqueId');
export const getUsedMemory = later('usedMemory');
export const getUserAgent = later('userAgent');
export const isEmulator = later('isEmulator');
export const isPinOrFingerprintSet = later('isPinOrFingerprintSet');

/** Only Apple has one, and simulators none at all. */
export async function getDeviceToken() {
  // Callers see a rejected promise. Without this check Android would answer 'unknown', which could
  // pass for a token.
  if (device.state.os !== 'ios') throw new Error('Device tokens exist on iOS only');
  return read('deviceToken');
}
