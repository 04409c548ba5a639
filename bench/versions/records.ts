import { combineReducers } from 'redux';
import { collection, loaded, storage, withResources } from '~/platform/resource-store';

export const BOOKS = 'library.books';
export const COUNT = 10_000;

/** What comes from a server: a text. */
export const answer = JSON.stringify({
  data: Array.from({ length: COUNT }, (_, i) => ({
    type: BOOKS,
    id: String(i + 1),
    attributes: {
      title: `Book ${i}`,
      description: 'A novel about a small town and the people who leave it.',
      price: i / 7,
      available: i % 3 === 0,
      tags: ['novel', `shelf ${i % 50}`],
      shop: { id: i % 20, name: `Shop ${i % 20}` },
    },
  })),
});

export const parse = () => JSON.parse(answer);

const reducer = withResources(
  combineReducers({ books: storage(BOOKS), allBooks: collection(BOOKS) }),
);
export const emptyStore = reducer(undefined, { type: 'start' });
export const load = (state: any) => reducer(state, loaded(parse(), BOOKS));

export function takeRecords() {
  if (load(emptyStore).allBooks.items.length !== COUNT) throw new Error('Records are missing.');
}

// For the page that compares versions: each of them bundles this file with its own store.
Object.assign(globalThis, { takeRecords });
document.body.dataset.offers = 'records';
