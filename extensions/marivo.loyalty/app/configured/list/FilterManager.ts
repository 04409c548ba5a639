interface Entry {
  initial: string;
  current: string;
}

const NO_FILTER = '{}';
const entries = new Map<string, Entry>();

/** The filter that the member chose for each list, as JSON text, until the app starts again. */
export const FilterManager = {
  getFilter: (key: string) => entries.get(key)?.current || NO_FILTER,

  /** The first filter of a list is its initial one. */
  setFilter(key: string, current: string) {
    entries.set(key, { initial: entries.get(key)?.initial ?? current, current });
  },

  /** Whether a list is filtered otherwise than at first. */
  isActive(key: string) {
    const entry = entries.get(key);
    return entry !== undefined && entry.current !== entry.initial;
  },
};
