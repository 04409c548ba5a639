import { getUser } from '~/extensions/marivo.auth/app/state/selectors';
import { loyaltyApi } from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { ext } from '../../const';
import type { PromoRecord } from '../../state/types';
import { reloadAfterSpending } from '../reloadAfterSpending';
import { countRedemptions, findOutcome } from './findOutcome';
import {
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
};
const REFUSALS: Record<Order['way'], Record<string, string>> = {
  inShop: IN_SHOP,
  direct: IN_SHOP,
  byPost: {
    title: 'redeemShippingRewardScreen.alertTitleError',
    BOUNTY_NOT_REDEEMABLE: 'redeemShippingRewardScreen.alertBountyNotRedeemable',
    LIMIT_REACHED: 'redeemShippingRewardScreen.limitReachedError',
    other: 'redeemShippingRewardScreen.alertBountyNotValid',
  },
};

/** A redemption that hasn't been counted after so many milliseconds won't be any more. */
const LONGEST_WORK = 60_000;
/** Milliseconds until the backend is asked again whether it has got that far. */
const PAUSE = 5000;

/** Rewards whose answer this run of the app still waits for. */
const underWay = new Set<string>();

const alert = (title: string, message: string) =>
  Alert.alert(I18n.t(ext(title)), I18n.t(ext(message)));

function explainRefusal(way: Order['way'], code = '') {
  const texts = REFUSALS[way];
  alert(texts.title, Object.hasOwn(texts, code) ? texts[code] : texts.other);
}

/** Sends the order. Gives what the answer says, and nothing when it says neither yes nor no. */
async function send(order: Order, formValues?: FormValues) {
  try {
    const body = getRedemptionBody(order.reward, getOrderFields(order), formValues);
    const answer = await loyaltyApi.redeemBounty<Partial<PromoRecord>>(body);
    if (answer?.success || answer?.success === false || answer?.code) return answer;
  } catch {
    // The request may have arrived all the same.
  }
  console.debug('The redemption has no readable answer');
  return undefined;
}

const settle =
  ({ order, onFinish }: OpenRedemption, redeemed: Redeemed) =>
  async (dispatch: AppDispatch) => {
    await dispatch(showRedemption(order, redeemed, onFinish));
    await forgetRedemption(order.reward.id);
    dispatch(reloadAfterSpending(order.reward));
  };

/** Without an answer the points may be gone: whether they are, the backend's count tells. */
const settleByCount =
  (open: OpenRedemption) =>
  async (dispatch: AppDispatch): Promise<boolean> => {
    const redeemed = await dispatch(findOutcome(open));
    if (redeemed) await dispatch(settle(open, redeemed));
    return redeemed !== undefined;
  };

const redeem =
  (order: Order, onFinish: OnFinish, formValues?: FormValues) =>
  async (dispatch: AppDispatch, getState: () => object): Promise<boolean> => {
    const { reward, way } = order;
    const member = getUser(getState())?.id;
    const tellUnknown = () => {
      alert('redemptionUnknown.title', 'redemptionUnknown.message');
      dispatch(settleSoon());
      dispatch(reloadAfterSpending(reward));
      return false;
    };
    try {
      const earlier = (await getOpenRedemptions(member)).find(
        (open) => open.order.reward.id === reward.id,
      );
      if (earlier && (await dispatch(settleByCount({ ...earlier, onFinish })))) return true;

      const open = {
        // What is kept on the device needs no address.
        order: { ...order, address: undefined },
        member,
        onFinish,
        sentAt: Date.now(),
        count: countRedemptions(getState(), reward),
      };
      await rememberRedemption(open);
      const answer = await send(order, formValues);
      if (!answer) return (await dispatch(settleByCount(open))) || tellUnknown();
      if (answer.success) {
        const hasCodes = Boolean(answer.promo_code && answer.fetched_bounty);
        await dispatch(settle(open, { record: answer.fetched_bounty, hasCodes }));
        return true;
      }
      await forgetRedemption(reward.id);
      explainRefusal(way, answer.code);
      return false;
    } catch {
      return tellUnknown();
    }
  };

/**
 * Redeems a reward and tells the outcome, the same for every way of getting it; never rejects.
 * Gives whether the member has it. `onFinish` is called when they have seen it.
 */
export const redeemReward =
  (order: Order, onFinish: OnFinish, formValues?: FormValues) =>
  async (dispatch: AppDispatch): Promise<boolean> => {
    const { id } = order.reward;
    if (underWay.has(id)) return false;
    underWay.add(id);
    try {
      return await dispatch(redeem(order, onFinish, formValues));
    } finally {
      underWay.delete(id);
    }
  };

let nextCheck: ReturnType<typeof setTimeout> | undefined;

const settleSoon = () => (dispatch: AppDispatch) => {
  clearTimeout(nextCheck);
  nextCheck = setTimeout(() => dispatch(settleOpenRedemptions()), PAUSE);
};

const settleLate = (open: OpenRedemption) => async (dispatch: AppDispatch) => {
  const { id } = open.order.reward;
  if (underWay.has(id)) return;
  underWay.add(id);
  try {
    if (await dispatch(settleByCount(open))) return;
    if (Date.now() - open.sentAt > LONGEST_WORK) await forgetRedemption(id);
    else dispatch(settleSoon());
  } catch {
    console.debug('What became of a redemption is asked again later');
    dispatch(settleSoon());
  } finally {
    underWay.delete(id);
  }
};

/** Brings what was paid for before the app ended or lost its connection. */
export const settleOpenRedemptions =
  () => async (dispatch: AppDispatch, getState: () => object) => {
    for (const open of await getOpenRedemptions(getUser(getState())?.id)) {
      await dispatch(settleLate(open));
    }
  };
