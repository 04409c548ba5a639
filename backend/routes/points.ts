/*
 * Takes coupon and invite codes from members and answers with whatever the redeeming functions
 * return. The routes hold no rules about codes themselves; they find the member, pick the code out
 * of the request and pass both on together with the world.
 */
import { Hono } from 'hono';
import type { Env } from '~/backend/http/env';
import { requireMember } from '~/backend/http/login';
import { CLIENT_ID } from '~/backend/ids';
import { redeemCoupon } from '~/backend/points/redeemCoupon';
import { redeemInviteCode } from '~/backend/points/redeemInviteCode';

/** Codes that bring points. Refusals are answers like any other: the app reads their code. */
export const points = new Hono<Env>().basePath(`/clients/${CLIENT_ID}`);

points.post('/redeem/', (call) => {
  const member = requireMember(call);
  return call.json(redeemCoupon(call.var.world, member, call.var.body.code));
});

// Same redemption as above, with the code in the path instead of the body.
points.post('/redeem/:code/', (call) => {
  const member = requireMember(call);
  return call.json(redeemCoupon(call.var.world, member, call.req.param('code')));
});

points.post('/invite-code-redeem/', (call) => {
  const member = requireMember(call);
  return call.json(redeemInviteCode(call.var.world, member, call.var.body.invite_code));
});
