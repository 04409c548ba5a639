import type { Action, Reducer } from 'redux';
import { readPath } from '~/platform/http';
import { getStatus, isError, isValid } from '~/platform/resource-store';
import { RESTORE } from './restore';

const MAX_DEPTH = 2;

type PersistedState = Record<string, unknown>;
interface RestoreAction extends Action {
  payload: PersistedState;
}

const isRestore = (action: Action): action is RestoreAction => action.type === RESTORE;

/**
 * Whether something in the value was still loading, or had failed, when it was stored. What may have
 * been busy may also have failed to load again: its last answer holds until there is a newer one.
 */
function isUnfinished(value: unknown, allowBusy: boolean, depth = 0): boolean {
  if (typeof value !== 'object' || value === null) return false;
  if (!allowBusy && getStatus(value)?.busy) {
    console.debug('collection is busy so we will not rehydrate it');
    return true;
  }
  if (isError(value) && !(allowBusy && isValid(value))) {
    console.debug('collection is busy or has error so we will not rehydrate it');
    return true;
  }
  return (
    depth < MAX_DEPTH &&
    Object.values(value).some((member) => isUnfinished(member, allowBusy, depth + 1))
  );
}

/** A slice that was stored without some of its keys starts with those as new. */
const complete = <State extends object>(stored: State, state: State) =>
  Object.keys(state).every((key) => key in stored) ? stored : { ...state, ...stored };

/**
 * A reducer whose stored value comes back whole at the next start, unless something in it was
 * loading or had failed. `allowBusy` is for what the app can't do without: it also brings back what
 * was loading or could only not be loaded again.
 */
export function forceStateRehydration<State extends object, Own extends Action>(
  path: string | readonly string[],
  reducer: Reducer<State, Own>,
  allowBusy = false,
): Reducer<State, Own> {
  const keys = typeof path === 'string' ? [path] : path;
  return (state, action) => {
    if (!isRestore(action)) return reducer(state, action);
    if (typeof state !== 'object' || state === null || Array.isArray(state)) {
      throw new Error(
        `Enabling rehydration of invalid state. State must be object, got ${typeof state} for ${keys.join('.')}`,
      );
    }
    const stored = (readPath(action.payload, keys) as State | undefined) ?? state;
    return isUnfinished(stored, allowBusy)
      ? { ...reducer(state, action) }
      : keys.length === 1
        ? complete(stored, state)
        : stored;
  };
}
