/*
 * Turns the answer to a redemption into what the member sees. A reward redeemed in a shop goes to
 * showPaidReward, with its promo codes or after its voucher has been started; the other ways end
 * in an alert. Both paths hand over the same finish callback, so onFinish gets the same event
 * whichever was taken.
 */
import type {
  LocationIdentifier,
  RedemptionAnswer,
} from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { ext } from '../../const';
import type { PromoRecord } from '../../state/types';
import { showPaidReward } from '../vouchers/paidReward';
import { startVoucher } from '../vouchers/voucher';
import type { Order } from './order';

/** What a redemption has brought. Promo codes stand in place of a voucher. */
export type Redeemed = RedemptionAnswer<Partial<PromoRecord>>;

export type OnFinish = (event: LocationIdentifier) => void;

const text = textsOf(ext());

function getSuccessAlert({ reward, way }: Order) {
  if (way === 'direct') {
    return {
      title: text('bountyDetailsScreen.alertBountyRedeemedTitle'),
      message: text('bountyDetailsScreen.alertBountyRedeemedMessage'),
      button: 'OK',
    };
  }
  return {
    title: text('redeemShippingRewardScreen.redeemSuccessAlertTitle'),
    message:
      reward.redeem_success_alert_text || text('redeemShippingRewardScreen.redeemSuccessAlertText'),
    button: text('redeemShippingRewardScreen.redeemSuccessAlertConfirmText'),
  };
}

/** Shows what the points have brought, wherever the member is by now. */
export const showRedemption =
  (order: Order, { promo_code, fetched_bounty: record }: Redeemed, onFinish?: OnFinish) =>
  async (dispatch: AppDispatch) => {
    const { reward, way } = order;
    // An answer without a record still finishes, with an empty id.
    const finish = () => onFinish?.({ fetched_bounty_id: record?.id ?? '' });
    if (way !== 'inShop') {
      const { title, message, button } = getSuccessAlert(order);
      // Of several that were paid for behind the app, each is told.
      const options = { cancelable: false, isOutcome: true };
      Alert.alert(title, message, [{ text: button, onPress: finish }], options);
      return;
    }
    // Needs both parts: with promo_code but no record, codes stays undefined and a voucher is
    // started instead.
    const codes = promo_code && record ? (record as PromoRecord) : undefined;
    // Awaited, so that the reward is shown only after the voucher has been started.
    if (!codes) await startVoucher(order, record);
    dispatch(showPaidReward({ reward, codes, onClose: finish }));
  };
