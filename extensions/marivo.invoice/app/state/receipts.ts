/*
 * Loads the member's archived and digital receipts and reads them back from the state. The fetch
 * functions put the result into the store through `find`, and the selectors take it from the
 * collections that reducer.ts sets up. The two sides meet only in the state, so a caller has to
 * await the fetch before it selects, as `receiptArchive.load` does.
 */
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { find, getCollection } from '~/platform/resource-store';
import { ext } from '../const';
import type { reducer } from './reducer';
import { DIGITAL_RECEIPTS_SCHEMA, RECEIPT_ARCHIVE_SCHEMA } from './schemas';

/** A receipt photo that the member keeps. */
export interface ArchivedReceipt {
  id: string;
  image: string;
  created: string;
}

/**
 * Has the fields of an archived receipt and the total of the purchase on top.
 */
export interface DigitalReceipt extends ArchivedReceipt {
  total: number;
}

/**
 * Takes three calls: the schema gives an action creator, that gives a thunk, and the thunk returns
 * the result of its dispatch so that callers can await it. The schema is both the type to find and
 * the `type` in the query.
 */
const load = (type: string) => () => (dispatch: AppDispatch) =>
  dispatch(find(type, '', { query: { type } }));

export const fetchArchivedReceipts = load(RECEIPT_ARCHIVE_SCHEMA);
export const fetchDigitalReceipts = load(DIGITAL_RECEIPTS_SCHEMA);

/**
 * The reducer is imported as a type only, so the field names below are checked against it without
 * loading it at run time.
 */
const sliceOf = sliceReader<typeof reducer>(ext());

/**
 * Expects the whole app state, not the slice: the slice gives the collection, and getCollection
 * gets the full state as well.
 */
export const getArchivedReceipts = (state: unknown) =>
  getCollection<ArchivedReceipt>(sliceOf(state).allArchivedReceipts, state);
export const getDigitalReceipts = (state: unknown) =>
  getCollection<DigitalReceipt>(sliceOf(state).digitalReceiptsCollection, state);
