import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { redeemCoupon } from '../redeemCoupon';

/** A typed coupon code and its redemption: one at a time, however often the member presses. */
export function useCouponCode(clientId?: string) {
  const dispatch = useDispatch() as (action: unknown) => any;
  const [code, setCode] = useState<string>();
  const [isRedeeming, setIsRedeeming] = useState(false);
  const isBusy = useRef(false);

  const redeem = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsRedeeming(true);
    await dispatch(redeemCoupon(code, clientId));
    isBusy.current = false;
    setIsRedeeming(false);
    setCode(undefined);
  };
  return { code, setCode, isRedeeming, redeem };
}

export type CouponCode = ReturnType<typeof useCouponCode>;
