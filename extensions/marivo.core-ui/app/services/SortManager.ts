import type { SortValue } from './sortValue';

interface Entry {
  initial: SortValue;
  current: SortValue;
}

const entries = new Map<string, Entry>();

/** The order that the member chose for each list, until the app starts again. */
export const SortManager = {
  get: (key = ''): SortValue => entries.get(key)?.current || '',

  set(key: string, current: SortValue): void {
    entries.set(key, { initial: entries.get(key)?.initial ?? '', current });
  },

  /** Whether a list is sorted otherwise than at first. */
  isActive(key: string): boolean {
    const entry = entries.get(key);
    return entry !== undefined && entry.current !== entry.initial;
  },
};
