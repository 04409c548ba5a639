import { getActionMessage } from '~/extensions/marivo.loyalty/app/collecting/modals';
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import {
  mayHaveArrived,
  showUnanswered,
} from '~/extensions/marivo.pelnova/app/services/requests/sendOnce';
import { showAlertWithTime } from '~/extensions/marivo.pelnova/app/services/showAlertWithTime';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import { errorMessages, errorTitles } from './errorTexts';
import { type ReceiptPhoto, receiptApi } from './receiptApi';

/** Leaves the screen; with true the points are loaded anew. */
type Exit = (reload?: boolean) => void;

function showStatus(failure: unknown, exit: Exit) {
  Alert.alert(getErrorTitle(failure, errorTitles), getErrorMessage(failure, errorMessages), [
    { text: 'Ok', onPress: () => exit() },
  ]);
}

/** Only the status of an answer counts: the tables know the 201 of an accepted upload. */
const getStatus = (failure: unknown) => {
  const { status } = (failure ?? {}) as Partial<Response>;
  return typeof status === 'number' ? { status } : failure;
};

/**
 * Without an answer the photo may have arrived: sent again, it would be checked twice. An answer
 * without a body still tells by its status that it has.
 */
function showLost(failure: unknown, what: 'photo' | 'archive', exit: Exit) {
  const wasTaken = (failure as Partial<Response> | undefined)?.ok === true;
  if (!wasTaken && mayHaveArrived(failure)) {
    showUnanswered(I18n.t(ext(`unanswered.${what}`)), () => exit());
  } else showStatus(getStatus(failure), exit);
}

export async function uploadReceipt(
  photo: ReceiptPhoto,
  userMessage: string,
  productCount: number | undefined,
  exit: Exit,
) {
  try {
    const { response, responseJson } = await receiptApi.upload({
      ...photo,
      user_message: userMessage || undefined,
      product_count: productCount,
    });
    if (Object.keys(responseJson.actions ?? {}).length > 0) {
      Alert.alert('Info', getActionMessage(responseJson.actions), [
        { text: 'Ok', onPress: () => exit(true) },
      ]);
    } else if (responseJson.code === 'RECEIPT_THROTTLE_LIMIT_REACHED') {
      const title = ext('receiptLimitReachedDialogTitle');
      const withTimeWait = ext('receiptLimitReachedWithTimeWaitDialogText');
      showAlertWithTime(responseJson.wait, title, { noTimeWait: title, withTimeWait }, () =>
        exit(),
      );
    } else {
      showStatus(getStatus(response), exit);
    }
  } catch (failure) {
    showLost(failure, 'photo', exit);
  }
}

export async function archiveReceipt(photo: ReceiptPhoto, exit: Exit) {
  try {
    const { response } = await receiptApi.archive(photo);
    if (response.ok) exit();
    else showStatus(getStatus(response), exit);
  } catch (failure) {
    showLost(failure, 'archive', exit);
  }
}

/** Tells the member to fill in the number of products. */
export const askForProductCount = () =>
  Alert.alert(
    I18n.t(ext('invoiceSubmitScreen.noProductCountTitle')),
    I18n.t(ext('invoiceSubmitScreen.noProductCountText')),
  );
