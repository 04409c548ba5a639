import type { LocationIdentifier } from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { ext } from '../../const';
import type { PromoRecord } from '../../state/types';
import { showPaidReward } from '../vouchers/paidReward';
import { startVoucher } from '../vouchers/voucher';
import type { Order } from './order';

/** What a redemption has brought. */
export interface Redeemed {
  record?: Partial<PromoRecord>;
  /** The record has promo codes, which stand in place of a voucher. */
  hasCodes?: boolean;
}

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
  (order: Order, { record, hasCodes }: Redeemed, onFinish?: OnFinish) =>
  async (dispatch: AppDispatch) => {
    const { reward, way } = order;
    const finish = () => onFinish?.({ fetched_bounty_id: record?.id ?? '' });
    if (way !== 'inShop') {
      const { title, message, button } = getSuccessAlert(order);
      Alert.alert(title, message, [{ text: button, onPress: finish }], { cancelable: false });
      return;
    }
    if (!hasCodes) await startVoucher(order, record);
    const codes = hasCodes ? (record as PromoRecord) : undefined;
    dispatch(showPaidReward({ reward, codes, onClose: finish }));
  };
