/*
 * Runs whole loads through a store and a replaced network: a test dispatches an action, settles a
 * recorded request through `sent`, and reads the state with the module's own readers. Requests are
 * settled by index, so the order of the dispatches decides which one `sent[1]` is, and late or
 * reversed answers can be played at will. The tests go from single loads over competing requests
 * and further pages to writing, documents from elsewhere and expiry.
 */
import {
  checkExpiration,
  clear,
  create,
  expire,
  find,
  getCollection,
  getOne,
  getRecord,
  getStatus,
  invalidate,
  isBusy,
  isError,
  isInitialized,
  isValid,
  loaded,
  loadFailed,
  next,
  remove,
  shouldRefresh,
  update,
} from '.';
import { BOOKS, book, createLibrary, NEWS, openLibrary } from './testing/library';

/**
 * `read` and `titles` are functions because each call has to take the current state; a list kept
 * in a variable shows the moment it was read.
 */
function setUp() {
  const sent = openLibrary();
  const store = createLibrary();
  const read = () => getCollection<{ title: string }>(store.library().allBooks, store.getState());
  const titles = () => read().map(({ title }) => title);
  return { ...store, sent, read, titles };
}

/** Lets a rejection be compared like a result. */
const caught = (promise: Promise<any>): Promise<any> => promise.catch((reason) => reason);

test('a load shows busy at once, then its records in answer order', async () => {
  const { dispatch, sent, read, titles } = setUp();
  const load = dispatch(find(BOOKS, '', { query: { sort: 'title' } }));
  // Read without awaiting anything: the start of the load has to be in the state when dispatch
  // returns.
  expect([isBusy(read()), isInitialized(read())]).toEqual([true, false]);
  expect(sent[0].url).toBe('https://library.example/books/?sort=title');
  sent[0].answer({ data: [book(7), book(3)] });
  expect(await load).toMatchObject({
    payload: { data: [{ id: 7 }, { id: 3 }] },
    meta: { response: { status: 200 } },
  });
  expect(titles()).toEqual(['Book 7', 'Book 3']);
  expect([isValid(read()), isBusy(read()), shouldRefresh(read())]).toEqual([true, false, false]);
});

// Status 200 alone does not make a load succeed: for books, a body without `data` fails as well.
// `response` keeps what could be read: undefined for text that is not JSON, `{}` for an empty
// body.
test.each([
  ['a refusal', 404, '{"code":"X"}', { status: 404, response: { code: 'X' } }],
  ['a fault without body', 500, '', { status: 500, response: {} }],
  ['a web page', 200, '<html>', { status: 200, response: undefined }],
  ['a text', 200, '"Wartung"', { status: 200, response: 'Wartung' }],
  ['a number', 200, '0', { status: 200, response: 0 }],
  ['a document without data', 200, '{"errors":[]}', { status: 200, response: { errors: [] } }],
  ['an empty answer', 204, undefined, { status: 204, response: {} }],
])('%s fails the load and keeps what was there', async (_name, status, body, payload) => {
  const { dispatch, sent, read, titles } = setUp();
  const first = caught(dispatch(find(BOOKS)));
  await sent[0].answer(body, status);
  // A failed load rejects with the failure action itself, so its payload can be compared directly.
  const failure = await first;
  expect(failure.payload).toEqual(payload);
  expect(failure).not.toHaveProperty('message');
  // After a failed first load the list counts as initialized but not valid.
  expect([isInitialized(read()), isValid(read()), isError(read())]).toEqual([true, false, true]);

  await dispatch(loaded({ data: [book(1)] }, BOOKS));
  dispatch(find(BOOKS));
  await sent[1].answer(body, status);
  expect(titles()).toEqual(['Book 1']);
  // The same failure after a good load only adds the error: the list stays valid and keeps Book 1.
  expect([isValid(read()), isError(read()), isBusy(read())]).toEqual([true, true, false]);
});

test('without an answer the failure has no status, and a message for the member', async () => {
  const { dispatch, sent, read } = setUp();
  const load = caught(dispatch(find(BOOKS)));
  await sent[0].lose();
  // Here a message is expected, unlike in the table above, where the server did answer and the
  // payload carries the status.
  expect(await load).toMatchObject({ payload: {}, message: 'Network request failed' });
  expect(isError(read())).toBe(true);
});

