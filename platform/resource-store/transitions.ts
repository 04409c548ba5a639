import { getStatus, type HeldStatus, hasExpired, RUNS, type Runs, setStatus } from './status';
import type { Meta } from './types';

/** What the middleware adds to the meta data of an action, for the reducers alone. */
export interface StampedMeta extends Meta {
  /** Number of the request, or of the action when it has none. */
  run?: number;
  /** The request whose list a next page continues. */
  continues?: number;
  /** Full address of the next page. */
  next?: string;
}

/** What the reducers read of an action; those of others reach them too. */
export type IncomingAction = {
  type: string;
  payload?: unknown;
  meta?: StampedMeta;
  all?: true;
  forEveryKey?: true;
};

const UNUSED: HeldStatus = { validation: 'none', busy: false, error: false };
const NO_RUNS: Runs = { newest: 0, taken: 0, list: 0 };

const getRuns = (status: HeldStatus | undefined): Runs => status?.[RUNS] ?? NO_RUNS;

export function start(status: HeldStatus = UNUSED, { run = 0 }: StampedMeta): HeldStatus {
  const runs = { ...getRuns(status), newest: run };
  return { ...status, busy: true, error: false, restored: undefined, [RUNS]: runs };
}

/** Nothing when a newer request decides how the value stands. */
export function fail(status: HeldStatus = UNUSED, { run }: StampedMeta): HeldStatus | undefined {
  const runs = getRuns(status);
  const newest = run ?? runs.newest;
  if (newest < runs.newest) return undefined;
  return {
    ...status,
    validation: status.validation === 'none' ? 'invalid' : status.validation,
    busy: false,
    error: true,
    restored: undefined,
    [RUNS]: { ...runs, newest },
  };
}

/** Nothing when a newer answer stands there already. */
export function succeed(
  status: HeldStatus = UNUSED,
  { run, at, operation, append }: Pick<StampedMeta, 'run' | 'at' | 'operation' | 'append'>,
): HeldStatus | undefined {
  const runs = getRuns(status);
  const taken = run ?? runs.newest;
  if (taken < runs.taken) return undefined;
  return {
    validation: 'valid',
    busy: status.busy && taken < runs.newest,
    error: false,
    modified: at,
    [RUNS]: {
      newest: Math.max(taken, runs.newest),
      taken,
      list: operation === 'next' && append ? runs.list : taken,
    },
  };
}

/** Whether the list that a page continues still stands, and nothing newer was asked for. */
export function isContinued(
  status: HeldStatus | undefined,
  { run, continues = 0 }: StampedMeta,
): boolean {
  const { newest, list } = getRuns(status);
  return run === undefined || (run === newest && continues === list);
}

/** Ends the newest request without taking its answer. */
export const settle = (
  status: HeldStatus | undefined,
  { run }: StampedMeta,
): HeldStatus | undefined =>
  status && (run ?? getRuns(status).newest) === getRuns(status).newest
    ? { ...status, busy: false }
    : undefined;

/**
 * `empty` in place of a value that nobody may see any more. What is still under way for that one
 * changes nothing when it ends.
 */
export function startOver<T extends object>(value: unknown, empty: T): T {
  const runs = getStatus(value)?.[RUNS];
  if (!runs) return empty;
  const next = runs.newest + 1;
  const status: HeldStatus = { ...UNUSED, [RUNS]: { newest: next, taken: next, list: 0 } };
  return setStatus({ ...empty }, status);
}

export const invalidateStatus = (status: HeldStatus | undefined): HeldStatus | undefined =>
  status?.validation === 'valid' ? { ...status, validation: 'invalid' } : undefined;

export const expire = (status: HeldStatus | undefined, now?: number): HeldStatus | undefined =>
  status && !status.expired && now !== undefined && hasExpired(status, now)
    ? { ...status, expired: true }
    : undefined;

export const outdate = (status: HeldStatus | undefined): HeldStatus | undefined =>
  status?.validation === 'valid' && !status.expired ? { ...status, expired: true } : undefined;
