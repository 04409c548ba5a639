/*
 * Keeps the records of one schema in a map by id, together with their order and load status.
 * Records found in a loaded JSON:API answer are filed first, whichever schema was asked for; then
 * an action of this schema itself may mark its records invalid, move the status of one through an
 * update, or take one out. Steps that change nothing return the map they got, and the others build
 * a copy, so readers can tell by identity whether something changed.
 */
import type { Reducer } from 'redux';
import { sameContent, share } from './compare';
import { getRecordsOfType } from './documents';
import { createRecord } from './records';
import { getStatus, type HeldStatus } from './status';
import {
  type IncomingAction,
  invalidateStatus,
  type StampedMeta,
  settle,
  start,
} from './transitions';
import type { Schema, StoredRecord } from './types';

export type Records = Record<string, StoredRecord>;

/** Marks a storage in the state, and keeps the order of its records: numeric keys lose theirs. */
const STORAGE = Symbol.for('resource-store.storage');

interface Mark {
  schema: Schema;
  ids: readonly string[];
}

export const getMark = (value: unknown): Mark | undefined =>
  (value as { [STORAGE]?: Mark } | undefined)?.[STORAGE];

/** The ids of a storage's records in the order of their first storing. */
export const getStoredIds = (records: Records): readonly string[] =>
  getMark(records)?.ids ?? Object.keys(records);

/**
 * Writes into the map it gets, so callers hand over a fresh copy and not the one in the state.
 */
const mark = (records: Records, schema: Schema, ids: readonly string[]): Records =>
  Object.assign(records, { [STORAGE]: { schema, ids } });

const REACHING = [
  'resources/started',
  'resources/loaded',
  'resources/failed',
  'resources/invalidated',
];

const VALID: HeldStatus = Object.freeze({ validation: 'valid', busy: false, error: false });

/** The new form of a record; the old object when nothing differs. */
function renew(old: StoredRecord | undefined, found: StoredRecord): StoredRecord {
  const status = old && getStatus(old);
  if (!old || !status) return createRecord(found, VALID);
  const { type, id, attributes = {}, relationships } = found;
  const isSame =
    sameContent(old.attributes, attributes) && sameContent(old.relationships, relationships);
  // Equal content is not enough: an invalidated record that comes back unchanged needs a new
  // object to count as valid again.
  if (isSame && status.validation === 'valid') return old;
  const renewed: StoredRecord = {
    type,
    id,
    attributes: share(old.attributes, attributes),
    relationships: share(old.relationships, relationships),
  };
  // A record whose own update is still under way stays busy and keeps its run numbers, though
  // another answer brought it; `settle` needs them to tell which request ends it.
  return createRecord(renewed, status.busy ? { ...status, validation: 'valid' } : VALID);
}

function file(records: Records, schema: Schema, found: readonly StoredRecord[]): Records {
  let next: Records | undefined;
  const added: string[] = [];
  for (const record of found) {
    const key = String(record.id);
    // Looks into the copy once there is one, so an id that comes twice is renewed against its
    // first appearance and enters the order once.
    const held = next ?? records;
    const old = Object.hasOwn(held, key) ? held[key] : undefined;
    const renewed = renew(old, record);
    if (renewed === old) continue;
    next ??= { ...records };
    next[key] = renewed;
    if (!old) added.push(key);
  }
  return next ? mark(next, schema, [...getStoredIds(records), ...added]) : records;
}

function invalidateAll(records: Records): Records {
  let next: Records | undefined;
  for (const [id, record] of Object.entries(records)) {
    const status = invalidateStatus(getStatus(record));
    if (!status) continue;
    // The copy needs no new mark: spreading takes the symbol along, and the ids stay as they were.
    next ??= { ...records };
    next[id] = createRecord(record, status);
  }
  return next ?? records;
}

/** An update leaves the content alone until the server has answered with the new record. */
function followUpdate(records: Records, type: string, meta: StampedMeta): Records {
  const id = String(meta.id);
  if (!Object.hasOwn(records, id)) return records;
  const change = type === 'resources/started' ? start : settle;
  const status = change(getStatus(records[id]), meta);
  // With runs 4 and 5 under way, the end of 4 yields no status, and the record stays busy until 5
  // ends.
  return status ? { ...records, [id]: createRecord(records[id], status) } : records;
}

function drop(records: Records, schema: Schema, id: string): Records {
  if (!Object.hasOwn(records, id)) return records;
  const { [id]: _dropped, ...rest } = records;
  // The rest still carries the old mark, which lists the dropped id, so it gets a new one.
  return mark(
    rest,
    schema,
    getStoredIds(records).filter((stored) => stored !== id),
  );
}

/** All records of one type by id, whatever request brought them. */
export function storage(schema: Schema): Reducer<Records> {
  const empty = mark({}, schema, []);
  return ((records = empty, { type, payload, meta }: IncomingAction) => {
    if (!meta || !REACHING.includes(type)) return records;
    const found =
      type === 'resources/loaded' && meta.source === 'jsonapi'
        ? getRecordsOfType(payload, schema)
        : undefined;
    const filed = found ? file(records, schema, found) : records;
    if (meta.schema !== schema) return filed;
    if (type === 'resources/invalidated') return invalidateAll(records);
    if (meta.operation === 'update') return followUpdate(filed, type, meta);
    const isRemoved = meta.operation === 'remove' && type === 'resources/loaded';
    return isRemoved ? drop(filed, schema, String(meta.id)) : filed;
  }) as Reducer<Records>;
}