test('an unknown resource and a dangerous path are refused before anything is sent', async () => {
  const { dispatch, sent } = setUp();
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  // The first schema has no registration, and `..` makes expandEndpoint throw. Both must come back
  // as failure actions through the promise, with an empty payload because no answer exists.
  const failures = [
    await caught(dispatch(find('unknown'))),
    await caught(dispatch(update(BOOKS, { id: 1 }, { bookId: '..' }))),
  ];
  expect(failures).toMatchObject([{ type: 'resources/failed' }, { type: 'resources/failed' }]);
  expect(failures.map(({ payload }) => payload)).toEqual([{}, {}]);
  expect(sent).toHaveLength(0);
  warn.mockRestore();
});

describe('late answers', () => {
  // Answers arrive in reverse. Request 1 settles the list, so the later answer to request 0 must
  // be dropped; otherwise the search for `em` would show the result for `e`.
  test('the newer request wins, whatever arrives last', async () => {
    const { dispatch, sent, read, titles } = setUp();
    dispatch(find(BOOKS, '', { query: { text: 'e' } }));
    dispatch(find(BOOKS, '', { query: { text: 'em' } }));
    await sent[1].answer({ data: [book(2)] });
    expect(isBusy(read())).toBe(false);
    await sent[0].answer({ data: [book(1)] });
    expect(titles()).toEqual(['Book 2']);
  });

  // In the normal order the first answer is shown meanwhile, but the list stays busy because the
  // second request is still open.
  test('an older answer may show until the newer one is there', async () => {
    const { dispatch, sent, read, titles } = setUp();
    dispatch(find(BOOKS));
    dispatch(find(BOOKS));
    await sent[0].answer({ data: [book(1)] });
    expect([titles(), isBusy(read())]).toEqual([['Book 1'], true]);
    await sent[1].answer({ data: [book(2)] });
    expect([titles(), isBusy(read())]).toEqual([['Book 2'], false]);
  });

  // The first loss neither ends busy nor sets the error, since the second request may still
  // succeed.
  test('only the failure of the newest request counts', async () => {
    const { dispatch, sent, read } = setUp();
    dispatch(find(BOOKS));
    dispatch(find(BOOKS));
    await sent[0].lose();
    expect([isBusy(read()), isError(read())]).toEqual([true, false]);
    await sent[1].lose();
    expect([isBusy(read()), isError(read())]).toEqual([false, true]);
  });

  // Clearing ends busy at once and leaves an empty, valid list; the answer still under way must
  // not fill it again.
  test('a list that was cleared stays empty', async () => {
    const { dispatch, sent, read } = setUp();
    dispatch(find(BOOKS));
    dispatch(clear(BOOKS));
    await sent[0].answer({ data: [book(1)] });
    expect(read()).toHaveLength(0);
    expect([isValid(read()), isBusy(read())]).toEqual([true, false]);
  });
});

