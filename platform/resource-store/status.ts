import type { LoadStatus } from './types';

/**
 * The status sits on the value itself, under one symbol: copies by spreading
 * keep it, and whatever goes through the value's keys doesn't see it.
 */
export const STATUS = Symbol.for('resource-store.status');

/** Numbers of requests, which tell a late answer from a new one. Text made of a status lacks them. */
export const RUNS = Symbol.for('resource-store.runs');

export interface Runs {
  /** The newest request, answered or not. */
  newest: number;
  /** The request whose answer was taken last. */
  taken: number;
  /** The request that made the list; its further pages belong to it. */
  list: number;
}

export interface HeldStatus extends LoadStatus {
  [RUNS]?: Runs;
}

const isStatus = (x: Partial<LoadStatus>): boolean =>
  typeof x.validation === 'string' && typeof x.busy === 'boolean' && typeof x.error === 'boolean';

/** The status of a list, record, plain answer or piece of the state; a status is its own. */
export function getStatus(x: unknown): HeldStatus | undefined {
  if (typeof x !== 'object' || x === null) return undefined;
  const status = (x as { [STATUS]?: HeldStatus })[STATUS];
  return status ?? (isStatus(x) ? (x as HeldStatus) : undefined);
}

/** Writes on `value`, which the caller has just made. */
export function setStatus<T extends object>(value: T, status: LoadStatus | undefined): T {
  if (!status) delete (value as { [STATUS]?: LoadStatus })[STATUS];
  else if (!Array.isArray(value)) (value as { [STATUS]?: LoadStatus })[STATUS] = status;
  // Copies of lists lose it anyway, and so nothing that compares lists can stumble over it.
  else Object.defineProperty(value, STATUS, { value: status, configurable: true, writable: true });
  return value;
}

export const copyStatus = <T extends object>(from: unknown, to: T): T =>
  setStatus(to, getStatus(from));

/** Whether a request is running. One of an earlier run of the app can't end, so it doesn't count. */
export function isBusy(x: unknown): boolean {
  const status = getStatus(x);
  return status?.busy === true && !status.restored;
}

/** Whether a first load has ended, in success or failure. */
export const isInitialized = (x: unknown): boolean =>
  (getStatus(x)?.validation ?? 'none') !== 'none';

/** Whether a request is running for what has never been there. Later ones leave in view what is. */
export const isFirstLoad = (x: unknown): boolean => isBusy(x) && !isInitialized(x);

export const isValid = (x: unknown): boolean => getStatus(x)?.validation === 'valid';

export const isError = (x: unknown): boolean => getStatus(x)?.error === true;

/**
 * Whether the expiration time has passed at the given moment. What was loaded later than that came
 * while the phone's clock was ahead: nobody knows how old it is.
 */
export function hasExpired(status: LoadStatus | undefined, now: number): boolean {
  const { expirationTime, modified } = status ?? {};
  if (expirationTime === undefined || modified === undefined) return false;
  return now < modified || now >= modified + expirationTime * 1000;
}

export function isExpired(x: unknown): boolean {
  const status = getStatus(x);
  return status?.expired === true || hasExpired(status, Date.now());
}

/** Whether to load now. After a failure only with `ignoreError`, so that nothing asks without end. */
export const shouldRefresh = (x: unknown, ignoreError = false): boolean =>
  (!isValid(x) || isExpired(x)) && !isBusy(x) && (ignoreError || !isError(x));

export type ListState = 'loading' | 'failed' | 'empty' | 'filled';

const hasContent = (x: unknown): boolean =>
  typeof x === 'object' && x !== null && (Array.isArray(x) ? x : Object.keys(x)).length > 0;

/**
 * How a list stands for whoever looks at it. Rows that are there stay in view, whatever becomes of
 * the next load. `rows` are what is shown of the list, where that isn't all of it.
 */
export function getListState(list: unknown, rows: unknown = list): ListState {
  if (hasContent(rows)) return 'filled';
  if (isBusy(list)) return 'loading';
  if (isError(list)) return 'failed';
  // Whoever shows a list loads it, so one that nobody has asked for yet is on its way.
  return isInitialized(list) ? 'empty' : 'loading';
}
