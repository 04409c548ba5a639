/*
 * Lists rewards and sweepstakes and lets members activate, redeem or enter them. `bountyFor`
 * combines a shared reward with one member's use of it, and the routes decide by the flags it
 * gives. What a member has done is stored in `member.rewardUses`, never on the reward. Changing
 * routes check first, then pay or record, and build their answer last so that it shows the new
 * state.
 */
import { Hono } from 'hono';
import { sendRecord, sendRecords } from '~/backend/http/answers';
import type { Call, Env } from '~/backend/http/env';
import { findMember, requireMember } from '~/backend/http/login';
import { Refusal } from '~/backend/http/refusal';
import { filterItems, sortItems } from '~/backend/http/select';
import { APP_ID, CLIENT_ID } from '~/backend/ids';
import { pay } from '~/backend/members/account';
import { bountyFor, usageOf } from '~/backend/rewards/bountyFor';
import { activatedBounty, fetchedBounty } from '~/backend/rewards/promoRecords';
import { activate, redeem, refusalOf } from '~/backend/rewards/redemption';

const REWARDS = 'marivo.loyalty.filteredBounties';

export const rewards = new Hono<Env>().basePath('/clients');

/** Rewards and sweepstakes in display order, as this caller sees them. */
export function allBounties(call: Call) {
  // Guests are let in here: `bountyFor` is simply called without a member for them.
  const member = findMember(call);
  const bounties = call.var.world.rewards.map((reward) => bountyFor(reward, member));
  return {
    in_shop: bounties.filter(({ contest }) => !contest),
    contest: bounties.filter(({ contest }) => contest),
  };
}

rewards.get(`/${APP_ID}/bounties-list/`, (call) => call.json(allBounties(call)));

rewards.get(`/${APP_ID}/bounties/`, (call) => {
  const shopId = call.req.query('shop_id');
  const { in_shop: all } = allBounties(call);
  if (shopId) {
    // A list for one shop is answered in display order; the query's other filters and its sorting
    // are not applied to it.
    const ofShop = all.filter(({ shop }) => shop?.id === shopId);
    return sendRecords(call, 'marivo.loyalty.shopBounties', ofShop);
  }
  return sendRecords(call, REWARDS, sortItems(call, filterItems(call, all)));
});

rewards.patch(`/${APP_ID}/bounties/:id/`, (call) => {
  const member = requireMember(call);
  const reward = call.var.world.reward(call.req.param('id'));
  const bounty = bountyFor(reward, member);
  const isActivated = Boolean(call.var.body.is_activated);
  // Switching on needs a reward that can be activated. Switching off works only for one that is
  // active and costs no points, so paid points never have to be given back.
  const isAllowed = isActivated
    ? bounty.is_activateable
    : bounty.is_activated && !bounty.consume_points;
  if (!isAllowed) throw new Refusal(400, 'BOUNTY_NOT_ACTIVATED');
  // Payment comes before the note of use, so if `pay` throws, the reward is not marked as
  // activated.
  if (isActivated && reward.consume_points) pay(member, reward);
  // The spread keeps the rest of the member's usage record; assigning the flag alone would lose
  // it.
  member.rewardUses[reward.id] = { ...usageOf(member, reward), is_activated: isActivated };
  // Built anew, because `bounty` above still describes the state before the change.
  return sendRecord(call, REWARDS, bountyFor(reward, member));
});

rewards.get(`/${APP_ID}/contests/`, (call) => {
  const { contest } = allBounties(call);
  const items = sortItems(call, filterItems(call, contest));
  return sendRecords(call, 'marivo.loyalty.filteredContests', items);
});

rewards.post(`/${CLIENT_ID}/bounties/activate/`, (call) => {
  const member = requireMember(call);
  const reward = call.var.world.reward(String(call.var.body.bounty_id));
  if (!bountyFor(reward, member).is_activateable) {
    // Here a refusal is an ordinary answer with `success: false`, unlike the patch route above,
    // which throws a `Refusal` for the same code.
    return call.json({ success: false, code: 'BOUNTY_NOT_ACTIVATED' });
  }
  // Activation has to precede the answer, whose full list of rewards is computed afterwards and so
  // reflects it.
  const record = activate(member, reward);
  return call.json({
    success: true,
    activated_bounty: activatedBounty(record, reward, member),
    bounties: allBounties(call),
  });
});

rewards.post(`/${CLIENT_ID}/bounties/redeem/`, (call) => {
  const member = requireMember(call);
  const { bounty_id: id, quantity, variations = [] } = call.var.body;
  const reward = call.var.world.reward(String(id));
  // Missing, unreadable, zero and negative quantities all become 1: "abc" gives NaN and then 1,
  // "-2" is raised to 1, and "3" stays 3.
  const order = {
    quantity: Math.max(1, Number(quantity) || 1),
    // A form carries the list as one text.
    variations: typeof variations === 'string' ? JSON.parse(variations || '[]') : variations,
  };
  // The same normalised order is checked and then redeemed. A refusal code ends the request before
  // `redeem` is called.
  const refusal = refusalOf(member, reward, order);
  if (refusal) return call.json({ success: false, code: refusal });
  const record = redeem(member, reward, order);
  return call.json({
    success: true,
    promo_code: record.code,
    fetched_bounty: fetchedBounty(record, reward, member),
  });
});

rewards.post(`/${CLIENT_ID}/bounties/:id/participate/`, (call) => {
  const member = requireMember(call);
  const reward = call.var.world.reward(call.req.param('id'));
  // This helper returns an answer instead of throwing, so each caller must return its result or
  // the handler would carry on.
  const refuse = (code: string) => call.json({ success: false, code, status: 400 }, 400);
  const { is_participating: isParticipating, can_participate: isPossible } = bountyFor(
    reward,
    member,
  );
  // Asked first, so that someone already taking part gets this code and not the general one below.
  if (isParticipating) return refuse('ALREADY_PARTICIPATED');
  if (!isPossible || reward.rules?.refusal) return refuse('BOUNTY_NOT_PARTICIPATED');
  // Points are taken before participation is noted, so a failing payment leaves the member out of
  // the sweepstake.
  if (reward.consume_points) pay(member, reward);
  member.rewardUses[reward.id] = { ...usageOf(member, reward), is_participating: true };
  return call.json({ success: true });
});
