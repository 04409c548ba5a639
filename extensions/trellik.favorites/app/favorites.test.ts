/*
 * Runs the favourites through a real Redux store with the reducer, the storing middleware and the
 * start hook, and looks at what passes from one store to the next. Each `start` stands for a run
 * of the app: the store is new but the device storage is shared, so marks can come back only
 * through it. The tests wait between steps to let queued writes and reads finish.
 */
import { applyMiddleware, combineReducers, createStore } from 'redux';
import type { App } from '~/platform/app-builder';
import storage from '~/platform/device/storage';
import { ext } from './const';
import { appDidMount } from './lifecycle';
import { deleteFavorite, saveFavorite } from './state/actions';
import { forgetFavorites } from './state/forgetFavorites';
import { storeFavorites } from './state/middleware';
import { reducer } from './state/reducer';
import { getFavoriteCollection, isFavoritesSchema } from './state/selectors';

/**
 * One schema is named twice and one entry names none, so the start hook has to merge the lists and
 * bear a gap.
 */
const mockShortcuts = [
  { settings: { favoritesSchemas: ['acme.books'] } },
  { settings: {} },
  { settings: { favoritesSchemas: ['acme.books', 'acme.places'] } },
];
jest.mock('~/extensions/trellik.application/app/state/selectors', () => ({
  getAllShortcuts: () => mockShortcuts,
}));

/**
 * A timer fires after the microtasks already queued, among them the middleware's write.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

function start() {
  const store = createStore(combineReducers({ [ext()]: reducer }), applyMiddleware(storeFavorites));
  appDidMount({ getStore: () => store } as unknown as App);
  return store;
}

test('marks come back at the next start, for the schemas that the menu names', async () => {
  const first = start();
  first.dispatch(saveFavorite({ id: 'a', timestamp: 1 }, 'acme.books'));
  first.dispatch(saveFavorite({ id: 'b', timestamp: 2 }, 'acme.books'));
  // The id is known already, so this changes nothing and the timestamp stays 1.
  first.dispatch(saveFavorite({ id: 'a', timestamp: 3 }, 'acme.books'));
  // Its marks are written too, but no menu entry names the schema, so the next start does not read
  // them.
  first.dispatch(saveFavorite({ id: 'x', timestamp: 4 }, 'acme.old'));
  await settle();
  first.dispatch(deleteFavorite('b', 'acme.books'));
  await settle();

  const second = start();
  // Marked before the stored ones have been read.
  second.dispatch(saveFavorite({ id: 'c', timestamp: 5 }, 'acme.books'));
  await settle();
  const getIds = (schema: string) =>
    getFavoriteCollection(schema, second.getState())?.map(({ id }) => id);
  // The fresh mark was in the list before the stored one arrived, and later arrivals go to the
  // end.
  expect(getIds('acme.books')).toEqual(['c', 'a']);
  expect(getIds('acme.old')).toBeUndefined();
  expect(isFavoritesSchema(second.getState(), 'acme.old')).toBe(false);
  expect(JSON.parse((await storage.getItem('acme.books'))!)).toEqual([
    { id: 'c', timestamp: 5 },
    { id: 'a', timestamp: 1 },
  ]);
});

test('a damaged list does not stop the start', async () => {
  await storage.setItem('acme.places', '{');
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  const store = start();
  await settle();
  expect(warn).toHaveBeenCalled();
  expect(getFavoriteCollection('acme.places', store.getState())).toBeUndefined();
});

test('a logout leaves no marks for the next member', async () => {
  const store = start();
  store.dispatch(saveFavorite({ id: 'a', timestamp: 1 }, 'acme.books'));
  await settle();
  await forgetFavorites(store.getState());
  const next = start();
  await settle();
  expect(getFavoriteCollection('acme.books', next.getState())).toBeUndefined();
});
