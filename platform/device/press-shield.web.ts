/*
 * Swallows unwanted presses in the browser by laying an invisible element over the page for a
 * short time. A listener notes where and when the last pointer went up; `shieldFromSecondPress`
 * covers the surroundings of that point, `shieldFromPresses` the whole window. Without a page
 * nothing is noted or covered.
 */
import { LENGTH_OF_A_DOUBLE_PRESS, REACH_OF_A_DOUBLE_PRESS } from '../device/double-press';
import type { pressGuard as phones } from './press-shield';

let pressed = { at: 0, x: 0, y: 0 };

// Unit tests have no page.
const hasPage = typeof document !== 'undefined' && Boolean(document.addEventListener);
if (hasPage) {
  const notePress = ({ clientX: x, clientY: y }: PointerEvent) => {
    pressed = { at: Date.now(), x, y };
  };
  // The capture phase comes before the handlers further down, so the press is noted even if one of
  // them closes the layer or stops the event.
  document.addEventListener('pointerup', notePress, true);
}

function cover(place: string, duration: number) {
  if (!hasPage || !document.body || duration <= 0) return;
  const shield = document.createElement('div');
  shield.dataset.testid = 'pressShield';
  shield.style.cssText = `position: fixed; z-index: 2147483647; ${place}`;
  document.body.append(shield);
  setTimeout(() => shield.remove(), duration);
}

export const shieldFromPresses = () => cover('inset: 0', LENGTH_OF_A_DOUBLE_PRESS);

export function shieldFromSecondPress() {
  const { at, x, y } = pressed;
  const reach = REACH_OF_A_DOUBLE_PRESS;
  const size = 2 * reach;
  // A square around the press: with a reach of 20, a press at 100, 200 gives left 80, top 180 and
  // sides of 40.
  const place = `left: ${x - reach}px; top: ${y - reach}px; width: ${size}px; height: ${size}px`;
  // Counted from the press, not from the closing. A layer that closes 100 ms after it gets 100 ms
  // less, and one that closes too late gets no shield.
  cover(place, at + LENGTH_OF_A_DOUBLE_PRESS - Date.now());
}

/**
 * Empty, because the covering element does the guard's work here.
 */
export const pressGuard: typeof phones = {};
