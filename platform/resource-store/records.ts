import { getStatus, type HeldStatus, STATUS, setStatus } from './status';
import type { StoredRecord } from './types';

/** A record as screens read it: attributes, related records, `id` and `type` side by side. */
export type FlatRecord = Record<string, unknown>;

const FLAT = Symbol.for('resource-store.flat');

export const createRecord = (
  { type, id, attributes = {}, relationships }: StoredRecord,
  status: HeldStatus,
): StoredRecord => ({ type, id, attributes, relationships, [STATUS]: status }) as StoredRecord;

export function flatten(record: StoredRecord, related?: FlatRecord): FlatRecord {
  const { id, type, attributes } = record;
  // Filling a small object is far quicker than spreading first. Attributes may hold an id, too.
  const flat: FlatRecord = setStatus({ id, type }, getStatus(record));
  Object.assign(flat, attributes, related);
  flat.id = id;
  flat.type = type;
  return flat;
}

/**
 * The flat form of a record without related ones. The record itself keeps it:
 * a weak map takes longer than all else that happens to a long list.
 */
export function flattenOnce(record: StoredRecord & { [FLAT]?: FlatRecord }): FlatRecord {
  record[FLAT] ??= flatten(record);
  return record[FLAT];
}
