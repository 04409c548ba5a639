import * as facility from 'react-native-device-info';
import { initialWindowMetrics } from 'react-native-safe-area-context';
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
  getUserAgent,
  getVersion,
  isEmulator,
  isPinOrFingerprintSet,
  isTablet,
} from 'react-native-device-info';

/** The package's lists of iPhones end with those of its own time; what lies above the screen tells more. */
const isAboveScreen = (points: number) => {
  const top = os() === 'ios' ? initialWindowMetrics?.insets.top : undefined;
  return top === undefined ? undefined : top > points;
};

export const hasNotch = (): boolean => isAboveScreen(20) ?? facility.hasNotch();
export const hasDynamicIsland = (): boolean => isAboveScreen(50) ?? facility.hasDynamicIsland();
