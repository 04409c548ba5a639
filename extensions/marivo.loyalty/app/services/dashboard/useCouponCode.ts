import { useState } from 'react';
import { useSingleRun } from '~/extensions/marivo.pelnova/app/services/useSingleRun';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { redeemCoupon } from '../redeemCoupon';

/** A typed coupon code and its redemption: one at a time, however often the member presses. */
export function useCouponCode(clientId?: string) {
  const dispatch = useAppDispatch();
  const [code, setCode] = useState<string>();
  const { isRunning: isRedeeming, run } = useSingleRun();

  const redeem = () =>
    run(async () => {
      await dispatch(redeemCoupon(code, clientId));
      setCode(undefined);
    });
  return { code, setCode, isRedeeming, redeem };
}

export type CouponCode = ReturnType<typeof useCouponCode>;
