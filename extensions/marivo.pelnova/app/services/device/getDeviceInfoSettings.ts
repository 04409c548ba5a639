import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import type { SettingsGroup } from '~/extensions/marivo.auth/app/state/settings';
import { getStore } from '~/extensions/trellik.state/app/store';

interface DeviceInfoSettings {
  fraudDetection: SettingsGroup<'fraud-detection'>;
  sendMetadata: boolean;
}

let held: DeviceInfoSettings | undefined;

/** What the backend wants to know. Once it has said so, it stays for the rest of the run. */
export function getDeviceInfoSettings(): DeviceInfoSettings {
  if (held) return held;
  const state = getStore()?.getState();
  const fraudDetection = getPelnaSettings(state, 'fraud-detection') ?? {};
  const sendMetadata = getPelnaSettings(state, 'application')?.send_device_metadata === true;
  const settings = { fraudDetection, sendMetadata };
  if (Object.keys(fraudDetection).length > 0) held = settings;
  return settings;
}
