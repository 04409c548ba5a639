/*
 * Lists a member's messages and archives them, one at a time or all at once. Archiving takes
 * messages out of the member's own list, so the next listing no longer has them. Each handler asks
 * for a member first.
 */
import { Hono } from 'hono';
import type { Env } from '~/backend/http/env';
import { requireMember } from '~/backend/http/login';
import { toNumber } from '~/backend/http/otherWords';
import { Refusal } from '~/backend/http/refusal';

/** The inbox. Reports of read and clicked messages only go into the request log. */
export const messaging = new Hono<Env>();

messaging.get('/messaging/', (call) => call.json(requireMember(call).messages));

messaging.put('/messaging/mark-all-read/', (call) => {
  requireMember(call);
  return call.json({});
});

messaging.patch('/messaging/', (call) => {
  const member = requireMember(call);
  // A body without a truthy `archived` leaves the inbox as it is and still gets the empty answer.
  if (call.var.body.archived) member.messages = [];
  return call.json({});
});

messaging.patch('/messaging/:id/', (call) => {
  const member = requireMember(call);
  const id = call.req.param('id');
  // The path may carry the id as stored or in its `toNumber` form, so both spellings find the
  // message.
  const message = member.messages.find((entry) => [entry.id, `${toNumber(entry.id)}`].includes(id));
  if (!message) throw new Refusal(404, 'UNKNOWN_MESSAGE');
  if (call.var.body.archived)
    member.messages = member.messages.filter((entry) => entry !== message);
  return call.json({});
});

messaging.post('/messaging/message-event/', (call) => {
  requireMember(call);
  return call.json({});
});
