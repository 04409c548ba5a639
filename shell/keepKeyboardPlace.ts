const isInReach = (element: HTMLElement) =>
  element.checkVisibility({ visibilityProperty: true }) &&
  !element.closest('[inert], [aria-hidden="true"]');

/**
 * A screen that opens takes the focus from what was pressed. Back there, the keyboard goes on from
 * that place: the browser would begin after the screen.
 */
export function keepKeyboardPlace(page: Document) {
  let pressed: HTMLElement[] = [];
  const listen = (event: KeyboardEvent) => {
    pressed = pressed.filter((element) => element.isConnected);
    const target = event.target as HTMLElement;
    if (target !== page.body && (event.key === 'Enter' || event.key === ' ')) {
      pressed = [...pressed.filter((element) => element !== target), target];
    }
    const last = pressed.at(-1);
    const isLost = event.key === 'Tab' && page.activeElement === page.body;
    if (!isLost || !last || !isInReach(last)) return;
    pressed.pop();
    last.focus();
    if (page.activeElement === last) event.preventDefault();
  };
  page.addEventListener('keydown', listen, { capture: true });
  // Who points goes on from there.
  page.addEventListener('pointerdown', () => {
    pressed = [];
  });
}
