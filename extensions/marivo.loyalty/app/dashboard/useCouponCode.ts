import { useCallback } from 'react';
import { delay } from '~/extensions/marivo.pelnova/app/services/timing';
import { DOUBLE_PRESS, useSingleRun } from '~/extensions/marivo.pelnova/app/services/useSingleRun';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { redeemCoupon } from '../collecting/redeemCoupon';

/** The redemption of typed coupon codes: one at a time, however often the member presses. */
export function useCouponCode(clientId?: string) {
  const dispatch = useAppDispatch();
  const { isRunning: isRedeeming, run } = useSingleRun();

  const redeem = useCallback(
    (code: string | undefined, onRedeemed: () => void) =>
      run(async () => {
        const pause = delay(DOUBLE_PRESS);
        // What is pasted or suggested often ends with a blank.
        await dispatch(redeemCoupon(code?.trim(), clientId));
        onRedeemed();
        // By now the field is empty, and a second press would complain about that.
        await pause;
      }),
    [run, dispatch, clientId],
  );
  return { isRedeeming, redeem };
}

export type CouponCode = ReturnType<typeof useCouponCode>;
