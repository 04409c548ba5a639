const FOR_LINES_ONLY = /[\u00ad\u2060]/g;

/** Texts hold signs that say where a line may end, and where not: what a member copies has none. */
export function copyWithoutHyphens(page: Document) {
  page.addEventListener('copy', (event) => {
    const text = page.getSelection()?.toString() ?? '';
    if (event.defaultPrevented || text.search(FOR_LINES_ONLY) < 0) return;
    event.clipboardData?.setData('text/plain', text.replace(FOR_LINES_ONLY, ''));
    event.preventDefault();
  });
}
