import type { Store } from 'redux';
import { AppState } from '~/platform/device/system';
import { getSavedExtensions, pickSaved } from './savedKeys';
import { removeSlices, writeSlice } from './storedSlices';

/** A slice is written when it hasn't changed for this long. */
const QUIET_TIME = 1000;

type Slice = Record<string, unknown>;

/** The running app's store; nothing after a purge. */
let store: Store | undefined;
/** The changed slices that wait to be written. */
const timers = new Map<string, ReturnType<typeof setTimeout>>();

const hasChanged = (before: Slice, now: Slice) =>
  before !== now && Object.keys({ ...before, ...now }).some((key) => before[key] !== now[key]);

async function write(extension: string) {
  clearTimeout(timers.get(extension));
  timers.delete(extension);
  if (store) await writeSlice(extension, pickSaved(extension, store.getState()[extension]));
}

/** Writes at once what waits to be written, of one extension or of all. */
export async function flushStore(extension?: string): Promise<void> {
  const changed = [...timers.keys()];
  await Promise.all(changed.filter((each) => !extension || each === extension).map(write));
}

/** Keeps the device's copy up to date from now on. */
export function startSaving(created: Store) {
  store = created;
  const pick = (extension: string): Slice => pickSaved(extension, created.getState()[extension]);
  const known = new Map(getSavedExtensions().map((extension) => [extension, pick(extension)]));

  created.subscribe(() => {
    if (store !== created) return;
    for (const [extension, before] of known) {
      const now = pick(extension);
      if (!hasChanged(before, now)) continue;
      known.set(extension, now);
      clearTimeout(timers.get(extension));
      timers.set(
        extension,
        setTimeout(() => write(extension), QUIET_TIME),
      );
    }
  });
  AppState.addEventListener('change', (state) => {
    if (state !== 'active') flushStore();
  });
}

/**
 * Removes the stored state and saves nothing more in this run: what the reducers
 * still hold belongs to the member who has left.
 */
export async function purgeStore(): Promise<void> {
  store = undefined;
  for (const timer of timers.values()) clearTimeout(timer);
  timers.clear();
  await removeSlices();
}
