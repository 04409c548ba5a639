/*
 * Works out how a reward looks to one member: the balance that counts for it, the use made of it
 * so far and what can be done with it now. bountyFor joins usageOf, balanceFor and isOffered into
 * one record. Nothing is stored, so the flags hold just for the moment of the call.
 */
import type { Member } from '~/backend/members/Member';
import type { Bounty, Reward, RewardUse } from '~/backend/rewards/Reward';

const unused: RewardUse = {
  redeem_count: 0,
  time_range_redeem_count: 0,
  is_activated: false,
  is_participating: false,
};

/**
 * Stored figures win over the zeros. A reward the member hasn't touched has no entry, and
 * spreading undefined adds nothing.
 */
export function usageOf(member: Member, reward: Reward): RewardUse {
  return { ...unused, ...member.rewardUses[reward.id] };
}

/** What the member holds of the points or stamps that the reward costs. */
export function balanceFor(member: Member, { point_pool: pool, shop }: Reward) {
  // The pool goes before the shop, and the member's general points count if the reward names
  // neither. A pool or shop the member has nothing in yet gives 0.
  if (pool) return member.pools[pool.id] ?? 0;
  if (shop) return member.shops.find((each) => String(each.shop.value) === shop.id)?.points ?? 0;
  return member.relationship.points;
}

function isOffered(reward: Reward, member: Member, use: RewardUse) {
  const now = new Date();
  // Limits that a reward doesn't set don't hold it back: a missing availability passes, while 0
  // means sold out. With a redeem_limit of 2, the second redemption in the time range is the last.
  return (
    !reward.is_expired &&
    !(reward.valid_from && new Date(reward.valid_from) > now) &&
    !(reward.valid_until && new Date(reward.valid_until) < now) &&
    reward.availability !== 0 &&
    !(reward.single_use && use.redeem_count > 0) &&
    !(reward.throttle && use.time_range_redeem_count >= reward.throttle.redeem_limit) &&
    (!reward.required_status ||
      member.relationship.status.some(({ name }) => name === reward.required_status?.name))
  );
}

/** The reward with the member's own figures; a guest can do nothing with it yet. */
export function bountyFor({ rules = {}, ...reward }: Reward, member?: Member): Bounty {
  // Taking rules out in the parameter list keeps them from the answer, for guests and members
  // alike.
  if (!member) {
    return {
      ...reward,
      ...unused,
      cr_points: 0,
      is_redeemable: false,
      is_activateable: false,
      can_participate: false,
    };
  }
  const use = usageOf(member, reward);
  const points = balanceFor(member, reward);
  const isPossible = isOffered(reward, member, use) && points >= reward.needed_points;
  // With an activation rule, is_activateable comes first and is_redeemable follows once
  // is_activated is set. Types 3 and 7 with that rule end there: they don't become redeemable
  // afterwards.
  const waitsForActivation = Boolean(rules.activation) && !use.is_activated;
  const endsWithActivation = [3, 7].includes(reward.reward_type) && Boolean(rules.activation);
  // A contest is neither redeemable nor activateable. It can be joined if it has manual_claim and
  // the member isn't in it yet.
  return {
    ...reward,
    ...use,
    cr_points: points,
    is_redeemable: !reward.contest && isPossible && !waitsForActivation && !endsWithActivation,
    is_activateable: !reward.contest && isPossible && waitsForActivation,
    can_participate:
      reward.contest && Boolean(reward.manual_claim) && isPossible && !use.is_participating,
  };
}
