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
