/*
 * Covers how the store is put together and how actions travel through it: slices from the
 * extensions' exports, middleware around a request, a slice that starts fresh, and actions held
 * back. `reducer` and `note` both write to the shared `seen` list, so its order shows who met an
 * action first.
 */
import type { Middleware, Reducer } from 'redux';
import { type App, before, priorities, type Registry, setPriority } from '~/platform/app-builder';
import { RESTORE } from '~/platform/persistence';
import { find, registerResource } from '~/platform/resource-store';
import { ALLOW_ACTIONS, BLOCK_ACTIONS, blockActionsMiddleware } from './blockActionsMiddleware';
import { preventStateRehydration } from './preventStateRehydration';
import { createStore } from './store';

/**
 * Reducers also run while a store is created, so a test that reads this list has to empty it
 * first.
 */
const seen: string[] = [];
const reducer: Reducer = (state = { value: 1 }, action) => {
  seen.push(`reducer ${action.type}`);
  return state;
};

/**
 * `createStore` asks the app for nothing but its extensions.
 */
const createApp = (extensions: Record<string, object>) =>
  ({ getExtensions: () => extensions as Registry }) as App;

const note = (name: string): Middleware => {
  return () => (next) => (action: any) => {
    seen.push(`${name} ${action.type}`);
    return next(action);
  };
};

test('only reducers that are functions get a slice, and one is needed', () => {
  const store = createStore(
    createApp({ 'acme.shop': { reducer }, 'acme.theme': { reducer: {} }, 'acme.fonts': {} }),
  );
  expect(Object.keys(store.getState())).toEqual(['acme.shop']);
  expect(() => createStore(createApp({ 'acme.theme': { reducer: {} } }))).toThrow(
    'At least one reducer',
  );
});

test('a request passes the middleware of every level before it is sent', async () => {
  const send = jest.fn(async () => new Response('{"data":[]}'));
  globalThis.fetch = send as unknown as typeof fetch;
  registerResource({ schema: 'acme.items', request: { endpoint: 'https://acme.example/' } });
  const store = createStore(
    createApp({
      'acme.shop': { reducer, middleware: [note('shop')] },
      'acme.login': { middleware: [setPriority(note('login'), before(priorities.NETWORKING))] },
    }),
  );
  seen.length = 0;
  // The `dispatch` given to a thunk starts at the front of the chain, so the request meets all
  // middleware. The thunk itself leaves no note, since the thunk middleware takes it before
  // 'login'.
  await store.dispatch(((dispatch: any) => dispatch(find('acme.items'))) as never);
  // 'login' stands before networking and sees the request itself. 'shop' has no priority of its
  // own and sees the actions that report the request's progress, which in turn do not pass
  // 'login'.
  expect(seen).toEqual([
    'login resources/request',
    'shop resources/started',
    'reducer resources/started',
    'shop resources/loaded',
    'reducer resources/loaded',
  ]);
  expect(send).toHaveBeenCalledTimes(1);
});

test('a slice that starts fresh answers the restore with a new object', () => {
  const fresh = preventStateRehydration(reducer);
  const state = { value: 2 };
  expect(fresh(state, { type: 'ANY' })).toBe(state);
  expect(fresh(state, { type: RESTORE })).toEqual(state);
  expect(fresh(state, { type: RESTORE })).not.toBe(state);
  expect(() => fresh('text' as never, { type: RESTORE })).toThrow(
    'Preventing rehyidration of invalid state. State must be object, got string',
  );
});

test('held actions reach the reducers in order, ahead of the one that allows them; requests pass', () => {
  const passed: string[] = [];
  // The innermost function stands for the rest of the chain: what it records is what would reach
  // the reducers.
  const send = blockActionsMiddleware()({} as never)((action: any) => passed.push(action.type));
  const types = (...names: string[]) => names.map((type) => ({ type }));
  const actions = [...types('A', BLOCK_ACTIONS, 'B', 'C'), find('acme.items')];
  for (const action of [...actions, ...types(ALLOW_ACTIONS, 'D')]) send(action);
  // B and C wait until `ALLOW_ACTIONS` and come out just ahead of it, so the request overtakes
  // them. `BLOCK_ACTIONS` is missing because the middleware swallows it.
  expect(passed).toEqual(['A', 'resources/request', 'B', 'C', ALLOW_ACTIONS, 'D']);
});
