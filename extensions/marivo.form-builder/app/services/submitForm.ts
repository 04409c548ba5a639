import { isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import { placeOrder } from '~/extensions/marivo.pelnova/app/services/requests/placeOrder';
import { sendOrder } from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';
import { showUnknown } from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { isValid } from '~/platform/resource-store';
import { fetchFormSubmissions } from '../state/actions';
import { getFormSubmissions } from '../state/selectors';
import type { AppForm } from '../state/types';
import { errorMessages, errorTitles } from './errorTexts';
import { getSubmissionBody } from './formBody';
import type { FormValues } from './formValues';

/** Not a number when nobody can say, which is neither more nor less than any other count. */
function countSubmissions(state: object, formId: string) {
  const submissions = getFormSubmissions(state, formId);
  return isValid(submissions) ? submissions.length : Number.NaN;
}

/**
 * Sends a filled-in form, for a guest without a name. Gives whether it has arrived; if not, the
 * member has been told. `onLate` is called when it turns out later that it has.
 */
export const submitForm =
  ({ id, form_definition: definition }: AppForm, data: FormValues, onLate: () => void) =>
  async (dispatch: AppDispatch, getState: () => object): Promise<boolean> => {
    const isMember = isAuthenticated(getState());
    const known = countSubmissions(getState(), id);
    const placed = await placeOrder<object>({
      // With other answers it's another one.
      key: `form ${id} ${JSON.stringify(data)}`,
      send: () =>
        sendOrder(
          '/customer-relationships/{clientId}/forms/{formId}/',
          { params: { formId: id }, body: getSubmissionBody(data, definition) },
          // Once it is taken, the answer's text doesn't matter.
          () => true,
        ),
      async find() {
        if (!isMember) return undefined;
        await dispatch(fetchFormSubmissions(id));
        return countSubmissions(getState(), id) > known ? {} : undefined;
      },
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
