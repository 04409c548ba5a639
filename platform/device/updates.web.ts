import { device, record } from '../device/simulated-device';

export const notifyAppReady = async () => {};

export const checkForUpdate = async () => device.state.update;

export async function downloadUpdate() {
  record('updates', 'downloadUpdate');
  device.set({ update: false });
}

export async function reload() {
  record('updates', 'reload');
  if (typeof location !== 'undefined') location.reload();
}

/** A page that is loaded anew is covered by its own splash screen. */
export const wasReloaded = async () => false;
