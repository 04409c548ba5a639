import { isSuccessful } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import { sendOnce } from '~/extensions/marivo.pelnova/app/services/requests/sendOnce';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { find, isValid } from '~/platform/resource-store';
import { FORM_DATA_SCHEMA, FORM_SUBMISSIONS_SCHEMA } from '../const';
import { getFormSubmissions } from './selectors';
import type { FormSubmission } from './types';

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

/**
 * Whether the backend has got another submission than `known`; nothing when nobody can say, since
 * either list could not be loaded.
 */
export const hasNewSubmission =
  (formId: string, known: FormSubmission[]) =>
  async (dispatch: AppDispatch, getState: () => object): Promise<boolean> => {
    await dispatch(fetchFormSubmissions(formId)).catch(() => undefined);
    const submissions = getFormSubmissions(getState(), formId);
    return isValid(known) && isValid(submissions) && submissions.length > known.length;
  };

/** Sends a filled-in form, for a guest without a name. Once it is taken, the answer's text doesn't matter. */
export const sendForm = (formId: string, body: FormData) => async (_dispatch: AppDispatch) => {
  const response = await sendOnce('/customer-relationships/{clientId}/forms/{formId}/', {
    method: 'POST',
    params: { formId },
    body,
  });
  const { status, statusText } = response;
  if (!isSuccessful(response)) {
    const message = `Request failed. Status: ${status}, Reason: ${statusText}`;
    throw Object.assign(new Error(message), { status });
  }
};
