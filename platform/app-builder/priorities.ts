const PRIORITY = Symbol('priority');

/** The named levels, first to last. They are far enough apart for `before` and `after`. */
export const priorities = {
  FIRST: 1000,
  INIT: 2000,
  STORE: 3000,
  NETWORKING: 4000,
  AUTH: 5000,
  NAVIGATION: 6000,
  DEFAULT: 7000,
  LAST: 8000,
};

/** A level just ahead of the given one. */
export const before = (level: number) => level - 1;

/** A level just behind the given one. */
export const after = (level: number) => level + 1;

/** Marks a hook, provider, `render` function or middleware and gives the same item back. */
export const setPriority = <T extends object>(item: T, level: number): T =>
  Object.assign(item, { [PRIORITY]: level });

const getPriority = (item: object): number =>
  (item as { [PRIORITY]?: number })[PRIORITY] ?? priorities.DEFAULT;

export const comparePriorities = (a: object, b: object) => getPriority(a) - getPriority(b);

/** The items by level, lowest first. Equal levels keep their order; no mark counts as `DEFAULT`. */
export const prioritizeItems = <T extends object>(items: readonly T[]): T[] =>
  [...items].sort(comparePriorities);
