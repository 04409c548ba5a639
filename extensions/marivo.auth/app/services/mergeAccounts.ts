/*
 * Sends the request that merges two accounts, and can tell from the reloaded profile whether the
 * merge has taken place. The customer number is part of the order's key, so orders for different
 * numbers stay apart.
 */
import type { Outcome } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import {
  type Placed,
  placeOrder,
} from '~/extensions/marivo.pelnova/app/services/requests/placeOrder';
import { isSuccess, sendOrder } from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { getClientId, getUser } from '../state/selectors';
import { fetchUserProfile } from './loads';

/** Joins the member's account to the one of that number, which can be done once. */
export const mergeAccounts =
  (customerId: string, onLate: () => void) =>
  (dispatch: AppDispatch, getState: () => object): Promise<Placed<Outcome>> =>
    placeOrder<Outcome>({
      key: `merge ${customerId}`,
      isCountedOnce: true,
      send: () =>
        sendOrder(
          '/users/merge/',
          { query: { client_id: getClientId(getState()) }, body: { customer_id: customerId } },
          isSuccess,
        ),
      // The profile is loaded anew, since the state may still hold the record from before the
      // merge. While `is_mergeable` is set, the result is undefined: no merge found.
      async find() {
        await dispatch(fetchUserProfile());
        return getUser(getState())?.is_mergeable ? undefined : { success: true };
      },
      onLate: (answer) => answer && onLate(),
    });
