/*
 * Collects what an optional extension can tell about an Android phone, as far as the
 * fraud-detection settings ask for it. The result has two groups: getDeviceInfo puts `fields` at
 * the top level of its record and merges `metadata` into device_meta.
 */
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import { getDeviceInfoSettings } from './getDeviceInfoSettings';

/** The optional extension that vouches for a phone. */
interface AttestationExtension {
  getPlayServicesEnabled(): Promise<boolean>;
  getAndroidSafetyNetAttestationJwt(): Promise<string>;
  getDeviceStats(): Promise<object>;
  getIac(): Promise<unknown>;
  getUCheck(): Promise<object>;
}

/**
 * Turns a failure into null, so that one missing detail doesn't stop the readings after it.
 */
async function readUnlessFailing<T>(read: () => Promise<T>): Promise<T | null> {
  try {
    return await read();
  } catch (error) {
    console.warn('A reading of the attestation extension failed', error);
    return null;
  }
}

/** What the attestation extension adds to the description of an Android phone. */
export async function attestDevice(withToken: boolean) {
  // The key of the token is there from the start, so the backend gets null when no token was made.
  const fields: Record<string, unknown> = { safety_net_jws: null };
  const metadata: Record<string, unknown> = {};
  const extension = getExtension('marivo.safetynet') as AttestationExtension | undefined;
  if (!extension) return { fields, metadata };

  const { fraudDetection, sendMetadata } = getDeviceInfoSettings();
  if (fraudDetection.safety_net?.enabled === true) {
    fields.play_services_enabled = await extension.getPlayServicesEnabled();
    // Without `withToken` the record still tells whether Play Services are enabled, but no token
    // is requested.
    if (fields.play_services_enabled && withToken) {
      fields.safety_net_jws = await extension.getAndroidSafetyNetAttestationJwt();
    }
  }
  if (!sendMetadata) return { fields, metadata };

  if (fraudDetection.send_installed_apps_count === true) {
    const iac = await readUnlessFailing(() => extension.getIac());
    // A failed reading leaves the key out instead of sending null.
    if (iac !== null) metadata.iac = iac;
  }
  if (fraudDetection.send_cache_and_storage_timestamps === true) {
    // Object.assign skips null, so a failed reading adds nothing.
    Object.assign(metadata, await readUnlessFailing(() => extension.getDeviceStats()));
  }
  if (fraudDetection.send_device_id_hash === true) {
    Object.assign(metadata, await readUnlessFailing(() => extension.getUCheck()));
  }
  return { fields, metadata };
}
