/*
 * Serves what a member may read or change about their own account, from the profile and its tokens
 * to merging accounts, a new password and deletion. Every handler gets the member through
 * requireMember and then works on that object or on the world in call.var. Refusals raised here
 * are thrown as a Refusal with status 400 and a code.
 */
import { Hono } from 'hono';
import { sendRecord, wantsJsonApi } from '~/backend/http/answers';
import { forApp, forClient } from '~/backend/http/clientId';
import type { Env } from '~/backend/http/env';
import { requireMember } from '~/backend/http/login';
import { Refusal } from '~/backend/http/refusal';
import { awardPoints, setPassword, updateUser } from '~/backend/members/updateUser';

const TYPE = 'marivo.auth.user-profile';

/** How long a member takes to open the mail and press its button. */
const VERIFICATION_TIME = 10_000;

export const profile = new Hono<Env>().basePath('/users');

profile.get('/profile/', forApp, (call) => {
  const { user } = requireMember(call);
  return wantsJsonApi(call) ? sendRecord(call, TYPE, user) : call.json(user);
});

profile.patch('/profile/', forApp, (call) => {
  const member = requireMember(call);
  updateUser(call.var.world, member, call.var.body);
  awardPoints(call.var.world, member);
  // member.user is read only after both calls, so the answer carries what they changed on it.
  return sendRecord(call, TYPE, member.user);
});

profile.patch('/profile/locale/', forClient, (call) => {
  // Only a missing or null locale becomes 'de'; an empty string is kept, since ?? does not catch
  // it.
  requireMember(call).user.locale = String(call.var.body.locale ?? 'de');
  return call.json({});
});

profile.post('/accept-tos/', forApp, (call) => {
  requireMember(call).user.accepted_tos_version = call.var.world.currentTosVersion;
  return call.json({});
});

profile.get('/external-token/', forApp, (call) =>
  call.json({ external_token: `external-${requireMember(call).key}` }),
);

profile.get('/permission-transfer-token/', forApp, (call) => {
  const permissions = call.req.query('permission') || 'none';
  // For a member with key k, permission=a,b gives the id k-a-b. A missing or empty permission
  // gives k-none, because || catches the empty string too.
  const id = `${requireMember(call).key}-${permissions.replaceAll(',', '-')}`;
  return sendRecord(call, 'marivo.auth.TRANSFER_TOKEN_SCHEMA', { id, token: `transfer-${id}` });
});

profile.post('/merge/', forClient, (call) => {
  const { world, body } = call.var;
  const member = requireMember(call);
  // Throws, so a check that calls it ends the handler and needs no return.
  const refuse = (code: string) => {
    throw new Refusal(400, code);
  };
  const isEnabled = Boolean(world.settings.extensions.auth?.enable_account_merging);
  if (!isEnabled || !member.user.is_mergeable) refuse('MERGING_NOT_ENABLED');
  const customerId = String(body.customer_id ?? '');
  // Must come before the next check: 900400 also differs from 900300 and would otherwise be
  // answered with NOT_MATCHING.
  if (customerId === '900400') refuse('PASSWORD_ALREADY_SET');
  if (customerId !== '900300') refuse('NOT_MATCHING');
  // Clearing is_mergeable makes a second merge end in MERGING_NOT_ENABLED.
  Object.assign(member.user, { is_mergeable: false, customer_id: customerId });
  return call.json({ success: true });
});

profile.post('/request-email-activation/', (call) => {
  const { notificationpreferences } = requireMember(call).user;
  // The answer goes out at once and the flag turns true ten seconds later. unref keeps the waiting
  // timer from holding the process open.
  setTimeout(() => {
    notificationpreferences.is_email_verified = true;
  }, VERIFICATION_TIME).unref();
  return call.json({});
});

profile.post('/change-password/', (call) => {
  const member = requireMember(call);
  const { password_old: old, password_new: password, password_new_rep: repeated } = call.var.body;
  // A wrong old password, a missing or empty new one and a differing repetition all get the same
  // code.
  if (old !== member.password || !password || password !== repeated) {
    throw new Refusal(400, 'BAD_PASSWORD');
  }
  setPassword(member, String(password));
  return call.json({ success: true });
});

profile.delete('/delete/', (call) => {
  call.var.world.remove(requireMember(call));
  return call.body(null, 204);
});
