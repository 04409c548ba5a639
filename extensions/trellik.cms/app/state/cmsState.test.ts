/*
 * Runs the real reducer with the real actions to pin down three lifetimes: screen choices last
 * until cleared, the decision about the position comes back from storage, and loaded content
 * becomes due on request.
 */
import { RESTORE } from '~/platform/persistence';
import { ext } from '../const';
import { clearScreenState, invalidateLoadedCollections, setScreenState } from './actions';
import { reducer } from './reducer';
import { getScreenState } from './selectors';

/**
 * An undefined state makes each slice begin with its default.
 */
const start = () => reducer(undefined, { type: 'START' });
const read = (state: ReturnType<typeof start>) => getScreenState({ [ext()]: state }, 's1');

test('a screen keeps its last choices whole, until they are cleared or the app ends', () => {
  let state = reducer(
    start(),
    setScreenState('s1', { selectedCategoryId: '5', sortField: 'name' }),
  );
  // Leaves out sortField on purpose: merging with the earlier choices would keep "name" and fail
  // below.
  state = reducer(state, setScreenState('s1', { selectedCategoryId: '7' }));
  expect(read(state)).toEqual({ selectedCategoryId: '7' });
  expect(read(reducer(state, clearScreenState('s1')))).toEqual({});
  // Without the reducer's test, the choices would be kept under the key "undefined".
  expect(() => reducer(state, setScreenState(undefined, {}))).toThrow('invalid screenId');
});

test('the decision about the position survives a restart, a missing one is open again', () => {
  const permissionStatus = { permission: 'denied', secondPrompt: true };
  const restore = (slice?: object) => ({ type: RESTORE, payload: { [ext()]: slice } });
  expect(reducer(start(), restore({ permissionStatus })).permissionStatus).toEqual(
    permissionStatus,
  );
  // Restoring replaces the slice, so even the initial `secondPrompt: false` is gone.
  expect(reducer(start(), restore()).permissionStatus).toEqual({});
});

test('a new language makes each loaded schema due once', async () => {
  const category = (id: string, schema?: string) => ({
    id,
    relationships: { schema: { data: schema ? { id: schema } : null } },
  });
  // Categories 1 and 3 share a schema and 4 has none, so four categories lead to two dispatches.
  const categories = {
    1: category('1', 'acme.books'),
    2: category('2', 'acme.news'),
    3: category('3', 'acme.books'),
    4: category('4'),
  };
  const dispatch = jest.fn();
  await invalidateLoadedCollections()(dispatch, () => ({ [ext()]: { categories } }));
  expect(dispatch.mock.calls.map(([{ meta }]) => meta.schema)).toEqual(['acme.books', 'acme.news']);
});
