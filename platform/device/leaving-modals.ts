import { os } from '../device/system';
import { untilActive } from '../device/until-active';

let goneAt = 0;

/** Says that a modal has begun to leave, and how long that takes. */
export function noteLeavingModal(duration: number): void {
  goneAt = Math.max(goneAt, performance.now() + duration);
}

/**
 * Await it before a window of the system opens: iPhones drop one that opens while a modal still
 * leaves, and close it together with a modal that was below it. Behind the app it never opens, and
 * nobody hears of that.
 */
export async function afterModals(): Promise<void> {
  if (os() !== 'ios') return;
  // What has been pressed may close its modal in this very moment.
  let left = 0;
  do {
    await new Promise((resolve) => setTimeout(resolve, left));
    left = goneAt - performance.now();
  } while (left > 0);
  await untilActive();
}
