import { Resolver } from './Resolver';
import { copyStatus, getStatus, isBusy, isError, isInitialized, setStatus } from './status';
import { getStoredIds } from './storage';
import { getSnapshot, type Snapshot } from './storages';
import type { CollectionState, Id, ReferenceState, Scalar, Schema } from './types';

const EMPTY: never[] = [];
Object.freeze(EMPTY);

const sameItems = (a: readonly unknown[], b: readonly unknown[]) =>
  a.length === b.length && a.every((item, i) => item === b[i]);

const lists = new WeakMap<object, { list: unknown[]; snapshot: Snapshot }>();

/** The records of a collection in its order, with its status. The same list while nothing changes. */
export function getCollection<T = unknown>(
  collection: CollectionState | undefined | null,
  state: unknown,
): T[] {
  if (!collection) return EMPTY;
  const snapshot = getSnapshot(state);
  const known = lists.get(collection);
  if (known?.snapshot === snapshot) return known.list as T[];
  const resolver = new Resolver(snapshot);
  const found: unknown[] = [];
  for (const { type, id } of collection.items ?? EMPTY) {
    const record = resolver.find(type, id);
    if (record) found.push(resolver.read(record));
  }
  const list = known && sameItems(known.list, found) ? known.list : copyStatus(collection, found);
  lists.set(collection, { list, snapshot });
  return list as T[];
}

/** Parts of a query. Where several values are given, any of them will do. */
export type Question = Record<string, Scalar | readonly Scalar[]>;

const getAsked = (list: unknown) => getStatus(list)?.source?.params.query ?? {};

/** Whether `list` was loaded for the question. */
export function isAnswer(list: unknown, question: Question): boolean {
  const asked = getAsked(list);
  return Object.keys(question).every((key) => [question[key]].flat().includes(asked[key] || ''));
}

/** The named parts of the query that `list` was loaded for, to tell one list from another. */
export function getQuestion(list: unknown, ...names: string[]): string {
  const asked = getAsked(list);
  return JSON.stringify(names.map((name) => asked[name] || ''));
}

const standIns = new WeakMap<object, never[]>();

/** What `list` has to say to a question: without rows when its rows answer another one. */
export function getAnswer<T>(list: T[], question: Question): T[] {
  if (!isInitialized(list) || isAnswer(list, question)) return list;
  // Unless the question is on its way or has failed, it still has to be asked.
  const isAsked = isBusy(list) || isError(list);
  const answer = standIns.get(list) ?? copyStatus(isAsked ? list : undefined, []);
  standIns.set(list, answer);
  return answer;
}

const singles = new WeakMap<object, { value: object; record: object | undefined }>();

/**
 * The record of a reference, with the status of the reference. Nothing while
 * it was never asked for, an empty record until it is loaded.
 */
export function getOne<T = unknown>(
  reference: ReferenceState | undefined | null,
  state: unknown,
): T | undefined {
  const status = getStatus(reference);
  if (!reference || (!status && reference.id === undefined)) return undefined;
  const { type, id } = reference;
  const record = type && id !== undefined ? getRecord<object>(type, id, state) : undefined;
  const known = singles.get(reference);
  if (known && known.record === record) return known.value as T;
  const isUpdating = getStatus(record)?.busy === true && status !== undefined;
  const value = setStatus({ ...record }, isUpdating ? { ...status, busy: true } : status);
  singles.set(reference, { value, record });
  return value as T;
}

/** A record from the storage of its type, with its own status. */
export function getRecord<T = unknown>(schema: Schema, id: Id, state: unknown): T | undefined {
  const resolver = new Resolver(getSnapshot(state));
  const record = resolver.find(schema, id);
  return record && (resolver.read(record) as T);
}

const MOST_SELECTIONS = 200;
const selections = new Map<string, unknown[]>();

/** All records of a type in the order of their first storing, or those with the ids, in their order. */
export function getRecords<T = unknown>(schema: Schema, state: unknown, ids?: readonly Id[]): T[] {
  const snapshot = getSnapshot(state);
  const resolver = new Resolver(snapshot);
  const found: unknown[] = [];
  for (const id of ids ?? getStoredIds(snapshot.get(schema) ?? {})) {
    const record = resolver.find(schema, id);
    if (record) found.push(resolver.read(record));
  }
  if (found.length === 0) return EMPTY;
  const key = JSON.stringify([schema, ids]);
  const known = selections.get(key);
  if (known && sameItems(known, found)) return known as T[];
  const [oldest] = selections.keys();
  if (selections.size >= MOST_SELECTIONS) selections.delete(oldest);
  selections.set(key, found);
  return found as T[];
}
