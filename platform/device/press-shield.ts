import type { GestureResponderEvent } from 'react-native';
import { LENGTH_OF_A_DOUBLE_PRESS, REACH_OF_A_DOUBLE_PRESS } from '../device/double-press';

let pressed = { at: 0, x: 0, y: 0 };
let shieldedUntil = 0;

/**
 * Keeps a second press from what a change of screen has just moved under the finger. Phones see to
 * that by themselves: their screens slide in.
 */
export function shieldFromPresses(): void {}

/** Keeps the second half of a double press from what lay below a layer that the first has closed. */
export function shieldFromSecondPress(): void {
  shieldedUntil = pressed.at + LENGTH_OF_A_DOUBLE_PRESS;
}

/** For the view around the whole app, which is asked about each touch before all others. */
export const pressGuard: {
  testID?: string;
  onStartShouldSetResponderCapture?(event: GestureResponderEvent): boolean;
} = {
  testID: 'pressGuard',
  onStartShouldSetResponderCapture({ nativeEvent: { pageX: x, pageY: y } }) {
    const distance = Math.hypot(x - pressed.x, y - pressed.y);
    pressed = { at: performance.now(), x, y };
    return pressed.at < shieldedUntil && distance <= REACH_OF_A_DOUBLE_PRESS;
  },
};
