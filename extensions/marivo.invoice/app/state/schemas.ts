/*
 * Names the two kinds of receipts, so that the reducer, the requests and the expiry of the archive
 * all refer to the same data.
 */
import { ext } from '../const';

export const RECEIPT_ARCHIVE_SCHEMA = ext('archivedReceipts');
export const DIGITAL_RECEIPTS_SCHEMA = ext('digitalReceipts');
