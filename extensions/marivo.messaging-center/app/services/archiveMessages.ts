/*
 * Archives one message or all of them on the backend and reduces the outcome to a boolean for the
 * caller. placeOrder gets two functions for this: one sends the request, the other loads the inbox
 * again and looks whether the messages have gone. Success is a finished order, or a refused one
 * whose messages are no longer there.
 */
import { placeOrder } from '~/extensions/marivo.pelnova/app/services/requests/placeOrder';
import { sendOrder } from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';
import { showUnknown } from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { find } from '~/platform/resource-store';
import { ext } from '../const';
import { MESSAGES_SCHEMA } from '../state/actions';
import { getMessages } from '../state/selectors';

/** Removes one message, or all, from the inbox. Shows a failure and tells whether it worked. */
export const archiveMessages =
  (id?: string | number) =>
  async (dispatch: AppDispatch, getState: () => object): Promise<boolean> => {
    const getIds = () => (getMessages(getState()) ?? []).map((entry) => entry.id);
    // Fixed before the request goes out, so later arrivals don't count. If 1 and 2 are removed
    // while 3 comes in, the new inbox holds only 3 and both count as gone.
    const removed = id === undefined ? getIds() : [id];
    const findGone = async () => {
      await dispatch(find(MESSAGES_SCHEMA));
      return getIds().some((left) => removed.includes(left)) ? undefined : {};
    };
    const placed = await placeOrder<object>({
      key: `archive ${id ?? 'all'}`,
      isCountedOnce: true,
      send: () =>
        sendOrder(
          id === undefined ? '/messaging/' : '/messaging/{id}/',
          { method: 'PATCH', params: { id }, body: { archived: true } },
          () => true,
        ),
      find: findGone,
    });
    if (placed.verdict === 'done') return true;
    if (placed.verdict === 'unknown') {
      showUnknown(placed.wait, { lookAt: 'list' });
      return false;
    }
    // What is gone already is refused, too.
    if (placed.verdict === 'refused' && (await findGone().catch(() => undefined))) return true;
    // Reached by a refusal when a message is still there or the lookup failed, and by any verdict
    // not handled above.
    Alert.alert(
      I18n.t(ext('messageListScreen.deleteErrorTitle')),
      I18n.t(ext('messageListScreen.deleteErrorMessage')),
    );
    return false;
  };
