import { delay } from '~/extensions/marivo.pelnova/app/services/timing';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { fetchBounties, fetchFetchedPromoBounties } from '../../state/actions';
import { getBounties, getFetchedPromoBounties } from '../../state/selectors';
import type { Bounty, PromoRecord } from '../../state/types';
import { findReward } from '../findReward';
import { rewardTypes } from '../rewardRecord';
import type { OpenRedemption } from './openRedemptions';
import type { Redeemed } from './showRedemption';

/** Seconds: the member waits. */
const LONGEST_LOAD = 10;

const inTime = (load: Promise<unknown>) =>
  Promise.race([
    load,
    delay(LONGEST_LOAD).then(() => Promise.reject(new Error('No answer in time'))),
  ]);

/** How often the member has redeemed the reward, as the reward list knows it now. */
export function countRedemptions(state: object, given: Bounty): number {
  const reward = findReward(getBounties(state), given.id) ?? given;
  return reward.redeem_count ?? reward.time_range_redeem_count ?? 0;
}

function findNewest(records: unknown, { id }: Bounty): PromoRecord | undefined {
  const list: PromoRecord[] = Array.isArray(records) ? records : [];
  return list
    .filter(({ bounty }) => String(bounty?.id) === String(id))
    .sort((a, b) => String(b.created).localeCompare(String(a.created)))[0];
}

/**
 * What a redemption without an answer has brought; nothing when it hasn't taken place. Rejects
 * when the backend doesn't tell.
 */
export const findOutcome =
  ({ order: { reward, variations }, count }: OpenRedemption) =>
  async (dispatch: AppDispatch, getState: () => object): Promise<Redeemed | undefined> => {
    await inTime(dispatch(fetchBounties()));
    if (countRedemptions(getState(), reward) <= count) return undefined;
    if (reward.reward_type !== rewardTypes.PROMO_CODE) return { record: { variations } };
    await inTime(dispatch(fetchFetchedPromoBounties()));
    const record = findNewest(getFetchedPromoBounties(getState()), reward);
    return { hasCodes: true, record: record ?? { bounty: reward, fetched_promo_codes: [] } };
  };
