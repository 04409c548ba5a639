/*
 * Tells a member which of the named resources have changed, and whether an e-mail address belongs
 * to an account.
 */
import { Hono } from 'hono';
import type { Env } from '~/backend/http/env';
import { requireMember } from '~/backend/http/login';
import { CLIENT_ID } from '~/backend/ids';

/** What the app asks of the club directly, past its resource store. */
export const clientAccount = new Hono<Env>().basePath(`/clients/${CLIENT_ID}`);

clientAccount.get('/resources-updates/', (call) => {
  const member = requireMember(call);
  // A missing or empty parameter counts as an empty list; text that isn't JSON throws.
  const names: string[] = JSON.parse(call.req.query('resources') || '[]');
  const resources = names.map((resource) => ({
    resource,
    changed: member.changedResources.includes(resource),
    timestamp: resource === 'messages' ? (member.messages[0]?.message.sent_at ?? '') : '',
  }));
  return call.json({ resources });
});

clientAccount.post('/request-password-reset/', (call) => {
  // An unknown address is reported by the code in the body, not by the status.
  const member = call.var.world.memberByEmail(call.var.body.email);
  return call.json(member ? {} : { code: 'NO_EMAIL_FOUND' });
});
