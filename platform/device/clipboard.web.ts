import { record } from '../device/simulated-device';

export async function setString(text: string) {
  record('clipboard', 'setString', text);
  await globalThis.navigator?.clipboard?.writeText(text);
}
