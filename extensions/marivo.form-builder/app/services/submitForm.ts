import { isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import {
  findNewEntry,
  type OrderList,
} from '~/extensions/marivo.pelnova/app/services/requests/orderLists';
import { placeOrder } from '~/extensions/marivo.pelnova/app/services/requests/placeOrder';
import { sendOrder } from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';
import { showUnknown } from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { fetchFormSubmissions } from '../state/actions';
import { getFormSubmissions } from '../state/selectors';
import type { AppForm, FormSubmission } from '../state/types';
import { errorMessages, errorTitles } from './errorTexts';
import { getSubmissionBody } from './formBody';
import type { FormValues } from './formValues';

/** What the member has sent with the form. */
export const submissionsOf = (formId: string): OrderList<FormSubmission[]> => ({
  name: `submissions of ${formId}`,
  async load(dispatch, getState) {
    await dispatch(fetchFormSubmissions(formId));
    return getFormSubmissions(getState(), formId);
  },
});

/**
 * Sends a filled-in form, for a guest without a name. Gives whether it has arrived; if not, the
 * member has been told. `onLate` is called when it turns out later that it has.
 */
export const submitForm =
  ({ id, form_definition: definition }: AppForm, data: FormValues, onLate: () => void) =>
  async (dispatch: AppDispatch, getState: () => object): Promise<boolean> => {
    const isMember = isAuthenticated(getState());
    const submissions = isMember ? submissionsOf(id) : undefined;
    const placed = await placeOrder<object, FormSubmission[]>({
      // With other answers it's another one.
      key: `form ${id} ${JSON.stringify(data)}`,
      send: () =>
        sendOrder(
          '/customer-relationships/{clientId}/forms/{formId}/',
          { params: { formId: id }, body: getSubmissionBody(data, definition) },
          // Once it is taken, the answer's text doesn't matter.
          () => true,
        ),
      list: submissions,
      find: async (before, others) =>
        submissions && dispatch(findNewEntry(submissions, before, others)),
      onLate: (answer) => answer && onLate(),
    });
    if (placed.verdict === 'unknown') {
      const hasHistory = isMember && !definition?.hide_form_submission_history;
      showUnknown(placed.wait, { lookAt: hasHistory ? 'list' : 'nothing' });
    } else if (placed.verdict !== 'done') {
      const code = 'UNEXPECTED_ERROR';
      Alert.alert(getErrorTitle(code, errorTitles), getErrorMessage(code, errorMessages));
    }
    return placed.verdict === 'done';
  };
