/*
 * Drives a small subclass of CmsListScreen with hand-made lists and checks what it draws and what
 * it asks for. The find mock never answers; a test plays the store by handing in new lists through
 * update, with a load status and, where it matters, the question they answer. Time is faked, since
 * the search pause and the expiry of content depend on it. The last table opens two screens at
 * once to show what a covered list puts off.
 */
import { act, render } from '@testing-library/react-native';
import { copyStatus, type LoadStatus } from '~/platform/resource-store';
import { CmsListScreen, type CmsListScreenProps } from './CmsListScreen';

// Plain strings stand in as components, so the tests can find them by type and read their props
// without drawing real lists.
jest.mock('~/platform/kit', () => ({
  ...jest.requireActual('~/platform/kit'),
  EmptyStateView: 'EmptyStateView',
  ListView: 'ListView',
}));
jest.mock('../components/CmsHeader', () => ({ CmsHeader: 'CmsHeader' }));
jest.mock('../components/SkeletonLoading', () => ({ SkeletonLoading: 'SkeletonLoading' }));

class NewsList extends CmsListScreen {
  constructor(props: CmsListScreenProps) {
    super(props);
    // Spreads the base state first, so that only the schema changes. It is set before mounting and
    // is thus known to the first load.
    this.state = { ...this.state, schema: 'acme.news' };
  }
}

const NEVER: LoadStatus = { validation: 'none', busy: false, error: false };
const BUSY: LoadStatus = { ...NEVER, busy: true };
const VALID: LoadStatus = { ...NEVER, validation: 'valid' };
const FAILED: LoadStatus = { validation: 'invalid', busy: false, error: true };

/**
 * Copies the items first, so that the status is not put on the array handed in.
 */
const listOf = (status: LoadStatus, items: object[] = []): any[] => copyStatus(status, [...items]);
const categories = listOf(VALID, [
  { id: '1', name: 'Brot' },
  { id: '2', name: 'Kaffee' },
]);
const rows = listOf(VALID, [{ id: 'a' }]);

const find = jest.fn();
const setScreenState = jest.fn();
/**
 * Keeps one listener for each event name; a later registration replaces the earlier one.
 */
const listeners: Record<string, () => void> = {};
const addListener = (event: string, listener: () => void) => {
  listeners[event] = listener;
  return () => undefined;
};
/**
 * Flattens each request for comparison. The search text is itself a key named query inside the
 * request's query, which is why tests below read query from these objects.
 */
const getQueries = () => find.mock.calls.map(([schema, , { query }]) => ({ schema, ...query }));

function open(given: Partial<CmsListScreenProps>) {
  const props = {
    find,
    setScreenState,
    next: jest.fn(),
    clear: jest.fn(),
    navigation: { setOptions: jest.fn(), addListener } as never,
    route: { key: 'k', name: 'News', params: { screenId: 's1' } },
    parentCategoryId: '9',
    categories,
    selectedCategory: categories[0],
    data: rows,
    isSearchSettingEnabled: true,
    style: {},
    ...given,
  };
  const view = render(<NewsList {...props} />);
  const get = (type: string) => view.UNSAFE_root.findAll((node) => node.type === type)[0]?.props;
  return {
    get,
    close: view.unmount,
    // Starts from the props given to open, not from the last update, so a change that should last
    // must be passed again.
    update: (change: Partial<CmsListScreenProps>) =>
      view.rerender(<NewsList {...props} {...change} />),
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  find.mockClear();
  setScreenState.mockClear();
});
afterEach(() => jest.useRealTimers());

