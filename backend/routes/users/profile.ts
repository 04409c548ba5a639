import { Hono } from 'hono';
import { sendRecord, wantsJsonApi } from '~/backend/http/answers';
import { forApp, forClient } from '~/backend/http/clientId';
import type { Env } from '~/backend/http/env';
import { requireMember } from '~/backend/http/login';

const TYPE = 'marivo.auth.user-profile';

export const profile = new Hono<Env>().basePath('/users');

profile.get('/profile/', forApp, (call) => {
  const { user } = requireMember(call);
  return wantsJsonApi(call) ? sendRecord(call, TYPE, user) : call.json(user);
});

profile.patch('/profile/', forApp, (call) => {
  const member = requireMember(call);
  const { id: _, type: __, address, ...fields } = call.var.body;
  Object.assign(member.user, fields);
  member.user.address = { ...member.user.address, ...address };
  return sendRecord(call, TYPE, member.user);
});

profile.patch('/profile/locale/', forClient, (call) => {
  requireMember(call).user.locale = String(call.var.body.locale ?? 'de');
  return call.json({});
});

profile.post('/accept-tos/', forApp, (call) => {
  const version = call.var.world.settings.extensions.auth?.current_tos_version;
  requireMember(call).user.accepted_tos_version = Number(version ?? 0);
  return call.json({});
});

profile.get('/external-token/', forApp, (call) =>
  call.json({ external_token: `external-${requireMember(call).key}` }),
);
