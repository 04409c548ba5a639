const CONTROLS = ['button', 'checkbox', 'link', 'menuitem', 'option', 'radio', 'switch', 'tab'];

/**
 * The enter key and the space bar press every drawn control, as they press those of the browser.
 * Drawn links hear neither: they expect the browser to open them.
 */
export function pressWithKeys(page: Document) {
  const press = (event: KeyboardEvent) => {
    const target = event.target as HTMLElement;
    const isControl = CONTROLS.includes(target.getAttribute?.('role') ?? '');
    if (!isControl || (event.key !== 'Enter' && event.key !== ' ')) return;
    // A key that is held would go on pressing, also what has opened in the meantime.
    if (target.matches('a[href], button') && !event.repeat) return;
    event.preventDefault(); // else the page scrolls, or a field that opens gets the key
    event.stopPropagation(); // else some controls are pressed twice
    if (!event.repeat) target.click();
  };
  page.addEventListener('keydown', press, { capture: true });
}
