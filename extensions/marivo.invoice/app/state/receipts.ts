import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { find, getCollection } from '~/platform/resource-store';
import { ext } from '../const';
import { DIGITAL_RECEIPTS_SCHEMA, RECEIPT_ARCHIVE_SCHEMA } from './schemas';

/** A receipt photo that the member keeps. */
export interface ArchivedReceipt {
  id: string;
  image: string;
  created: string;
}

export interface DigitalReceipt extends ArchivedReceipt {
  total: number;
}

const load = (type: string) => () => (dispatch: AppDispatch) =>
  dispatch(find(type, '', { query: { type } }));

export const fetchArchivedReceipts = load(RECEIPT_ARCHIVE_SCHEMA);
export const fetchDigitalReceipts = load(DIGITAL_RECEIPTS_SCHEMA);

export const getArchivedReceipts = (state: any) =>
  getCollection<ArchivedReceipt>(state[ext()].allArchivedReceipts, state);
export const getDigitalReceipts = (state: any) =>
  getCollection<DigitalReceipt>(state[ext()].digitalReceiptsCollection, state);
