/**
 * Keeps a second press from what a change of screen has just moved under the finger. Phones see to
 * that by themselves: their screens slide in.
 */
export function shieldFromPresses(): void {}
