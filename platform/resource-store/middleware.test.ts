/*
 * Tests the middleware chain with bare stores instead of the library's reducers, most of them
 * using one that only records the actions it sees. This separates three receivers: the network
 * gets the signed request, the caller the answer, and the reducers only what they may see. Faults
 * thrown in a reducer or a registration must be reported through console.error.
 */
import { applyMiddleware, createStore, type Middleware } from 'redux';
import {
  create,
  createResourceMiddleware,
  find,
  getRequest,
  isRequest,
  next,
  registerResource,
} from '.';
import { BOOKS, openLibrary } from './testing/library';

/**
 * `keep: false` below is what the credential test relies on: the created answer goes to the caller
 * and no action reaches a reducer.
 */
const TOKENS = 'library.tokens';
registerResource({
  schema: TOKENS,
  resourceType: 'JSON',
  request: { endpoint: 'https://library.example/tokens/' },
  create: { keep: false },
});

const SHELVES = 'library.shelves';
registerResource({
  schema: SHELVES,
  resourceType: 'JSON',
  request: { endpoint: 'https://library.example/shelves/' },
  // Throws when the label is not a text, which the last test uses to make a registration fail.
  accept: (shelf) => ({ label: (shelf as { label: string }).label.trim() }),
});

/**
 * Stands before the resource middleware and writes into the request's own headers object. The host
 * is compared first, so the header goes to the library's host only.
 */
const signing: Middleware = () => (pass) => (action) => {
  if (isRequest(action) && new URL(getRequest(action).endpoint).host === 'library.example') {
    getRequest(action).headers.Authorization = 'secret';
  }
  return pass(action);
};

function setUp() {
  const sent = openLibrary();
  const seen: unknown[] = [];
  const reducer = (_state: unknown, action: unknown) => seen.push(action);
  const store = createStore(reducer, applyMiddleware(signing, ...createResourceMiddleware()));
  // createStore has already sent its own initial action through the reducer; that record is
  // dropped.
  seen.length = 0;
  return { sent, seen, dispatch: store.dispatch as (action: unknown) => Promise<any> };
}

test('headers written on the way are sent, and no reducer sees them', async () => {
  const { sent, seen, dispatch } = setUp();
  dispatch(find(BOOKS));
  // An empty array has no further page, so this adds no request and no action.
  dispatch(next([]));
  await sent[0].answer({ data: [] });
  expect(sent).toHaveLength(1);
  expect(sent[0].options.headers).toEqual({
    Accept: 'application/vnd.api+json',
    Authorization: 'secret',
  });
  expect(seen).toMatchObject([{ type: 'resources/started' }, { type: 'resources/loaded' }]);
  expect(JSON.stringify(seen)).not.toContain('secret');
});

test('an answer that is a credential goes to the caller alone', async () => {
  const { sent, seen, dispatch } = setUp();
  const login = dispatch(create(TOKENS, { password: 'Kipferl' }));
  await sent[0].answer({ token: 'abc' });
  expect((await login).payload).toEqual({ token: 'abc' });
  expect(seen).toEqual([]);
});

test('a fault of a reducer is reported, although nobody waits for the load', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation();
  const fault = new Error('reducer');
  const store = createStore(
    (_state: unknown, { type }) => {
      if (type === 'resources/started') throw fault;
    },
    applyMiddleware(...createResourceMiddleware()),
  );
  store.dispatch(find(BOOKS) as never);
  // Lets one round of promise callbacks pass, by which time the fault must have been reported.
  await Promise.resolve();
  expect(report).toHaveBeenCalledWith(fault);
  report.mockRestore();
});

test('an answer that its own registration cannot take in ends the load as a failure', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation();
  const { sent, seen, dispatch } = setUp();
  const load = dispatch(find(SHELVES)).catch((failure) => failure.payload.status);
  await sent[0].answer([{ label: 7 }]);
  // The status stays 200, since the server did answer and the fault arose while its answer was
  // taken in.
  expect(await load).toBe(200);
  expect(seen).toMatchObject([{ type: 'resources/started' }, { type: 'resources/failed' }]);
  expect(report).toHaveBeenCalled();
  report.mockRestore();
});
