import type { AppAction, AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { isBusy, isError, isInitialized } from '~/platform/resource-store';

/** The first load of a list's rewards. Lists that show the same ones together load them once. */
export const loadMissing =
  (getRecords: (state: any) => any, fetchRecords: () => AppAction) =>
  (dispatch: AppDispatch, getState: () => object) => {
    const records = getRecords(getState());
    if (isBusy(records) || (isInitialized(records) && !isError(records))) return;
    dispatch(fetchRecords());
  };
