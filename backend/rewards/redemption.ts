/*
 * Carries out what a member does with a reward. refusalOf has to be asked before redeem, because
 * redeem checks nothing itself: it pays, raises the counters, lowers the stock and makes the
 * record. activate is the step before or instead of that, and sets a flag in the same rewardUses
 * entry that redeem counts in.
 */
import { day } from '~/backend/data/dates';
import { pay } from '~/backend/members/account';
import type { Member } from '~/backend/members/Member';
import { balanceFor, bountyFor, usageOf } from '~/backend/rewards/bountyFor';
import type { PromoRecord } from '~/backend/rewards/promoRecords';
import type { Reward } from '~/backend/rewards/Reward';

export interface Order {
  quantity: number;
  variations: PromoRecord['variations'];
}

/** The code that refuses the redemption, if any. */
export function refusalOf(member: Member, reward: Reward, { quantity }: Order) {
  const { redeem_count: count } = usageOf(member, reward);
  const { refusal } = reward.rules ?? {};
  // The reward's own refusal comes before the general checks, so its code is the one reported.
  // With after set to 2, a member who has redeemed twice gets it.
  if (refusal && count >= refusal.after) return refusal.code;
  // is_redeemable only covers a single piece, so points and stock are checked again for the
  // quantity: three pieces at 100 points need 300. A reward without availability has no stock
  // limit.
  const isPossible =
    bountyFor(reward, member).is_redeemable &&
    balanceFor(member, reward) >= reward.needed_points * quantity &&
    (reward.availability ?? quantity) >= quantity;
  return isPossible ? undefined : 'BOUNTY_NOT_REDEEMABLE';
}

/** Takes the points and counts the redemption. Promo codes stay in the member's list. */
export function redeem(member: Member, reward: Reward, order: Order): PromoRecord {
  const use = usageOf(member, reward);
  pay(member, reward, order.quantity);
  // Spreading the old use keeps is_activated and is_participating.
  member.rewardUses[reward.id] = {
    ...use,
    redeem_count: use.redeem_count + order.quantity,
    time_range_redeem_count: use.time_range_redeem_count + order.quantity,
  };
  // This is the shared reward, so the stock goes down for other members too.
  if (reward.availability !== undefined) reward.availability -= order.quantity;
  const record = createPromoRecord(member, reward, order.variations);
  if (record.code) member.fetchedPromos.unshift(record);
  return record;
}

/** A reward that ends with its activation is paid here, any other at its redemption. */
export function activate(member: Member, reward: Reward): PromoRecord {
  // Type 3 is paid at activation, where its code is handed out as well.
  if (reward.reward_type === 3) pay(member, reward);
  member.rewardUses[reward.id] = { ...usageOf(member, reward), is_activated: true };
  const record = createPromoRecord(member, reward, []);
  if (record.code) member.activatedPromos.unshift(record);
  return record;
}

function createPromoRecord(
  member: Member,
  reward: Reward,
  variations: Order['variations'],
): PromoRecord {
  // The number is the count of the member's activities at this moment: reward 12 with seven
  // activities gives the id 12-7 and the code BROT-12-7. Other types get an empty code, which
  // keeps their records out of the promo lists.
  const number = member.activities.length;
  return {
    id: `${reward.id}-${number}`,
    rewardId: reward.id,
    created: new Date().toISOString(),
    code: reward.reward_type === 3 ? `BROT-${reward.id}-${number}` : '',
    variations,
    expiration_date: day(30, '23:59'),
  };
}