describe('further pages', () => {
  // Without `link` the page is the last one: `next` is undefined, and getNextLink finds nothing to
  // follow.
  const page = (ids: number[], link?: string) => ({
    data: ids.map((id) => book(id)),
    links: { next: link },
  });

  async function loadFirstPage() {
    const library = setUp();
    library.dispatch(find(BOOKS, '', { query: { sort: 'title' } }));
    await library.sent[0].answer(page([1, 2], '?page=2'));
    return library;
  }

  test('continue the list to its end and leave out what it holds', async () => {
    const { dispatch, sent, read, titles, getState } = await loadFirstPage();
    // Asked for twice before the answer, the page is requested once, and both callers get the same
    // payload object.
    const pages = [dispatch(next(read())), dispatch(next(read()))];
    // The relative link `?page=2` is resolved against the list's address and replaces its whole
    // query, so `sort=title` is gone.
    expect(sent.map(({ url }) => url).slice(1)).toEqual(['https://library.example/books/?page=2']);
    expect(isBusy(read())).toBe(true);
    await sent[1].answer(page([2, 3]));
    expect((await pages[0]).payload).toBe((await pages[1]).payload);
    // The second page brings ids 2 and 3; Book 2 is already in the list, so only Book 3 is added.
    expect(titles()).toEqual(['Book 1', 'Book 2', 'Book 3']);

    const before = getState();
    // The last page had no link, and the plain array below has none either: both calls resolve to
    // undefined, send nothing and leave the state object as it is.
    expect(await dispatch(next(read()))).toBeUndefined();
    expect(await dispatch(next([{ id: 1 }]))).toBeUndefined();
    expect(getState()).toBe(before);
    expect(sent).toHaveLength(2);
  });

  // A link to the list's own host is raised from http to https, while one to another host keeps
  // the scheme it was written with.
  test.each([
    ['http://library.example/books/?page=2', 'https://library.example/books/?page=2'],
    ['http://archive.example/books/?page=2', 'http://archive.example/books/?page=2'],
  ])('at %s are asked for at %s', async (link, address) => {
    const { dispatch, sent, read } = setUp();
    dispatch(find(BOOKS));
    await sent[0].answer(page([1], link));
    dispatch(next(read()));
    expect(sent[1].url).toBe(address);
  });

  test('take the place of the list when asked to', async () => {
    const { dispatch, sent, read, titles } = await loadFirstPage();
    // `false` makes the page replace the list instead of extending it. The headers given here take
    // the place of the default ones, as the exact comparison shows.
    dispatch(next(read(), false, { request: { headers: { Accept: 'own' } } }));
    expect(sent[1].options.headers).toEqual({ Accept: 'own' });
    await sent[1].answer(page([3]));
    expect(titles()).toEqual(['Book 3']);
  });

  // The new search sends a request of its own that stays unanswered, hence still busy with the old
  // titles. Clearing sends none, so the list is empty and idle.
  test.each([
    ['a new search', find(BOOKS), true],
    ['clearing', clear(BOOKS), false],
  ])('are dropped after %s', async (_name, action, stillBusy) => {
    const { dispatch, sent, read, titles } = await loadFirstPage();
    const before = titles();
    dispatch(next(read()));
    dispatch(action);
    // Index 1 is the further page, because it was dispatched before the action that overtakes it.
    await sent[1].answer(page([3]));
    expect(titles()).toEqual(stillBusy ? before : []);
    expect(isBusy(read())).toBe(stillBusy);
  });
});

describe('writing', () => {
  test('an update shows busy on the record and then the record of the answer', async () => {
    const { dispatch, sent, read, titles, library, getState } = setUp();
    await dispatch(loaded({ data: [book(1), book(2)] }, BOOKS));
    // Book 1 is now reached in two ways, through the list and through this reference, so one
    // answer has to show in both.
    await dispatch(loaded({ data: book(1) }, BOOKS, 'best'));
    const best = () => getOne<any>(library().bestBook, getState());
    const saved = dispatch(update(BOOKS, { id: 1, title: 'Emma' }, { bookId: 1 }));
    expect(sent[0]).toMatchObject({ url: 'https://library.example/books/1/' });
    expect(sent[0].options).toMatchObject({ method: 'PATCH' });
    // `type` and `id` stand beside the attributes, not among them.
    expect(JSON.parse(String(sent[0].options.body))).toEqual({
      data: { type: BOOKS, id: 1, attributes: { title: 'Emma' } },
    });
    // Busy shows on the record, not on the list that holds it, and the title does not change ahead
    // of the answer.
    expect([isBusy(best()), isBusy(read()), titles()[0]]).toEqual([true, false, 'Book 1']);
    // The answered title differs from the one sent, which proves that the server's record is
    // stored and not the caller's item.
    sent[0].answer({ data: book(1, 'Emma (1815)') });
    expect((await saved).payload.data.attributes.title).toBe('Emma (1815)');
    expect([isBusy(best()), best().title, titles()[0]]).toEqual([
      false,
      'Emma (1815)',
      'Emma (1815)',
    ]);
  });

  test('a refused update leaves the old record, and it can be saved again', async () => {
    const { dispatch, sent, titles, getState } = setUp();
    await dispatch(loaded({ data: [book(1)] }, BOOKS));
    const saved = caught(dispatch(update(BOOKS, { id: 1, title: '' }, { bookId: 1 })));
    await sent[0].answer({ code: 'EMPTY' }, 400);
    expect((await saved).payload).toEqual({ status: 400, response: { code: 'EMPTY' } });
    expect(titles()).toEqual(['Book 1']);
    // Busy has to end on a refusal too, or the record would look as if it were still being saved.
    expect(isBusy(getRecord(BOOKS, 1, getState()))).toBe(false);
  });

  // Bodies are compared as text. Books are wrapped in `data`, where the item's own `type` wins
  // over the schema; news go out as plain JSON, which drops undefined members, and a text is sent
  // unchanged.
  test.each([
    [
      BOOKS,
      { type: 'other', title: 'Emma' },
      '{"data":{"type":"other","attributes":{"title":"Emma"}}}',
    ],
    [NEWS, { title: 'Emma', none: undefined }, '{"title":"Emma"}'],
    [NEWS, 'plain text', 'plain text'],
  ])('the body of a new record of %s', (schema, item, body) => {
    const { dispatch, sent } = setUp();
    dispatch(create(schema, item));
    expect(sent[0].options).toMatchObject({ method: 'POST', body });
    expect(sent[0].options.headers).toMatchObject({ 'Content-Type': 'application/json' });
  });

  test('a removed record leaves the storage and the lists', async () => {
    const { dispatch, sent, titles, library } = setUp();
    await dispatch(loaded({ data: [book(1), book(2)] }, BOOKS));
    dispatch(remove(BOOKS, { id: 1 }));
    // Nothing leaves the list before the server has confirmed the removal.
    expect(titles()).toHaveLength(2);
    await sent[0].answer(undefined, 204);
    expect(titles()).toEqual(['Book 2']);
    expect(library().allBooks.items).toHaveLength(1);
    expect(Object.keys(library().books)).toEqual(['2']);
  });
});

