/** Controls that are no buttons to the browser, but that people press with the space bar. */
const PRESSED = ['checkbox', 'link', 'menuitem', 'option', 'radio', 'switch', 'tab'];

/** Drawn controls hear only the enter key, unless they are buttons. */
export function pressWithSpace(page: Document) {
  page.addEventListener('keydown', (event) => {
    const target = event.target as HTMLElement;
    const isControl = PRESSED.includes(target.getAttribute?.('role') ?? '');
    if (event.key !== ' ' || event.defaultPrevented || !isControl) return;
    event.preventDefault(); // else the page scrolls
    if (!event.repeat) target.click();
  });
}
