import {
  getActionMessage,
  type PointsEventResponse,
} from '~/extensions/marivo.loyalty/app/collecting/modals';
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import {
  findNewEntry,
  type OrderList,
} from '~/extensions/marivo.pelnova/app/services/requests/orderLists';
import {
  type NotDone,
  placeOrder,
} from '~/extensions/marivo.pelnova/app/services/requests/placeOrder';
import { sendOrder } from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';
import { showUnknown } from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import { showAlertWithTime } from '~/extensions/marivo.pelnova/app/services/showAlertWithTime';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { expire } from '~/platform/resource-store';
import { ext } from '../const';
import {
  type ArchivedReceipt,
  fetchArchivedReceipts,
  getArchivedReceipts,
} from '../state/receipts';
import { RECEIPT_ARCHIVE_SCHEMA } from '../state/schemas';
import { errorMessages, errorTitles } from './errorTexts';

export interface ReceiptPhoto {
  /** The picture in Base64. */
  image: string;
  exif?: object;
}

interface Ways {
  /** Leaves the screen; with true the points are loaded anew. */
  exit(reload?: boolean): void;
  /** After a try that has not left the phone, which leaves the photo for another one. */
  stay(): void;
}

type UploadAnswer = Pick<PointsEventResponse, 'code' | 'wait' | 'actions'>;

/** The end of a photo tells it from others, and is short enough to be kept. */
const getKey = (what: string, { image }: ReceiptPhoto) =>
  `${what} ${image.length} ${image.slice(-200)}`;

const sendPhoto = (path: string, body: object) =>
  sendOrder<UploadAnswer>(path, { body }, () => true);

/** The tables know the 201 of an accepted upload. */
function showStatus(failure: unknown, onPress: () => void) {
  Alert.alert(getErrorTitle(failure, errorTitles), getErrorMessage(failure, errorMessages), [
    { text: 'Ok', onPress },
  ]);
}

function showFailure(placed: NotDone<unknown>, lookAt: 'answer' | 'list', { exit, stay }: Ways) {
  if (placed.verdict === 'unknown') showUnknown(0, { lookAt, onPress: () => exit() });
  else if (placed.verdict === 'notSent') showStatus(placed.failure, stay);
  // Of other answers only the status counts.
  else showStatus({}, () => exit());
}

/** Sends the photo of a receipt for points, which somebody checks later; tells the outcome. */
export const uploadReceipt =
  (photo: ReceiptPhoto, userMessage: string, productCount: number | undefined, ways: Ways) =>
  async (_dispatch: AppDispatch) => {
    const placed = await placeOrder<UploadAnswer>({
      key: getKey('photo', photo),
      send: () =>
        sendPhoto('/receipt/upload/', {
          ...photo,
          user_message: userMessage || undefined,
          product_count: productCount,
        }),
      // Nothing shows there before the photo has been checked.
      find: async () => undefined,
    });
    const { exit } = ways;
    const refusal = placed.verdict === 'refused' ? placed.failure : {};
    const answer: UploadAnswer = placed.verdict === 'done' ? placed.answer : refusal;
    if (Object.keys(answer.actions ?? {}).length > 0) {
      Alert.alert('Info', getActionMessage(answer.actions), [
        { text: 'Ok', onPress: () => exit(true) },
      ]);
    } else if (answer.code === 'RECEIPT_THROTTLE_LIMIT_REACHED') {
      const title = ext('receiptLimitReachedDialogTitle');
      const withTimeWait = ext('receiptLimitReachedWithTimeWaitDialogText');
      showAlertWithTime(answer.wait, title, { noTimeWait: title, withTimeWait }, () => exit());
    } else if (placed.verdict === 'done') showStatus({ status: placed.status }, () => exit());
    else showFailure(placed, 'answer', ways);
  };

export const receiptArchive: OrderList<ArchivedReceipt[]> = {
  name: 'receipt archive',
  async load(dispatch, getState) {
    await dispatch(fetchArchivedReceipts());
    return getArchivedReceipts(getState());
  },
};

/** Keeps the photo of a receipt for the member, and tells a failure. */
export const archiveReceipt =
  (photo: ReceiptPhoto, ways: Ways) => async (dispatch: AppDispatch) => {
    // Also for the next run, should the app end before the answer.
    dispatch(expire(RECEIPT_ARCHIVE_SCHEMA));
    const placed = await placeOrder<object, ArchivedReceipt[]>({
      key: getKey('archive', photo),
      send: () => sendPhoto('/receipt/archive/', photo),
      list: receiptArchive,
      find: (before, others) => dispatch(findNewEntry(receiptArchive, before, others)),
    });
    if (placed.verdict === 'done') ways.exit();
    else showFailure(placed, 'list', ways);
  };

/** Tells the member to fill in the number of products. */
export const askForProductCount = () =>
  Alert.alert(
    I18n.t(ext('invoiceSubmitScreen.noProductCountTitle')),
    I18n.t(ext('invoiceSubmitScreen.noProductCountText')),
  );
