/*
 * Checks the map of lists that `keyed` builds, mostly through a store whose shelves are chosen by
 * the `shelf` query parameter, once by calling the reducer directly. A load reaches the one entry
 * its key names, while invalidating, clearing and expiring reach every entry present. Identity is
 * compared with toBe, since an action without effect must return the same map.
 */
import {
  ALL_KEYS,
  byParam,
  checkExpiration,
  clear,
  collection,
  find,
  getCollection,
  invalidate,
  isError,
  isExpired,
  isValid,
  keyed,
  loaded,
  type ResourceAction,
} from '.';
import { BOOKS, book, createLibrary, openLibrary } from './testing/library';

const shelf = (name: string | number | undefined) => ({ query: { shelf: name } });

test('each key has its own list and its own failure', async () => {
  const sent = openLibrary();
  const { dispatch, library, getState } = createLibrary();
  dispatch(find(BOOKS, 'shelf', shelf('new')));
  dispatch(find(BOOKS, 'shelf', shelf(-7)));
  await sent[0].answer({ data: [book(1)] });
  const { new: held } = library().shelves;
  await sent[1].answer('', 500);
  // Integer-like keys would come first in an object; `-7` is not one, so the order of insertion
  // holds.
  expect(Object.keys(library().shelves)).toEqual(['new', '-7']);
  // The failure under `-7` copies the map but has to keep the object under `new`.
  expect(library().shelves.new).toBe(held);
  expect(getCollection(held, getState())).toHaveLength(1);
  expect(isError(library().shelves['-7'])).toBe(true);
});

test('foreign actions, other tags and missing keys change nothing', async () => {
  const { dispatch, library } = createLibrary();
  await dispatch(loaded({ data: [book(1)] }, BOOKS, 'shelf', { params: shelf('new') }));
  const { shelves } = library();
  await dispatch({ type: 'click' });
  await dispatch(loaded({ data: [] }, 'other', 'shelf', { params: shelf('new') }));
  await dispatch(loaded({ data: [] }, BOOKS, '', { params: shelf('new') }));
  // byParam passes an empty text on; the reducer then treats it as no key.
  await dispatch(loaded({ data: [] }, BOOKS, 'shelf', { params: shelf('') }));
  await dispatch(loaded({ data: [] }, BOOKS, 'shelf'));
  await dispatch(clear(BOOKS, 'other'));
  expect(library().shelves).toBe(shelves);
});

test('invalidating, clearing and expiring reach every key', async () => {
  const { dispatch, library } = createLibrary();
  for (const name of ['new', 'old']) {
    await dispatch(loaded({ data: [book(1)] }, BOOKS, 'shelf', { params: shelf(name) }));
  }
  await dispatch(invalidate(BOOKS));
  expect(Object.values(library().shelves).map(isValid)).toEqual([false, false]);
  await dispatch(clear(BOOKS, 'shelf'));
  expect(library().shelves).toMatchObject({ new: { items: [] }, old: { items: [] } });
  expect(Object.values(library().shelves).map(isValid)).toEqual([true, true]);
  // The argument still reads the real clock through the spy, which is then fixed 900,000 ms, or 15
  // minutes, ahead.
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 900_000);
  await dispatch(checkExpiration());
  later.mockRestore();
  expect(Object.values(library().shelves).map(isExpired)).toEqual([true, true]);
});

test('a key function can name every entry', () => {
  const everyKey = keyed(collection(BOOKS), (action: ResourceAction) =>
    byParam('query', 'shelf')(action) === 'all' ? ALL_KEYS : byParam('query', 'shelf')(action),
  );
  const load = (name: string) => loaded({ data: [book(name)] }, BOOKS, '', { params: shelf(name) });
  const filled = everyKey(everyKey(undefined, load('a')), load('b'));
  // `all` refills the present entries `a` and `b`; it does not become a key itself.
  const replaced = everyKey(filled, load('all'));
  expect(replaced).toMatchObject({ a: { items: [{ id: 'all' }] }, b: { items: [{ id: 'all' }] } });
});
