/**
 * The English text of the buy button, nested by extension name.
 */
export const en = { trellik: { books: { buyButtonText: 'BUY THIS BOOK' } } };
