/*
 * Lets members send points to each other. Sending takes the points off the sender at once and
 * stores a transfer in the sender's list; redeeming finds it there by id and books the points to
 * another member. The transfer's status ensures that it is paid out once.
 */
import { Hono } from 'hono';
import { sendRecord, sendRecords } from '~/backend/http/answers';
import type { Env } from '~/backend/http/env';
import { requireMember } from '~/backend/http/login';
import { Refusal } from '~/backend/http/refusal';
import { book } from '~/backend/members/account';
import { createTransfer } from '~/backend/members/transfers';

const TYPE = 'marivo.loyalty.sendPointsItems';

export const transfers = new Hono<Env>().basePath('/customer-relationships');

transfers.get('/u2u-transfer/', (call) => sendRecords(call, TYPE, requireMember(call).transfers));

transfers.post('/u2u-transfer/', (call) => {
  const { world, body } = call.var;
  const member = requireMember(call);
  const amount = Number(body.points);
  // Without settings the limits are empty, and each falls back to 1 where it is used.
  const limits = (world.settings.extensions.loyalty?.send_points ?? {}) as Record<string, number>;
  const balance = member.relationship.points;
  // Throws, so a failed check ends the request and later ones can rely on those before. No points
  // move until all have passed.
  const refuse = (code: string) => {
    throw new Refusal(400, code, { code });
  };
  if (body.transfer_type !== 'SEND_POINTS') refuse('UNKNOWN_TRANSFER_TYPE');
  // Written as a negation so that NaN, from a missing or unreadable amount, is refused along with
  // zero and negative numbers.
  if (!(amount > 0)) refuse('NO_POINTS_SPECIFIED');
  if (amount < (limits.minimum_amount ?? 1)) refuse('BELOW_MINIMUM_REQUIRED');
  if (amount > balance) refuse('NOT_ENOUGH_POINTS');
  // With the default of 1 and a balance of 100, sending 99 is possible and sending 100 is not.
  if (balance - amount < (limits.minimum_points_left ?? 1)) refuse('NOT_ENOUGH_REMAINING_POINTS');

  // Numbered from the sender's own list and marked with their key, which keeps ids of different
  // members apart.
  const id = `t-${member.key}-${member.transfers.length + 1}`;
  const transfer = world.fill(createTransfer({ id, points: amount }));
  member.transfers.unshift(transfer);
  book(member, {
    message: 'Punkte verschickt',
    activity_code: 'WALLET_TRANSFER',
    points: -amount,
  });
  return sendRecord(call, TYPE, transfer, 201);
});

transfers.patch('/u2u-transfer/:id/', (call) => {
  const member = requireMember(call);
  const id = call.req.param('id');
  // The request names only the transfer, so the sender is found by searching all members' lists.
  const sender = call.var.world.members.find((each) => each.transfers.some((t) => t.id === id));
  const transfer = sender?.transfers.find((each) => each.id === id);
  if (!transfer) throw new Refusal(404, 'UNKNOWN_TRANSFER');
  if (sender === member) throw new Refusal(400, 'CANNOT_REDEEM_OWN_SEND_POINTS');
  if (transfer.status === 'EXPIRED') throw new Refusal(400, 'EXPIRED');
  if (transfer.status === 'REDEEMED') throw new Refusal(400, 'ALREADY_REDEEMED');
  // Marked before the points are booked; a second request for the same transfer then stops at the
  // check above.
  transfer.status = 'REDEEMED';
  transfer.invalidation_date = new Date().toISOString();
  book(member, {
    message: `Punkte von ${sender?.user.first_name}`,
    activity_code: 'WALLET_TRANSFER',
    points: transfer.points,
  });
  return call.json({ status: transfer.status, points: transfer.points });
});
