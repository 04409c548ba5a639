/*
 * Loads forms and submissions into the resource store. Only the loading of submissions gives back
 * its promise, which submissionsOf awaits before it reads them from the state.
 */
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { find } from '~/platform/resource-store';
import { FORM_DATA_SCHEMA, FORM_SUBMISSIONS_SCHEMA } from '../const';

export const fetchAppForms = () => (dispatch: AppDispatch) => {
  dispatch(find(FORM_DATA_SCHEMA));
};

/** What the member has sent with this form. */
export const fetchFormSubmissions =
  (formId: string) =>
  (dispatch: AppDispatch): Promise<unknown> =>
    dispatch(
      find(FORM_SUBMISSIONS_SCHEMA, '', { formId, query: { type: FORM_SUBMISSIONS_SCHEMA } }),
    );
