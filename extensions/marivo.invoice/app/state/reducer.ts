/*
 * Sets up the state of the extension: for each of the two receipt schemas a storage and a
 * collection, which the selectors in receipts.ts read. Importing it also registers the slice for
 * persistence.
 */
import { combineReducers } from 'redux';
import { save } from '~/platform/persistence';
import { collection, storage } from '~/platform/resource-store';
import { ext } from '../const';
import { DIGITAL_RECEIPTS_SCHEMA, RECEIPT_ARCHIVE_SCHEMA } from './schemas';

/**
 * Shared by both collections. archiveReceipt doesn't wait for it: it expires the archive schema
 * itself before it sends a photo.
 */
const EXPIRY = { expirationTime: 900 };

// Runs once on import, with the same `ext()` name that sliceReader uses for this slice.
save(ext());

/**
 * The selectors pick `allArchivedReceipts` and `digitalReceiptsCollection` by name, so these keys
 * have to change together with receipts.ts.
 */
export const reducer = combineReducers({
  archivedReceipts: storage(RECEIPT_ARCHIVE_SCHEMA),
  allArchivedReceipts: collection(RECEIPT_ARCHIVE_SCHEMA, '', EXPIRY),
  digitalReceipts: storage(DIGITAL_RECEIPTS_SCHEMA),
  digitalReceiptsCollection: collection(DIGITAL_RECEIPTS_SCHEMA, '', EXPIRY),
});
