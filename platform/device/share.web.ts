/*
 * Records what would be shared and lets the device's state decide how the sheet ends.
 */
import { device, record } from '../device/simulated-device';
import type { ShareOptions } from './share';

export async function share(options: ShareOptions) {
  record('share', 'share', options);
  if (device.state.share === 'done') return { success: true, message: 'browser' };
  // As on phones, closing the sheet rejects unless the caller passes `failOnCancel: false`.
  if (options.failOnCancel ?? true) throw new Error('User did not share');
  return { success: false, message: '' };
}

export async function forgetSharedFiles() {}