// Each row names a case, the props that differ, the component expected in the list's place and
// some of its props.
test.each<[string, Partial<CmsListScreenProps>, string, object]>([
  ['on its way', { data: listOf(BUSY) }, 'SkeletonLoading', {}],
  ['there', {}, 'ListView', { data: rows, loading: false }],
  ['there while it reloads', { data: listOf({ ...VALID, busy: true }, rows) }, 'ListView', {}],
  ['empty', { data: listOf(VALID) }, 'EmptyStateView', { icon: 'refresh' }],
  ['not there after a failure', { data: listOf(FAILED) }, 'EmptyStateView', { icon: 'refresh' }],
  ['without categories', { categories: listOf(VALID) }, 'EmptyStateView', { icon: 'refresh' }],
  ['not configured', { parentCategoryId: undefined }, 'EmptyStateView', { icon: 'error' }],
])('content that is %s', (_case, props, type, expected) => {
  expect(open(props).get(type)).toMatchObject(expected);
});

test('loads the categories, then the first one, and another when that is gone', () => {
  const screen = open({
    categories: listOf(NEVER),
    selectedCategory: {},
    data: listOf(NEVER),
  });
  expect(getQueries()).toEqual([
    { schema: 'trellik.core.categories', 'filter[parent]': '9', 'page[limit]': 1000 },
  ]);
  screen.update({ categories });
  expect(getQueries()[1]).toMatchObject({ schema: 'acme.news', 'filter[categories]': '1' });
  expect(setScreenState).toHaveBeenLastCalledWith('s1', { selectedCategoryId: '1' });

  // The selected category '1' is no longer in the list, so the records of '2' are asked for in its
  // place.
  screen.update({ categories: listOf(VALID, [categories[1]]), selectedCategory: categories[0] });
  expect(getQueries()[2]).toMatchObject({ 'filter[categories]': '2' });
});

test('content whose time has passed behind another screen loads on the return, not before', () => {
  // The expiry counts in seconds: 61,000 ms go past the 60 given here while the screen is blurred.
  open({ data: listOf({ ...VALID, modified: Date.now(), expirationTime: 60 }, rows) });
  listeners.focus();
  listeners.blur();
  jest.advanceTimersByTime(61_000);
  expect(find).not.toHaveBeenCalled();
  listeners.focus();
  expect(getQueries()).toMatchObject([{ 'filter[categories]': '1' }]);
});

// Each change starts the pause of 500 ms anew. 'a' comes at 0 ms and 'ab' at 400 ms, so nothing
// has gone out at 899 ms and 'ab' alone goes out at 900 ms. Clearing needs no pause.
test('typing searches once, after a pause; clearing searches at once', () => {
  const { get } = open({});
  act(() => get('CmsHeader').onSearchTextChange('a'));
  act(() => jest.advanceTimersByTime(400));
  act(() => get('CmsHeader').onSearchTextChange('ab'));
  act(() => jest.advanceTimersByTime(499));
  expect(find).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1));
  act(() => get('CmsHeader').onClearSearchText());
  expect(getQueries().map(({ query }) => query)).toEqual(['ab', '']);
});

/**
 * Builds a list that says which question it answers, so that a test can tell this screen's records
 * from those loaded for another search or order.
 */
const askedFor = (query: object, status = VALID) =>
  listOf({ ...status, source: { schema: 'acme.news', tag: '', params: { query } } } as never, rows);

test.each([
  ['an earlier visit has searched for', { query: 'ab' }],
  ['another menu entry has put in order', { query: '', sort: 'name' }],
])('what %s does not stand for the whole list', (_case, query) => {
  const screen = open({ data: askedFor(query) });
  expect(getQueries()).toMatchObject([{ 'filter[categories]': '1', query: '' }]);
  // While the right answer is on its way the skeleton stands there, not the rows of the other
  // question. Once the source matches, the rows show and nothing more is asked.
  screen.update({ data: askedFor(query, { ...VALID, busy: true }) });
  expect(screen.get('SkeletonLoading')).toBeDefined();
  screen.update({ data: askedFor({ query: '' }) });
  expect(screen.get('ListView').data).toHaveLength(1);
  expect(find).toHaveBeenCalledTimes(1);
});

