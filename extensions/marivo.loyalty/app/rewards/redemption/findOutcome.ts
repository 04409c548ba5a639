import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { fetchFetchedPromoBounties } from '../../state/actions';
import { getFetchedPromoBounties } from '../../state/selectors';
import type { Bounty } from '../../state/types';
import { reloadReward } from '../reloadReward';
import { rewardTypes } from '../rewardRecord';
import { findPromoRecord } from '../vouchers/promoRecord';
import type { OpenRedemption } from './openRedemptions';
import type { Redeemed } from './showRedemption';

/** How often the member has redeemed the reward. */
export const countRedemptions = (reward: Bounty) =>
  reward.redeem_count ?? reward.time_range_redeem_count ?? 0;

/**
 * What a redemption without an answer has brought, told as the answer would have; nothing when it
 * hasn't taken place. Rejects when the backend doesn't tell.
 */
export const findOutcome =
  ({ order: { reward, variations }, count }: OpenRedemption) =>
  async (dispatch: AppDispatch, getState: () => object): Promise<Redeemed | undefined> => {
    const now = await dispatch(reloadReward(reward));
    if (countRedemptions(now ?? reward) <= count) return undefined;
    if (reward.reward_type !== rewardTypes.PROMO_CODE) return { fetched_bounty: { variations } };
    await dispatch(fetchFetchedPromoBounties());
    const record = findPromoRecord(getFetchedPromoBounties(getState()), reward);
    return {
      promo_code: true,
      fetched_bounty: record ?? { bounty: reward, fetched_promo_codes: [] },
    };
  };
