const SOFT_HYPHEN = /\u00ad/g;

/** Texts hold signs that show only where a long word breaks: what a member copies has none. */
export function copyWithoutHyphens(page: Document) {
  page.addEventListener('copy', (event) => {
    const text = page.getSelection()?.toString() ?? '';
    if (event.defaultPrevented || text.search(SOFT_HYPHEN) < 0) return;
    event.clipboardData?.setData('text/plain', text.replace(SOFT_HYPHEN, ''));
    event.preventDefault();
  });
}
