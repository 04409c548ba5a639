/*
 * Shows the paid reward held in the store: with codes in the promo modal, without them in the
 * voucher modal. Independently of that, it settles open redemptions as soon as a member is known
 * and whenever the app becomes active again.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { getAppSettings, getUser } from '~/extensions/marivo.auth/app/state/selectors';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { AppState } from '~/platform/device/system';
import { getPaidReward } from '../../state/selectors';
import { settleOpenRedemptions } from '../redemption/redeemReward';
import { PromoModal } from './PromoModal';
import { closePaidReward } from './paidReward';
import { VoucherModal } from './VoucherModal';

/** Above all screens: what was paid for is seen, also by a member who has gone elsewhere. */
export function PaidRewardLayer() {
  const dispatch = useAppDispatch();
  const appSettings = useSelector(getAppSettings) ?? {};
  const memberId = useSelector(getUser)?.id;
  const paid = useSelector(getPaidReward);

  // A change of member removes the old listener and settles anew for the next one. Without a
  // member id neither happens.
  useEffect(() => {
    if (!memberId) return;
    const settle = () => dispatch(settleOpenRedemptions());
    settle();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') settle();
    });
    return () => subscription.remove();
  }, [memberId, dispatch]);

  if (!paid) return null;
  // `paid` is the record of this render, so its onClose can still be called after the dispatch has
  // changed the store.
  const close = () => {
    dispatch(closePaidReward());
    paid.onClose?.();
  };
  return paid.codes ? (
    // The answer to a payment may leave out what was paid for.
    <PromoModal
      fetchedBounty={{ ...paid.codes, bounty: paid.codes.bounty ?? paid.reward }}
      onFinishPressed={close}
    />
  ) : (
    <VoucherModal
      key={paid.reward.id}
      appSettings={appSettings}
      bounty={paid.reward}
      onFinishPressed={close}
    />
  );
}
