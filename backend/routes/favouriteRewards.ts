/*
 * Keeps a member's list of favourite rewards, newest first. Entries store just an id and the
 * reward's id; the bounty is worked out at each listing, so points and availability are current.
 * Reading runs under APP_ID, changes under CLIENT_ID.
 */
import { Hono } from 'hono';
import { sendRecords } from '~/backend/http/answers';
import type { Env } from '~/backend/http/env';
import { requireMember } from '~/backend/http/login';
import { Refusal } from '~/backend/http/refusal';
import { APP_ID, CLIENT_ID } from '~/backend/ids';
import { bountyFor } from '~/backend/rewards/bountyFor';

/** The rewards that members save their points for. */
export const favouriteRewards = new Hono<Env>().basePath('/clients');

favouriteRewards.get(`/${APP_ID}/favourite-rewards/`, (call) => {
  const member = requireMember(call);
  const entries = member.favourites.map(({ id, reward }) => ({
    id,
    reward,
    bounty: bountyFor(call.var.world.reward(reward), member),
  }));
  return sendRecords(call, 'marivo.loyalty.favouriteRewards', entries);
});

favouriteRewards.post(`/${CLIENT_ID}/favourite-rewards/`, (call) => {
  const member = requireMember(call);
  const reward = call.var.world.reward(String(call.var.body.reward)).id;
  // Picking a reward again moves it to the front instead of listing it twice. Its entry id comes
  // from the reward, so reward 12 is ziel-12 each time.
  const others = member.favourites.filter((entry) => entry.reward !== reward);
  member.favourites = [{ id: `ziel-${reward}`, reward }, ...others];
  return call.json({ reward });
});

favouriteRewards.patch(`/${CLIENT_ID}/favourite-rewards/:id/deactivate/`, (call) => {
  const member = requireMember(call);
  const id = call.req.param('id');
  // Removing an entry that isn't there, for instance a second time, is refused.
  if (!member.favourites.some((entry) => entry.id === id)) {
    throw new Refusal(404, 'UNKNOWN_ENTRY');
  }
  member.favourites = member.favourites.filter((entry) => entry.id !== id);
  return call.json({ id });
});
