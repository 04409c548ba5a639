import { getUser, isSessionRefused } from '~/extensions/marivo.auth/app/state/selectors';
import { ANSWER_TIMEOUT } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { loyaltyApi } from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import {
  isOrderOpen,
  LONGEST_WORK,
} from '~/extensions/marivo.pelnova/app/services/requests/openOrders';
import {
  type NotDone,
  placeOrder,
} from '~/extensions/marivo.pelnova/app/services/requests/placeOrder';
import { showUnknown } from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import { resumeOrder } from '~/extensions/marivo.pelnova/app/services/requests/watchOrder';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { holdStart } from '~/platform/app-builder';
import { inTime } from '~/platform/device/in-time';
import { AppState } from '~/platform/device/system';
import { Alert } from '~/platform/kit';
import { ext } from '../../const';
import type { Bounty } from '../../state/types';
import { findReward } from '../findReward';
import { reloadAfterSpending } from '../reloadAfterSpending';
import { reloadReward } from '../reloadReward';
import { countRedemptions, noteRedemption, rewardList } from '../rewardList';
import { findOutcome } from './findOutcome';
import {
  findOpenRedemption,
  forgetRedemption,
  getOpenRedemptions,
  type OpenRedemption,
  rememberRedemption,
} from './openRedemptions';
import { getOrderFields, type Order } from './order';
import { type FormValues, getRedemptionBody } from './rewardForm';
import { type OnFinish, type Redeemed, showRedemption } from './showRedemption';

const IN_SHOP = {
  title: 'redeemInShopBountyScreen.alertErrorTitle',
  BOUNTY_NOT_REDEEMABLE: 'redeemInShopBountyScreen.alertBountyNotRedeemable',
  other: 'redeemInShopBountyScreen.alertBountyNotValid',
  failed: 'redeemInShopBountyScreen.alertErrorMessage',
};
const TEXTS: Record<Order['way'], Record<string, string>> = {
  inShop: IN_SHOP,
  direct: IN_SHOP,
  byPost: {
    title: 'redeemShippingRewardScreen.alertTitleError',
    BOUNTY_NOT_REDEEMABLE: 'redeemShippingRewardScreen.alertBountyNotRedeemable',
    LIMIT_REACHED: 'redeemShippingRewardScreen.limitReachedError',
    other: 'redeemShippingRewardScreen.alertBountyNotValid',
    failed: 'redeemShippingRewardScreen.alertUnknowError',
  },
};

function explain(placed: NotDone<Redeemed>, way: Order['way']) {
  if (placed.verdict === 'unknown') {
    showUnknown(placed.wait);
    return;
  }
  const texts = TEXTS[way];
  const code = placed.verdict === 'refused' ? placed.code : 'failed';
  const text = Object.hasOwn(texts, code) ? texts[code] : texts.other;
  Alert.alert(I18n.t(ext(texts.title)), I18n.t(ext(text)));
}

/** Milliseconds for which the member waits for what they have paid for. */
const LONGEST_CHECK = 2000;

const getKey = ({ id }: Bounty) => `redemption ${id}`;

let isInView = true;

/**
 * What nobody sees would count as told, and a voucher run out. So it waits for the return, for the next
 * start or, below the word that the login has ended, for the next login.
 */
const canTell = (state: object) =>
  isInView && AppState.currentState === 'active' && !isSessionRefused(state);

/** Android may end what the app shows and leave the script running: the next start brings the rest. */
export function leaveOpenRedemptions() {
  isInView = false;
}

const settle =
  (redemption: OpenRedemption, redeemed: Redeemed) =>
  async (dispatch: AppDispatch, getState: () => object) => {
    const { order, count, onFinish } = redemption;
    noteRedemption(order.reward, count, order.quantity);
    if (!canTell(getState())) {
      // The backend's list may not show it, and the network be gone by then.
      await rememberRedemption({ ...redemption, redeemed });
      return;
    }
    await dispatch(showRedemption(order, redeemed, onFinish));
    await forgetRedemption(redemption);
    dispatch(reloadAfterSpending(order.reward));
  };

/** How to ask later what became of a redemption. */
const describe = (redemption: OpenRedemption) => (dispatch: AppDispatch) => ({
  key: getKey(redemption.order.reward),
  list: rewardList,
  isAnswered: redemption.redeemed !== undefined,
  async find() {
    if (!redemption.redeemed) return dispatch(findOutcome(redemption));
    // Known already, but a request also tells whether the login still holds.
    const request = dispatch(reloadReward(redemption.order.reward));
    await inTime(request, LONGEST_CHECK).catch(() => undefined);
    return redemption.redeemed;
  },
  onLate(redeemed: Redeemed | undefined) {
    if (redeemed) dispatch(settle(redemption, redeemed));
    else forgetRedemption(redemption);
  },
});

const redeem =
  (order: Order, onFinish: OnFinish, formValues?: FormValues) =>
  async (dispatch: AppDispatch, getState: () => object): Promise<boolean> => {
    const { reward, way } = order;
    await dispatch(settleOpenRedemptions());
    const redemption: OpenRedemption = {
      // What is kept on the device needs no address.
      order: { ...order, address: undefined },
      member: getUser(getState())?.id,
      onFinish,
      sentAt: Date.now(),
      count: null,
    };
    const placed = await placeOrder({
      ...dispatch(describe(redemption)),
      costsPoints: true,
      async send(rewards) {
        redemption.count = countRedemptions(findReward(rewards, reward.id)) ?? null;
        await rememberRedemption(redemption);
        return loyaltyApi.redeemBounty(
          getRedemptionBody(reward, getOrderFields(order), formValues),
        );
      },
    });
    if (placed.isTold) return placed.verdict === 'done';
    if (placed.verdict === 'done') {
      // An earlier order may have brought it, with other choices.
      const open = findOpenRedemption(redemption);
      await dispatch(settle({ ...(open ?? redemption), onFinish }, placed.answer));
      return true;
    }
    if (!isOrderOpen(getKey(reward))) await forgetRedemption(redemption);
    if (placed.verdict === 'refused') dispatch(reloadAfterSpending(reward));
    explain(placed, way);
    return false;
  };

/**
 * Redeems a reward and tells the outcome, the same for every way of getting it; never rejects.
 * Gives whether the member has it. `onFinish` is called when they have seen it.
 */
export const redeemReward =
  (...order: Parameters<typeof redeem>) =>
  (dispatch: AppDispatch): Promise<boolean> => {
    const redeemed = dispatch(redeem(...order));
    // Perhaps nothing else ever tells of it.
    holdStart(redeemed);
    return redeemed;
  };

/** Brings what was paid for before the app ended or lost its connection. */
export const settleOpenRedemptions =
  () => async (dispatch: AppDispatch, getState: () => object) => {
    for (const redemption of await getOpenRedemptions(getUser(getState())?.id)) {
      const until = redemption.sentAt + ANSWER_TIMEOUT + LONGEST_WORK;
      resumeOrder(dispatch(describe(redemption)), until);
    }
  };
