import type { pressGuard as phones } from './press-shield';

const LENGTH_OF_A_DOUBLE_PRESS = 400;

let shield: HTMLElement | undefined;
let timer: ReturnType<typeof setTimeout>;
let pressedAt = 0;

// Unit tests have no page.
const hasPage = typeof document !== 'undefined' && Boolean(document.addEventListener);
if (hasPage) {
  const notePress = () => {
    pressedAt = Date.now();
  };
  document.addEventListener('pointerup', notePress, true);
}

function shieldFor(duration: number) {
  if (!hasPage || !document.body || duration <= 0) return;
  if (!shield) {
    shield = document.createElement('div');
    shield.style.cssText = 'position: fixed; inset: 0; z-index: 2147483647';
  }
  document.body.append(shield);
  clearTimeout(timer);
  timer = setTimeout(() => shield?.remove(), duration);
}

export const shieldFromPresses = () => shieldFor(LENGTH_OF_A_DOUBLE_PRESS);
export const shieldFromSecondPress = () =>
  shieldFor(pressedAt + LENGTH_OF_A_DOUBLE_PRESS - Date.now());

export const pressGuard: typeof phones = {};
