import type { Reducer } from 'redux';
import { getStatus, isError } from '~/platform/resource-store';
import { readSlices, type StoredSlices } from './storedSlices';

/** Carries the stored slices by extension name; {} when nothing is stored. */
export const RESTORE = 'persistence/RESTORE';

type State = Record<string, unknown>;

let stored: State = {};

const isContainer = (value: unknown): value is object =>
  typeof value === 'object' && value !== null;

/** A record of a storage: unlike a list, it holds its content also while a request runs. */
const isStoredRecord = (value: object) => 'attributes' in value;

/** The stored value without whatever a backend has sent. */
function withoutLoaded(value: unknown): unknown {
  if (!isContainer(value) || Array.isArray(value)) return getStatus(value) ? undefined : value;
  if (getStatus(value) || isStoredRecord(value)) return undefined;
  const members = Object.entries(value)
    .map(([key, member]) => [key, withoutLoaded(member)])
    .filter(([, member]) => member !== undefined);
  return members.length > 0 ? Object.fromEntries(members) : undefined;
}

/**
 * Reads what is stored. The store takes it while it is created, so this has to end before. Loaded
 * data is left out where `isOutdated` says that this run would load something else.
 */
export async function preloadState(
  isOutdated: (stored: StoredSlices) => boolean | Promise<boolean> = () => false,
): Promise<void> {
  try {
    const slices = await readSlices();
    stored = (await isOutdated(slices)) ? ((withoutLoaded(slices) ?? {}) as State) : slices;
  } catch (error) {
    console.warn("The stored state can't be read, the app starts without it", error);
  }
}

/** The stored value, with the initial one in place of whatever was loading or had failed. */
function withoutUnfinished(value: unknown, initial: unknown): unknown {
  if (!isContainer(value) || isStoredRecord(value)) return value;
  const status = getStatus(value);
  if (status) return status.busy || isError(value) ? initial : value;
  if (Array.isArray(value)) return value;
  const members = Object.entries(value).map(([key, member]) => [
    key,
    withoutUnfinished(member, isContainer(initial) ? (initial as State)[key] : undefined),
  ]);
  return Object.fromEntries(members.filter(([, member]) => member !== undefined));
}

/** Lays the stored keys over the slice's own; keys that the slice no longer has are dropped. */
function mergeSlice(slice: unknown, stored: unknown): unknown {
  if (!isContainer(slice) || !isContainer(stored)) return slice;
  const initial = slice as State;
  const storedSlice = stored as State;
  const known = Object.keys(initial).filter((key) => key in storedSlice);
  const restored = known.map((key) => [key, withoutUnfinished(storedSlice[key], initial[key])]);
  return { ...initial, ...Object.fromEntries(restored) };
}

/**
 * The first state of the store. A slice whose reducer answers the restore with a
 * new object has decided for itself; any other takes what was stored.
 */
export function createRestoredState(reducer: Reducer): State {
  const initial: State = reducer(undefined, { type: 'persistence/INITIALIZE' });
  try {
    const answered: State = reducer(initial, { type: RESTORE, payload: stored });
    const merged = Object.keys(stored)
      .filter((extension) => extension in initial && answered[extension] === initial[extension])
      .map((extension) => [extension, mergeSlice(initial[extension], stored[extension])]);
    return { ...answered, ...Object.fromEntries(merged) };
  } catch (error) {
    console.error('The stored state could not be restored, the app starts without it', error);
    return initial;
  }
}
