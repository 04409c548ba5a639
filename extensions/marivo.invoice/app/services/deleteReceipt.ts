/*
 * Sends the deletion as an order and judges it twice: by the verdict of placeOrder and by whether
 * the reloaded list still holds the receipt. An unknown verdict ends early with its own notice, so
 * the failure alert is left for the cases where neither check speaks for success.
 */
import { placeOrder } from '~/extensions/marivo.pelnova/app/services/requests/placeOrder';
import { sendOrder } from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';
import { showUnknown } from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import { fetchArchivedReceipts, getArchivedReceipts } from '../state/receipts';

const text = textsOf(ext('receiptArchiveListScreen'));

/** Takes a receipt out of the archive, loads the list and tells a failure; never rejects. */
export const deleteReceipt =
  (id: string) => async (dispatch: AppDispatch, getState: () => object) => {
    // Gives an object when the receipt is gone and undefined when it is still listed. Deleting a
    // from a and b gives {} once the list holds only b. The state is read after the awaited load,
    // not before.
    const findGone = async () => {
      await dispatch(fetchArchivedReceipts());
      return getArchivedReceipts(getState()).some((receipt) => receipt.id === id) ? undefined : {};
    };
    const placed = await placeOrder<object>({
      key: `delete receipt ${id}`,
      isCountedOnce: true,
      send: () =>
        sendOrder('/receipt/archive/{id}/', { method: 'DELETE', params: { id } }, () => true),
      find: findGone,
    });
    if (placed.verdict === 'unknown') {
      showUnknown(placed.wait, { lookAt: 'list' });
      return;
    }
    // What is gone already is refused, too.
    const isGone = await findGone().catch(() => undefined);
    // A verdict of done is enough even if the reload fails. Any other verdict with a failed reload
    // leaves isGone undefined and shows the alert.
    if (placed.verdict !== 'done' && !isGone) {
      Alert.alert(text('deleteErrorTitle'), text('deleteErrorMessage'));
    }
  };
