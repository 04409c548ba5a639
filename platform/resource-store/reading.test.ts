/*
 * Checks what screens read from the store: related records resolved in place, statuses carried
 * along, and above all object identity, since equal reads must give the same objects. Each test
 * loads documents into a fresh store through `loaded` and reads them back.
 */
import {
  find,
  getCollection,
  getOne,
  getRecord,
  getRecords,
  isBusy,
  isError,
  isValid,
  loaded,
  loadFailed,
} from '.';
import { AUTHORS, author, BOOKS, book, createLibrary, openLibrary } from './testing/library';

function setUp() {
  openLibrary();
  const store = createLibrary();
  const books = () => getCollection<any>(store.library().allBooks, store.getState());
  return { ...store, books };
}

/**
 * Emma names author 1, whose teacher is author 2. Faust names 2 and also 9, which is not included.
 */
const twoBooks = () => ({
  data: [book(2, 'Emma', ['1']), book(1, 'Faust', ['2', '9'])],
  included: [author('1', 'Jane', '2'), author('2', 'Johann')],
});

test('related records are read in place, through every level and slice', async () => {
  const { dispatch, books } = setUp();
  await dispatch(loaded(twoBooks(), BOOKS));
  // Author 9 isn't stored, so only its type and id stand in its place.
  expect(books()).toMatchObject([
    { id: 2, type: BOOKS, title: 'Emma', authors: [{ name: 'Jane', teacher: { name: 'Johann' } }] },
    {
      title: 'Faust',
      authors: [{ name: 'Johann' }, { type: AUTHORS, id: '9' }],
    },
  ]);
});

test('records that name each other end where they come back to themselves', async () => {
  const { dispatch, getState } = setUp();
  const teachers = { data: [author('1', 'Jane', '2'), author('2', 'Johann', '1')] };
  await dispatch(loaded(teachers, AUTHORS));
  const jane = getRecord<any>(AUTHORS, '1', getState());
  // Jane leads to Johann and back to Jane, where reading stops with a bare type and id.
  expect(jane.teacher).toMatchObject({ name: 'Johann', teacher: { type: AUTHORS, id: '1' } });
  expect(jane.teacher.teacher).not.toHaveProperty('name');
  expect(getRecord<any>(AUTHORS, '2', getState()).teacher.teacher).not.toHaveProperty('name');
  await dispatch(loaded({ data: [book(5)] }, BOOKS));
  expect(getRecord<any>(AUTHORS, '1', getState())).toBe(jane);
});

test('every read gives the same objects until something in them changes', async () => {
  const { dispatch, books } = setUp();
  await dispatch(loaded(twoBooks(), BOOKS));
  const [list, [emma, faust]] = [books(), books()];
  await dispatch({ type: 'click' });
  // Stores one more book under another tag. This list doesn't contain it, so even the array stays
  // the same.
  await dispatch(loaded({ data: [book(7)] }, BOOKS, 'other'));
  expect(books()).toBe(list);

  // The same document again makes a new list, but its unchanged records remain the same objects.
  await dispatch(loaded(twoBooks(), BOOKS));
  expect(books()).not.toBe(list);
  expect(books()[0]).toBe(emma);
  expect(books()[1]).toBe(faust);

  // Only what leads to author 1 is rebuilt: Emma changes, while her author's teacher and Faust,
  // with authors 2 and 9, keep their identity.
  await dispatch(loaded({ data: author('1', 'Jane Austen', '2') }, AUTHORS));
  expect(books()[0].authors[0].name).toBe('Jane Austen');
  expect(books()[0].authors[0].teacher).toBe(emma.authors[0].teacher);
  expect(books()[1]).toBe(faust);
});

test('one record carries the status of its reference', async () => {
  const { dispatch, getState, library } = setUp();
  const best = () => getOne<any>(library().bestBook, getState());
  expect(getOne(undefined, getState())).toBeUndefined();
  expect(best()).toBeUndefined();
  // Not awaited, so that the status can be seen while the request is still running.
  dispatch(find(BOOKS, 'best'));
  // The status sits under a symbol, so a record without any keys can still be busy.
  expect([Object.keys(best()), isBusy(best())]).toEqual([[], true]);
  await dispatch(loadFailed(BOOKS, 'best'));
  expect([Object.keys(best()), isError(best())]).toEqual([[], true]);
  // A reference takes the first record of a document, here book 1.
  await dispatch(loaded({ data: [book(1), book(2)] }, BOOKS, 'best'));
  const first = best();
  expect([first.title, isValid(first), isBusy(first)]).toEqual(['Book 1', true, false]);
  await dispatch({ type: 'click' });
  expect(best()).toBe(first);
});

test('a storage is read in the order of first storing, or by ids', async () => {
  const { dispatch, getState } = setUp();
  const ids = (chosen?: (string | number)[]) =>
    getRecords<{ id: number }>(BOOKS, getState(), chosen).map(({ id }) => id);
  await dispatch(loaded({ data: [book(9), book(4)] }, BOOKS, 'any'));
  await dispatch(loaded({ data: [book(4, 'new'), book(2)] }, BOOKS, 'any'));
  // Book 4 was stored again with a new title but keeps its first place, so 2 comes last.
  expect(ids()).toEqual([9, 4, 2]);
  // Text and number ids find the same record, and a name inherited from Object.prototype finds
  // none.
  expect(ids(['2', 'constructor', 9])).toEqual([2, 9]);
  // Each call passes a new array of ids, so the result must be remembered by their content.
  expect(getRecords(BOOKS, getState(), [2, 9])).toBe(getRecords(BOOKS, getState(), [2, 9]));
  expect(getRecord(BOOKS, 'constructor', getState())).toBeUndefined();
});

test('what is listed but no longer held is left out; of nothing there is one empty list', async () => {
  const { getState } = setUp();
  expect(getCollection({ items: [{ type: BOOKS, id: 1 }] }, getState())).toEqual([]);
  // Both calls must give the one shared empty array, not just equal ones.
  expect(getCollection(undefined, getState())).toBe(getCollection(null, {}));
});
