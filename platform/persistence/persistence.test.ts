/*
 * Runs the whole way of a slice to the device and back: reducers change it, the saving writes it,
 * and a second start reads it into a new store. The modules under test keep the saved keys, the
 * stored slices and the current store in module variables, so a restart here is another
 * preloadState and createStore in the same memory. Most of the cases therefore flush before they
 * start again, as a change otherwise waits for its quiet time.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { combineReducers, createStore, type Reducer } from 'redux';
import {
  collection,
  getCollection,
  isExpired,
  isValid,
  keyed,
  loaded,
  loadFailed,
  storage,
  withResources,
} from '~/platform/resource-store';
import { enhancers, flushStore, preloadState, purgeStore, RESTORE, save } from '.';

interface Action {
  type: string;
  payload?: any;
  meta?: any;
}

/**
 * Holds the payload of the last action of one type, which stands for state that the app makes
 * itself and that carries no load status.
 */
const value =
  (type: string, initial: unknown): Reducer<any, Action> =>
  (state = initial, action) =>
    action.type === type ? action.payload : state;

const books = combineReducers({
  all: storage('library.books'),
  newest: collection('library.books', 'newest', { expirationTime: 900 }),
  oldest: collection('library.books', 'oldest'),
  byAuthor: keyed(
    collection('library.books', 'author'),
    (action: any) => action.meta?.params.author,
  ),
  filter: value('SET_FILTER', 'all'),
});

const account = combineReducers({
  nickname: value('SET_NICKNAME', ''),
  token: value('SET_TOKEN', ''),
});

/** Decides for itself: a new object on the restore keeps the stored slice out. */
const menu: Reducer<any, Action> = (state = { open: false }, action) => {
  // The copy differs in identity from the initial slice, and createRestoredState then skips the
  // merge for this extension.
  if (action.type === RESTORE) return { ...state };
  return action.type === 'OPEN_MENU' ? { open: true } : state;
};

save('books');
// Naming a key limits what is kept to it, so token never gets into the text. The calls without a
// key keep the whole slice.
save('account', 'nickname');
save('menu');

/** A start of the app on the same device. */
async function start(extensions: Record<string, Reducer<any, any>> = { books, account, menu }) {
  // Has to end first: the enhancer takes the slices that were read while createStore runs and
  // doesn't wait for them.
  await preloadState();
  return createStore(withResources(combineReducers(extensions)), enhancers[0]);
}

const BOOKS = {
  data: [{ type: 'library.books', id: '1', attributes: { title: 'Faust' } }],
};

const startLoading = (params: object) => ({
  type: 'resources/started',
  meta: { schema: 'library.books', tag: 'author', params, operation: 'find', source: 'jsonapi' },
});

const readText = (extension: string) => AsyncStorage.getItem(`store:${extension}`);

beforeEach(async () => {
  await AsyncStorage.clear();
});

test('a restart brings back what is saved, and nothing else', async () => {
  const store = await start();
  store.dispatch({ type: 'SET_NICKNAME', payload: 'Anni' });
  store.dispatch({ type: 'SET_TOKEN', payload: 'secret' });
  store.dispatch({ type: 'SET_FILTER', payload: 'new' });
  store.dispatch({ type: 'OPEN_MENU' });
  // Writes the changed slices now instead of after the quiet second; without it the next start
  // would find nothing.
  await flushStore();

  const state = (await start()).getState();
  expect(state.account).toEqual({ nickname: 'Anni', token: '' });
  expect(state.books.filter).toBe('new');
  // The text on the device does say open: true, but the reducer's answer to the restore wins.
  expect(state.menu).toEqual({ open: false });
  // Looks through every text on the device, since a restored state without the token wouldn't
  // prove that it was never written.
  expect(
    JSON.stringify(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys())),
  ).not.toContain('secret');
});

test('loaded data keeps its load status; what was loading or had failed starts anew', async () => {
  const store = await start();
  store.dispatch(loaded(BOOKS, 'library.books', 'newest'));
  store.dispatch(loaded(BOOKS, 'library.books', 'oldest'));
  store.dispatch(loadFailed('library.books', 'oldest'));
  store.dispatch(loaded(BOOKS, 'library.books', 'author', { params: { author: 'Goethe' } }));
  store.dispatch(loaded(BOOKS, 'library.books', 'author', { params: { author: 'Schiller' } }));
  // Schiller's entry was complete until this makes it busy again. The initial map has no entry to
  // put in its place, so the key is dropped, whereas oldest, which failed, falls back to its
  // initial list.
  store.dispatch(startLoading({ author: 'Schiller' }));
  await flushStore();

  const state = (await start()).getState();
  const newest = getCollection(state.books.newest, state);
  expect(newest).toMatchObject([{ id: '1', title: 'Faust' }]);
  expect(isValid(newest)).toBe(true);
  expect(isExpired(newest)).toBe(false);
  expect(getCollection(state.books.oldest, state)).toHaveLength(0);
  expect(Object.keys(state.books.byAuthor)).toEqual(['Goethe']);
});

