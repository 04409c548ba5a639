/*
 * Compares the app's resource store and its null removal with what Redux Toolkit and `JSON.parse`
 * offer, on the same answer of 10,000 records. The slice is the rival store, and `flatten` brings
 * the records into the shape it takes. Results are checked within the timed turns, so a side that
 * skips its work throws instead of winning.
 */
import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { withoutNull } from '~/platform/http';
import { getCollection } from '~/platform/resource-store';
import { compare } from './compare';
import { answer, COUNT, emptyStore, load, parse, takeRecords } from './versions/records';

interface Book {
  id: string;
}

const adapter = createEntityAdapter<Book>();
const slice = createSlice({
  name: 'books',
  initialState: adapter.getInitialState(),
  reducers: {
    set: (state, { payload }: PayloadAction<Book[]>) => void adapter.setAll(state, payload),
    upsert: (state, { payload }: PayloadAction<Book[]>) => void adapter.upsertMany(state, payload),
  },
});
/**
 * Lifts the attributes up beside the id, so `{ id: '1', attributes: { price: 0 } }` becomes `{ id:
 * '1', price: 0 }`; the record's `type` is dropped.
 */
const flatten = ({ data }: { data: any[] }): Book[] =>
  data.map(({ id, attributes }) => ({ id, ...attributes }));
const { selectAll } = adapter.getSelectors();

const read = (state: any) => getCollection<Book>(state.allBooks, state);

const emptySlice = slice.getInitialState();

function check(isRight: boolean) {
  if (!isRight) throw new Error('The comparison is unfair: a side has not done its work.');
}

compare({
  title: `take ${COUNT} records into the store, parsing included`,
  against: "Redux Toolkit's entity adapter, parsing included",
  atMost: 0.77,
  ours: takeRecords,
  theirs: () =>
    check(slice.reducer(emptySlice, slice.actions.set(flatten(parse()))).ids.length === COUNT),
});

/**
 * Filled once, outside the timed turns. The turns throw their new states away, so they all start
 * from these same ones.
 */
const filledStore = load(emptyStore);
const filledSlice = slice.reducer(emptySlice, slice.actions.set(flatten(parse())));
const held = read(filledStore);

compare({
  title: 'the same answer again, no record object changes',
  against: "Redux Toolkit's upsertMany",
  atMost: 0.25,
  // Compares by identity: a record rebuilt with equal contents would fail.
  ours: () => check(read(load(filledStore)).every((book, i) => book === held[i])),
  theirs: () =>
    check(
      selectAll(slice.reducer(filledSlice, slice.actions.upsert(flatten(parse())))).length ===
        COUNT,
    ),
});

const withNull = answer.replaceAll('"price"', '"subtitle":null,"price"');
const isClean = ({ data }: { data: object[] }) => !JSON.stringify(data[0]).includes('null');

compare({
  title: 'parse the answer with a null in each record, and take it out',
  against: "JSON.parse's reviver",
  atMost: 0.45,
  ours: () => check(isClean(withoutNull(JSON.parse(withNull)))),
  // A reviver that returns undefined drops the key. `??` does so for null alone, so the first
  // book's price of 0 and an `available` of false stay.
  theirs: () => check(isClean(JSON.parse(withNull, (_key, value) => value ?? undefined))),
});
