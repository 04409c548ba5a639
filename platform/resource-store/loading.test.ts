import { find, getCollection, isBusy, isInitialized, isValid, shouldRefresh } from '.';
import { BOOKS, book, createLibrary, openLibrary } from './testLibrary';

const titles = (list: { title: string }[]) => list.map(({ title }) => title);

test('a load shows busy at once, then its records in answer order', async () => {
  const sent = openLibrary();
  const store = createLibrary();
  const read = () => getCollection(store.library().allBooks, store.getState());
  const load = store.dispatch(find(BOOKS, '', { query: { sort: 'title', year: null } }));
  expect(isBusy(read())).toBe(true);
  expect(isInitialized(read())).toBe(false);
  expect(sent[0].url).toBe('https://library.example/books/?sort=title');
  sent[0].answer({ data: [book(7), book(3)] });
  const answer = await load;
  expect(answer.payload.data).toHaveLength(2);
  expect(answer.meta.response.status).toBe(200);
  expect(titles(read())).toEqual(['Book 7', 'Book 3']);
  expect([isValid(read()), isBusy(read()), shouldRefresh(read())]).toEqual([true, false, false]);
});
