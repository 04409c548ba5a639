const LENGTH_OF_A_DOUBLE_PRESS = 400;

let pressedAt = 0;
let shieldedUntil = 0;

/**
 * Keeps a second press from what a change of screen has just moved under the finger. Phones see to
 * that by themselves: their screens slide in.
 */
export function shieldFromPresses(): void {}

/** Keeps the second half of a double press from what lay below a layer that the first has closed. */
export function shieldFromSecondPress(): void {
  shieldedUntil = pressedAt + LENGTH_OF_A_DOUBLE_PRESS;
}

/** For the view around the whole app, which is asked about each touch before all others. */
export const pressGuard: { testID?: string; onStartShouldSetResponderCapture?(): boolean } = {
  testID: 'pressGuard',
  onStartShouldSetResponderCapture() {
    pressedAt = Date.now();
    return pressedAt < shieldedUntil;
  },
};
