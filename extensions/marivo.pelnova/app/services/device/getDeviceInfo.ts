import { inTime } from '~/platform/device/in-time';
import * as info from '~/platform/device/info';
import { os } from '~/platform/device/system';
import { attestDevice } from './attestDevice';
import { getAppDeviceId } from './getAppDeviceId';
import { getDeviceInfoSettings } from './getDeviceInfoSettings';

type Reading = () => unknown;

/** What the backend may want to know about an Android phone, in the order it is sent. */
const METADATA: Record<string, Reading> = {
  boot_loader: info.getBootloader,
  carrier: info.getCarrier,
  device_name: info.getDeviceName,
  first_install_time: info.getFirstInstallTime,
  last_update_time: info.getLastUpdateTime,
  fingerprint: info.getFingerprint,
  font_scale: info.getFontScale,
  free_disk_storage: info.getFreeDiskStorage,
  host: info.getHost,
  ip_address: info.getIpAddress,
  install_referrer: info.getInstallReferrer,
  max_memory: info.getMaxMemory,
  power_state: info.getPowerState,
  security_patch: info.getSecurityPatch,
  total_disk_capacity: info.getTotalDiskCapacity,
  total_memory: info.getTotalMemory,
  used_memory: info.getUsedMemory,
  is_emulator: info.isEmulator,
  is_pin_or_fingerprint_set: info.isPinOrFingerprintSet,
};

/** Null for a value that the phone doesn't give; it must not keep a member from logging in. */
async function readOrNull(name: string, read: Reading): Promise<unknown> {
  try {
    return await inTime(read());
  } catch (error) {
    console.warn(`The phone does not tell its ${name}`, error);
    return null;
  }
}

async function readMetadata() {
  // All at once, or each one that isn't told would take its time.
  const readings = Object.entries(METADATA).map(async ([name, read]) => [
    name,
    await readOrNull(name, read),
  ]);
  return Object.fromEntries(await Promise.all(readings));
}

function getDeviceModel() {
  const model = info.getModel();
  return !model || model === 'unknown' ? info.getDeviceId() : model;
}

export async function getBasicDeviceInfo() {
  const { fraudDetection } = getDeviceInfoSettings();
  return {
    user_agent: await readOrNull('user agent', info.getUserAgent),
    app_version: info.getVersion(),
    system_name: info.getSystemName(),
    system_version: info.getSystemVersion(),
    device_model: getDeviceModel(),
    device_type: info.getDeviceType(),
    build_number: info.getBuildNumber(),
    ...(fraudDetection.send_app_device_id === true && { app_device_id: await getAppDeviceId() }),
  };
}

/** The identifier that the system gives to this app on this phone; {} when it gives none. */
export async function getAndroidIdOrDeviceToken(): Promise<Record<string, unknown>> {
  const [name, read]: [string, Reading] =
    os() === 'ios' ? ['device_token', info.getDeviceToken] : ['android_id', info.getAndroidId];
  const identifier = await readOrNull(name, read);
  return identifier === null ? {} : { [name]: identifier };
}

export const getDeviceBuildNumber = (): string => info.getBuildNumber();

/** Describes the phone to the backend, which recognises devices by it and assesses fraud. */
export async function getDeviceInfo(withAttestation = true): Promise<Record<string, unknown>> {
  // First: on Android the browser engine, which tells the user agent, may hold up all other answers.
  const identifiers = await getAndroidIdOrDeviceToken();
  const device_info = await getBasicDeviceInfo();
  if (os() === 'ios') return { device_info, ...identifiers };

  const attestation = await attestDevice(withAttestation);
  const result = { ...identifiers, ...attestation.fields };
  if (!getDeviceInfoSettings().sendMetadata) return { device_info, ...result };
  const device_meta = { ...(await readMetadata()), ...attestation.metadata };
  return { device_info, device_meta, ...result };
}
