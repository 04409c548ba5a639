import { callBackend } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { isSuccessful } from '~/extensions/marivo.pelnova/app/services/requests/responses';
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

/** Sends a filled-in form, for a guest without a name. Once it is taken, the answer's text doesn't matter. */
export const sendForm = (formId: string, body: FormData) => async (_dispatch: AppDispatch) => {
  const response = await callBackend('/customer-relationships/{clientId}/forms/{formId}/', {
    method: 'POST',
    params: { formId },
    body,
  });
  const { status, statusText } = response;
  if (!isSuccessful(response)) {
    throw new Error(`Request failed. Status: ${status}, Reason: ${statusText}`);
  }
};
