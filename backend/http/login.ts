import { createMiddleware } from 'hono/factory';
import type { Call, Env } from '~/backend/http/env';
import { Refusal } from '~/backend/http/refusal';
import type { Member } from '~/backend/members/Member';

export function sentToken(call: Call) {
  return (call.req.header('authorization') ?? '').replace(/^Token\s*/, '').trim();
}

/** The member who calls; nobody without a token. A token that isn't known is refused. */
export function findMember(call: Call): Member | undefined {
  const token = sentToken(call);
  if (!token) return undefined;
  const member = call.var.world.memberByToken(token);
  if (!member) throw new Refusal(401, 'INVALID_TOKEN');
  return member;
}

/** The member who calls; guests are refused. */
export function requireMember(call: Call): Member {
  const member = findMember(call);
  if (!member) throw new Refusal(401, 'LOGIN_REQUIRED');
  return member;
}

/** For what guests may ask too: only a token that isn't known is refused. */
export const allowGuests = createMiddleware<Env>(async (call, next) => {
  findMember(call);
  await next();
});
