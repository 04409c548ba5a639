/*
 * Gives tests a Redux store with two slices of resources, and a `fetch` that they answer by hand.
 * Requests that the store's middleware sends land in the array from `openLibrary`; a test picks
 * one, answers or loses it, and awaits that call before it looks at the state. The builders at the
 * end make records for such answers.
 */
import { type Action, applyMiddleware, combineReducers, createStore, type Middleware } from 'redux';
import {
  byParam,
  collection,
  createResourceMiddleware,
  keyed,
  reference,
  registerResource,
  resource,
  storage,
  withResources,
} from '..';

const API = 'https://library.example';

export const BOOKS = 'library.books';
export const AUTHORS = 'people.authors';
export const NEWS = 'library.news';

registerResource({
  schema: BOOKS,
  request: { endpoint: `${API}/books/{?query*}`, headers: { Accept: 'application/vnd.api+json' } },
  update: { endpoint: `${API}/books/{bookId}/` },
});
registerResource({ schema: NEWS, resourceType: 'JSON', request: { endpoint: `${API}/news/` } });

/** Requests in the order of their sending; each is answered by hand. */
interface Sent {
  url: string;
  options: RequestInit;
  answer(body: unknown, status?: number): Promise<void>;
  lose(): Promise<void>;
}

/**
 * The timer fires after the promise callbacks already waiting, so whoever awaits it sees the state
 * after the answer was handled.
 */
const settled = () => new Promise<void>((resolve) => setTimeout(resolve));

/** Stands in for the network. */
export function openLibrary() {
  const sent: Sent[] = [];
  globalThis.fetch = ((url: string, options: RequestInit) =>
    new Promise<Response>((resolve, reject) => {
      // A promise runs its executor at once, so the request is in the array as soon as `fetch` has
      // been called.
      sent.push({
        url,
        options,
        answer(body, status = 200) {
          const text = typeof body === 'string' ? body : JSON.stringify(body);
          // Without a body, `JSON.stringify` yields undefined and the response gets null, which a
          // status such as 204 demands. A string goes out as it is, so a test can also send broken
          // JSON.
          resolve(new Response(text ?? null, { status }));
          return settled();
        },
        lose() {
          reject(new TypeError('no route'));
          return settled();
        },
      });
    })) as typeof fetch;
  return sent;
}

/** Two slices, as two extensions would bring them: books name authors that the other one stores. */
export function createLibrary(...middleware: Middleware[]) {
  const reducer = withResources(
    combineReducers({
      library: combineReducers({
        books: storage(BOOKS),
        allBooks: collection(BOOKS, '', { expirationTime: 900 }),
        bestBook: reference(BOOKS, 'best'),
        shelves: keyed(
          collection(BOOKS, 'shelf', { expirationTime: 900 }),
          byParam('query', 'shelf'),
        ),
        news: resource(NEWS),
        // An action that changes the state but none of the storages.
        clicks: (count: number = 0, { type }: Action) => (type === 'click' ? count + 1 : count),
      }),
      people: combineReducers({ authors: storage(AUTHORS) }),
    }),
  );
  // Middleware of the test comes first and sees an action before the resource middleware does.
  const store = createStore(reducer, applyMiddleware(...middleware, ...createResourceMiddleware()));
  const dispatch = store.dispatch as (action: unknown) => Promise<any>;
  return { ...store, dispatch, library: () => store.getState().library };
}

export const book = (id: string | number, title = `Book ${id}`, authors: string[] = []) => ({
  type: BOOKS,
  id,
  attributes: { title },
  relationships: { authors: { data: authors.map((author) => ({ type: AUTHORS, id: author })) } },
});

export const author = (id: string, name: string, teacher?: string) => ({
  type: AUTHORS,
  id,
  attributes: { name },
  relationships: { teacher: { data: teacher ? { type: AUTHORS, id: teacher } : null } },
});