test('a start that would load something else keeps only what the app has made itself', async () => {
  const store = await start();
  store.dispatch({ type: 'SET_FILTER', payload: 'new' });
  store.dispatch(loaded(BOOKS, 'library.books', 'newest'));
  store.dispatch(loaded(BOOKS, 'library.books', 'author', { params: { author: 'Goethe' } }));
  await flushStore();

  // The callback gets the slices as they were read and answers true here, so withoutLoaded strips
  // whatever has a load status or is a stored record. The filter is neither and stays.
  await preloadState(async (stored) => stored.books?.filter === 'new');
  const { getState } = createStore(withResources(combineReducers({ books })), enhancers[0]);
  expect(getState().books).toEqual({ ...books(undefined, { type: '' }), filter: 'new' });
});

test('a change is written a second after the last one, or when the app leaves the front', async () => {
  const store = await start();
  jest.useFakeTimers();
  store.dispatch({ type: 'SET_NICKNAME', payload: 'Anni' });
  jest.advanceTimersByTime(900);
  store.dispatch({ type: 'SET_NICKNAME', payload: 'Anna' });
  // 1800 ms have passed since the first change, but the second one restarted the wait at 900, so
  // the write is due at 1900.
  jest.advanceTimersByTime(900);
  expect(await readText('account')).toBeNull();
  jest.advanceTimersByTime(100);
  expect(await readText('account')).toContain('Anna');
  store.dispatch({ type: 'SET_NICKNAME', payload: 'Berta' });
  // Leaving the front flushes at once; the timer for Berta has not moved at all.
  globalThis.device?.appState('background');
  expect(await readText('account')).toContain('Berta');
  jest.useRealTimers();
});

test('after a purge nothing is written any more and the next start is empty', async () => {
  const store = await start();
  store.dispatch({ type: 'SET_NICKNAME', payload: 'Anni' });
  await flushStore();
  // This change is still waiting when the purge comes, which has to clear its timer as well as the
  // texts.
  store.dispatch({ type: 'SET_FILTER', payload: 'new' });
  await AsyncStorage.setItem('selected_locale', 'de');
  await purgeStore();
  store.dispatch({ type: 'SET_NICKNAME', payload: 'Berta' });
  await flushStore();
  // The locale survives because only keys that begin with store: are removed.
  expect(await AsyncStorage.getAllKeys()).toEqual(['selected_locale']);
  expect((await start()).getState().account.nickname).toBe('');
});

// Each text fails at another point of deserialize: the first in JSON.parse, the second at the
// comparison with format 1, the third when null is taken apart. readSlices catches them slice by
// slice.
test.each([
  ['damaged', '{"format":1,"slice":{"nickn'],
  ['of another format', '{"format":0,"slice":{"nickname":"Anni"}}'],
  ['no state at all', 'null'],
])(
  'a slice whose text is %s starts empty with a warning, the others come back',
  async (_case, text) => {
    const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
    (await start()).dispatch({ type: 'SET_FILTER', payload: 'new' });
    await flushStore();
    await AsyncStorage.setItem('store:account', text);
    const state = (await start()).getState();
    expect(state.account.nickname).toBe('');
    expect(state.books.filter).toBe('new');
    expect(warn).toHaveBeenCalledTimes(1);
    warn.mockRestore();
  },
);

test('a reducer that fails on the restore leaves the whole store empty', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation(() => {});
  (await start()).dispatch({ type: 'SET_FILTER', payload: 'new' });
  await flushStore();
  const broken: Reducer<any, Action> = (state = {}, action) => {
    // The combined reducer answers the restore in a single call, so one throw loses the answers of
    // all slices, and books falls back to its initial state although its text is intact.
    if (action.type === RESTORE) throw new Error('broken');
    return state;
  };
  expect((await start({ books, broken })).getState().books.filter).toBe('all');
  expect(error).toHaveBeenCalledTimes(1);
  error.mockRestore();
});

test('a slice that phones could not store is left out with a warning, and so is its old text', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  const store = await start();
  store.dispatch({ type: 'SET_NICKNAME', payload: 'Anni' });
  await flushStore();
  // One character above the limit of 1,000,000 even before the JSON around it is counted. The
  // earlier text with Anni has to go too, or the next start would bring back an outdated name.
  store.dispatch({ type: 'SET_NICKNAME', payload: 'a'.repeat(1_000_001) });
  await flushStore();
  expect(await readText('account')).toBeNull();
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});
