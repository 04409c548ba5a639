import { isPlainObject, type Reducer } from 'redux';
import { RESTORE } from '~/platform/persistence';

/** A reducer whose slice begins every run from its initial state, whatever is stored. */
export const preventStateRehydration =
  <S>(reducer: Reducer<S>): Reducer<S> =>
  (state, action) => {
    if (action.type !== RESTORE) return reducer(state, action);
    if (!isPlainObject(state)) {
      throw new Error(
        `Preventing rehyidration of invalid state. State must be object, got ${typeof state}`,
      );
    }
    // A new object tells the restore that the slice has decided for itself.
    return { ...reducer(state as S, action) };
  };
