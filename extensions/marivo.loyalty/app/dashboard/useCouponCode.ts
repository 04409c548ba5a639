import { useCallback } from 'react';
import { useSingleRun } from '~/extensions/marivo.pelnova/app/services/useSingleRun';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { redeemCoupon } from '../collecting/redeemCoupon';

/** The redemption of typed coupon codes: one at a time, however often the member presses. */
export function useCouponCode(clientId?: string) {
  const dispatch = useAppDispatch();
  const { isRunning: isRedeeming, run } = useSingleRun();

  const redeem = useCallback(
    (code: string | undefined, onRedeemed: () => void) =>
      run(async () => {
        await dispatch(redeemCoupon(code, clientId));
        onRedeemed();
      }),
    [run, dispatch, clientId],
  );
  return { isRedeeming, redeem };
}

export type CouponCode = ReturnType<typeof useCouponCode>;
