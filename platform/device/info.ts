import * as facility from 'react-native-device-info';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import AsyncStorage from '../device/storage';
import { os } from '../device/system';

export {
  getAndroidId,
  getApplicationName,
  getBootloader,
  getBuildNumber,
  getBundleId,
  getCarrier,
  getDeviceId,
  getDeviceName,
  getDeviceToken,
  getDeviceType,
  getFingerprint,
  getFirstInstallTime,
  getFontScale,
  getFreeDiskStorage,
  getHost,
  getInstallReferrer,
  getIpAddress,
  getLastUpdateTime,
  getMaxMemory,
  getModel,
  getPowerState,
  getSecurityPatch,
  getSystemName,
  getSystemVersion,
  getTotalDiskCapacity,
  getTotalMemory,
  getUniqueId,
  getUsedMemory,
  getVersion,
  isEmulator,
  isPinOrFingerprintSet,
  isTablet,
} from 'react-native-device-info';

const USER_AGENT_KEY = 'device:user-agent';

/**
 * How the phone's browser engine calls itself; null when it doesn't tell. The whole engine starts for
 * it, so it is asked once for each version of the app and the system.
 */
export async function getUserAgent(): Promise<string | null> {
  const versions = `${facility.getVersion()} ${facility.getSystemVersion()} `;
  const known = await AsyncStorage.getItem(USER_AGENT_KEY).catch(() => null);
  if (known?.startsWith(versions)) return known.slice(versions.length) || null;
  // On Android an engine that can't start ends the app: the next start must not try it again.
  if (os() === 'android')
    await AsyncStorage.setItem(USER_AGENT_KEY, versions).catch(() => undefined);
  const told = await facility.getUserAgent();
  AsyncStorage.setItem(USER_AGENT_KEY, versions + told).catch(() => undefined);
  return told;
}

/** The package's lists of iPhones end with those of its own time; what lies above the screen tells more. */
const isAboveScreen = (points: number) => {
  const top = os() === 'ios' ? initialWindowMetrics?.insets.top : undefined;
  return top === undefined ? undefined : top > points;
};

export const hasNotch = (): boolean => isAboveScreen(20) ?? facility.hasNotch();
export const hasDynamicIsland = (): boolean => isAboveScreen(50) ?? facility.hasDynamicIsland();
