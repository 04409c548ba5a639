import { reload } from '~/platform/device/updates';
import { flushStore } from './saving';

/** Starts the app anew, with fresh module memory and the newest state. */
export async function restartApp(): Promise<void> {
  await flushStore();
  await reload();
}
