/*
 * Checks what becomes of an answer on its way into the payload of a `loaded` action. Each test
 * registers a schema of its own, so no configuration leaks into another test.
 */
import { loaded, registerResource } from '.';

const endpoint = 'https://api.example/books/';
/**
 * Drops a book without a title by giving undefined, and adds a field to the others, so both
 * effects of `accept` show.
 */
const accept = (book: { title?: string }) => (book.title ? { ...book, isOpen: false } : undefined);
const payload = (document: unknown, schema: string) =>
  (loaded(document, schema) as { payload?: unknown }).payload;

test('records of no use are left out before anything is stored', () => {
  registerResource({ schema: 'books', request: { endpoint }, accept });
  const record = (id: string, title: string | null) => ({
    type: 'books',
    id,
    attributes: { title },
  });
  const data = [record('1', 'Emma'), record('2', null)];
  // The id appears among the attributes because `accept` receives it with them and its result
  // replaces them.
  expect(payload({ data, links: null }, 'books')).toEqual({
    data: [{ type: 'books', id: '1', attributes: { id: '1', title: 'Emma', isOpen: false } }],
  });
});

test('plain answers are taken in the same way, one or many', () => {
  registerResource({ schema: 'plain', resourceType: 'JSON', request: { endpoint }, accept });
  expect(payload([{ title: 'Emma' }, {}, null], 'plain')).toEqual([
    { title: 'Emma', isOpen: false },
  ]);
  expect(payload({ title: 'Emma' }, 'plain')).toEqual({ title: 'Emma', isOpen: false });
});

test('where null means something, it stays', () => {
  registerResource({ schema: 'raw', request: { endpoint }, keepsNull: true });
  expect(payload({ data: { a: null } }, 'raw')).toEqual({ data: { a: null } });
});
