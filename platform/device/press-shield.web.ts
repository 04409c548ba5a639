const LENGTH_OF_A_DOUBLE_PRESS = 400;

let shield: HTMLElement | undefined;
let timer: ReturnType<typeof setTimeout>;

export function shieldFromPresses(): void {
  // Unit tests have no page.
  if (typeof document === 'undefined' || !document.body) return;
  if (!shield) {
    shield = document.createElement('div');
    shield.style.cssText = 'position: fixed; inset: 0; z-index: 2147483647';
  }
  document.body.append(shield);
  clearTimeout(timer);
  timer = setTimeout(() => shield?.remove(), LENGTH_OF_A_DOUBLE_PRESS);
}
