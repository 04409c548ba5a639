/*
 * Finds the storages within the whole state once, and gives reads a map from schema to records.
 * The wrapped reducer hangs one shared object with their places on the states it returns; a read
 * picks it up there, compares the storages of its state with the newest map, and builds another
 * map when one of them differs.
 */
import type { Reducer } from 'redux';
import { readPath } from '~/platform/http';
import { getMark, type Records } from './storage';
import type { Schema } from './types';

/** The storages of one state, by schema. The same object while none of them changes. */
export type Snapshot = ReadonlyMap<Schema, Records>;

/** Where a storage sits in the state. */
interface Place {
  schema: Schema;
  path: string[];
}

interface Storages {
  places: Place[];
  newest: Snapshot;
}

const STORAGES = Symbol.for('resource-store.storages');
const NONE: Snapshot = new Map();

const isPlain = (x: unknown): x is Record<string, unknown> =>
  typeof x === 'object' && x !== null && Object.getPrototypeOf(x) === Object.prototype;

function findStorages(value: unknown, path: string[] = []): Place[] {
  const schema = getMark(value)?.schema;
  if (schema) return [{ schema, path }];
  if (!isPlain(value)) return [];
  return Object.entries(value).flatMap(([key, inner]) => findStorages(inner, [...path, key]));
}

/** Wraps the reducer of the whole state, so that reads find the storages from there. */
export function withResources(
  rootReducer: Reducer,
  _options?: { useModificationCache?: boolean },
): Reducer {
  let storages: Storages | undefined;
  return (state, action) => {
    const next = rootReducer(state, action);
    if (!storages) {
      // A preloaded state may hold storages without their marks, so the places come from the state
      // that the reducers make out of nothing.
      const initial = state ? rootReducer(undefined, { type: 'resources/places' }) : next;
      const places = findStorages(initial);
      const isFirst = ({ schema }: Place, i: number) =>
        places.findIndex((other) => other.schema === schema) === i;
      storages = { places: places.filter(isFirst), newest: NONE };
    }
    // `combineReducers` copies its own keys alone, so a changed state arrives without this
    // property and gets it again.
    return next[STORAGES] === storages ? next : Object.assign(next, { [STORAGES]: storages });
  };
}

const snapshots = new WeakMap<object, Snapshot>();

export function getSnapshot(store: unknown): Snapshot {
  const state = store as { [STORAGES]?: Storages };
  const known = snapshots.get(state);
  if (known) return known;
  const storages = state[STORAGES];
  if (!storages) return NONE;
  const { places, newest } = storages;
  const isSame =
    newest !== NONE &&
    places.every(({ schema, path }) => newest.get(schema) === readPath(state, path));
  if (!isSame) {
    storages.newest = new Map(
      places.map(({ schema, path }) => [schema, readPath(state, path) as Records]),
    );
  }
  // Remembered by state as well: reading an older state can replace `newest`, yet a state read
  // before still gets the same map.
  snapshots.set(state, storages.newest);
  return storages.newest;
}
