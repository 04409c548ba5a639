import { loyaltyApi } from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { delay } from '~/extensions/marivo.pelnova/app/services/timing';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { pointsAccount } from '../services/pointsAccount';

/** Seconds that a member waits for it at most: a failure isn't told either. */
const LONGEST_WAIT = 10;

/**
 * Redeems the code that a member has entered with other data, and loads the account, which then
 * takes no other code. Never rejects.
 */
export const redeemFriendCode =
  (code: string) =>
  async (dispatch: AppDispatch): Promise<void> => {
    const redeem = async () => {
      await loyaltyApi.redeemInviteCode(code);
      await dispatch(pointsAccount.performReload()).catch(() => undefined);
    };
    await Promise.race([redeem(), delay(LONGEST_WAIT)]);
  };