test('the list stays until its search is answered, and the results until they are cleared', () => {
  const screen = open({ data: askedFor({ query: '' }) });
  act(() => screen.get('CmsHeader').onSearchTextChange('ab'));
  act(() => jest.advanceTimersByTime(500));
  // Reloading its own list for a search keeps the rows in view, unlike rows that answered a
  // foreign question.
  screen.update({ data: askedFor({ query: '' }, { ...VALID, busy: true }) });
  expect(screen.get('ListView')).toBeDefined();
  screen.update({ data: askedFor({ query: 'ab' }) });
  act(() => screen.get('CmsHeader').onClearSearchText());
  expect(screen.get('ListView')).toBeDefined();
  expect(getQueries().map(({ query }) => query)).toEqual(['ab', '']);
});

test('a search says whether it found nothing or failed', () => {
  // The categories carry an error but still hold their entries, so they must not turn an empty
  // search into a failure. They are repeated in the update below because it starts from the first
  // props.
  const props = { categories: listOf({ ...VALID, error: true }, [...categories]) };
  const screen = open({ ...props, data: listOf(VALID) });
  act(() => screen.get('CmsHeader').onSearchTextChange('ab'));
  expect(screen.get('EmptyStateView').icon).toBe('search');
  screen.update({ ...props, data: listOf(FAILED) });
  expect(screen.get('EmptyStateView').icon).toBe('refresh');
});

test('a failed list is asked for again by the member only', () => {
  const screen = open({ data: listOf(FAILED) });
  // A new failed list is no reason to load again; otherwise a lasting failure would cause request
  // after request.
  screen.update({ data: listOf(FAILED) });
  expect(find).not.toHaveBeenCalled();
  screen.get('EmptyStateView').onRetry();
  expect(find).toHaveBeenCalledTimes(1);
});

const position = { coords: { latitude: 48.2, longitude: 16.4 } } as never;
const foreign = { query: '', sort: '-name' };

// Each row holds the lower screen's props when the upper one opens, the change that reaches it
// while covered, and the query it should send afterwards. An empty object accepts whatever single
// query comes; undefined expects none.
test.each<[string, Partial<CmsListScreenProps>, Partial<CmsListScreenProps>, object?]>([
  ['the other has put in order', {}, { data: askedFor(foreign) }, { query: '' }],
  [
    'the other has failed to load',
    {},
    { data: askedFor({ query: '' }, { ...VALID, error: true }) },
    {},
  ],
  [
    'the other has failed to search',
    {},
    { data: askedFor({ query: 'x' }, { ...VALID, error: true }) },
    {},
  ],
  [
    'nobody has loaded yet',
    { categories: listOf(BUSY), data: listOf(NEVER) },
    { categories, data: listOf(NEVER) },
    {},
  ],
  [
    'was in order before the place was known',
    { sortField: 'location', data: askedFor({ query: '', sort: 'name' }) },
    {
      sortField: 'location',
      data: askedFor({ query: '', sort: 'name' }),
      currentLocation: position,
    },
    { sort: '-location' },
  ],
  ['the other has left alone', {}, { data: askedFor({ query: '' }) }, undefined],
])('under another list, what %s waits until that closes', (_case, before, meanwhile, query) => {
  const lower = open({ data: askedFor({ query: '' }), ...before });
  const upper = open({ sortField: 'name', data: askedFor(foreign) });
  upper.get('ListView').onRefresh();
  // Both screens share find, so what they have asked for up to here is dropped before the lower
  // one changes.
  find.mockClear();
  lower.update(meanwhile);
  act(() => jest.advanceTimersByTime(5000));
  expect(find).not.toHaveBeenCalled();
  // A failure that belongs to the upper list must not replace the covered rows with an error view.
  expect(lower.get('EmptyStateView')).toBeUndefined();

  upper.close();
  act(() => jest.advanceTimersByTime(1));
  expect(getQueries()).toMatchObject(query ? [query] : []);
});
