import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { fetchCustomerRelationship, fetchFetchedPromoBounties } from '../../state/actions';
import { getFetchedPromoBounties } from '../../state/selectors';
import { reloadReward } from '../reloadReward';
import { countRedemptions } from '../rewardList';
import { rewardTypes } from '../rewardRecord';
import { findPromoRecord } from '../vouchers/promoRecord';
import type { OpenRedemption } from './openRedemptions';
import type { Redeemed } from './showRedemption';

/**
 * What a redemption without an answer has brought, told as the answer would have; nothing when it
 * hasn't taken place, null when the reward isn't counted. Rejects when the backend doesn't tell.
 */
export const findOutcome =
  ({ order: { reward, variations }, count }: OpenRedemption) =>
  async (dispatch: AppDispatch, getState: () => object): Promise<Redeemed | undefined | null> => {
    if (count === null) {
      // Only the member's points may tell, and nobody waits for those.
      dispatch(fetchCustomerRelationship()).catch(() => undefined);
      return null;
    }
    const now = countRedemptions(await dispatch(reloadReward(reward)));
    if (now === undefined) return null;
    if (now <= count) return undefined;
    if (reward.reward_type !== rewardTypes.PROMO_CODE) return { fetched_bounty: { variations } };
    await dispatch(fetchFetchedPromoBounties());
    const record = findPromoRecord(getFetchedPromoBounties(getState()), reward);
    return {
      promo_code: true,
      fetched_bounty: record ?? { bounty: reward, fetched_promo_codes: [] },
    };
  };
