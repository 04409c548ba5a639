import { Hono } from 'hono';
import { sendRecord } from '~/backend/http/answers';
import { forApp } from '~/backend/http/clientId';
import type { Env } from '~/backend/http/env';
import { requireMember, sentToken } from '~/backend/http/login';
import { Refusal } from '~/backend/http/refusal';

export const login = new Hono<Env>().basePath('/users');

login.post('/token/', forApp, (call) => {
  const { world, body } = call.var;
  const member = world.memberByEmail(body.email);
  if (!member?.password || member.password !== body.password) {
    throw new Refusal(400, 'SIGNUP_INVALID');
  }
  if (member.key === 'otto') throw new Refusal(400, 'REQUEST_EMAIL_OTP');
  return sendRecord(call, 'marivo.auth.tokens', { id: member.key, token: world.login(member) });
});

/** Answers an unknown token too: only a delivered answer logs the app out. */
login.get('/validate-session/', forApp, (call) => {
  const member = call.var.world.memberByToken(sentToken(call));
  return call.json({ valid: member !== undefined, is_manager: member?.isManager ?? false });
});

login.post('/logout/', (call) => {
  call.var.world.logout(requireMember(call));
  return call.json({});
});