test('a document from elsewhere counts as loaded before its dispatch returns', () => {
  const { dispatch, sent, titles, read, library } = setUp();
  // Not awaited on purpose: the next line has to find the record in the state already.
  dispatch(loaded({ data: [book(1)] }, BOOKS));
  expect([titles(), isValid(read())]).toEqual([['Book 1'], true]);
  dispatch(loaded({ text: 'Closed', data: { type: NEWS, id: 0 } }, NEWS, '', { source: 'json' }));
  expect(library().news).toMatchObject({ text: 'Closed', data: { id: 0 } });
  dispatch(loadFailed(NEWS, '', 'json'));
  // A reported failure marks the error but does not take validity from the content loaded before.
  expect([isValid(library().news), isError(library().news)]).toEqual([true, true]);
  expect(sent).toHaveLength(0);
});

test('a plain answer is kept as it is, also an empty one and a list', async () => {
  const { dispatch, sent, library } = setUp();
  for (const answer of [{}, [], [{ id: 1 }], { text: 'Open' }]) {
    dispatch(find(NEWS, 'any'));
    await sent[sent.length - 1].answer(answer);
    // Compared as JSON text, so a load status appearing as an extra member would fail the test,
    // also for `{}` and `[]`.
    expect(JSON.stringify(library().news)).toBe(JSON.stringify(answer));
    expect(Array.isArray(library().news)).toBe(Array.isArray(answer));
    expect(isValid(library().news)).toBe(true);
  }
});

test('invalidated and expired data is due again', async () => {
  const { dispatch, read, getState } = setUp();
  await dispatch(loaded({ data: [book(1)] }, BOOKS));
  await dispatch(invalidate(BOOKS));
  // Invalidating the schema reaches the stored record as well as the list.
  expect([shouldRefresh(read()), shouldRefresh(getRecord(BOOKS, 1, getState()))]).toEqual([
    true,
    true,
  ]);

  await dispatch(loaded({ data: [book(1)] }, BOOKS));
  const before = getState();
  await dispatch(checkExpiration());
  // A check that finds nothing expired must return the same state object, so readers see no
  // change.
  expect(getState()).toBe(before);
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 900_000);
  await dispatch(checkExpiration());
  // The clock is set back before anything is read, so the expiry must have been written into the
  // state by the action, not worked out while reading.
  later.mockRestore();
  expect([read().length, shouldRefresh(read()), getStatus(read())?.expired]).toEqual([
    1,
    true,
    true,
  ]);
});

test('expired data still counts as valid, and other schemas are left alone', async () => {
  const { dispatch, read, getState } = setUp();
  await dispatch(loaded({ data: [book(1)] }, BOOKS));
  const before = getState();
  await dispatch(expire(NEWS));
  expect(getState()).toBe(before);
  const [first] = read();
  await dispatch(expire(BOOKS));
  // Expiring only makes the list due: it stays valid, and its record remains the very same object.
  expect([shouldRefresh(read()), isValid(read()), read()[0] === first]).toEqual([true, true, true]);
  await dispatch(loaded({ data: [book(1)] }, BOOKS));
  expect(shouldRefresh(read())).toBe(false);
});
