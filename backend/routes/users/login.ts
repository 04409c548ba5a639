/*
 * Gives people access by password, one-time code, sign-up form, customer card, magic link or
 * another provider. Whatever the way, the route finds or creates a member and then has the world
 * log them in, which yields the token for the answer. The same token later identifies the member
 * when the session is validated or ended. Refused attempts throw before a token is issued, except
 * the card login, which answers an unknown number itself.
 */
import { Hono } from 'hono';
import { sendRecord } from '~/backend/http/answers';
import { forApp, forClient } from '~/backend/http/clientId';
import type { Call, Env } from '~/backend/http/env';
import { requireMember, sentToken } from '~/backend/http/login';
import { Refusal } from '~/backend/http/refusal';
import type { Member } from '~/backend/members/Member';
import { signUp } from '~/backend/members/signUp';
import { toBirthday } from '~/backend/members/updateUser';

const ONE_TIME_CODE = '123456';

/** Every way into the club. */
export const login = new Hono<Env>().basePath('/users');

/**
 * The token is issued here, so callers must have finished their checks before calling.
 */
function sendAccess(call: Call, type: string, member: Member, status: 200 | 201 = 200) {
  const access_token = call.var.world.login(member);
  return sendRecord(call, type, { id: member.key, access_token }, status);
}

login.post('/token/', forApp, (call) => {
  const { world, body } = call.var;
  const member = world.memberByEmail(body.email);
  // An unknown email, an account without a password and a wrong password all get the same code.
  if (!member?.password || member.password !== body.password) {
    throw new Refusal(400, 'SIGNUP_INVALID');
  }
  // Asked only after the password was right: this account is sent on to the one-time code instead
  // of getting a token.
  if (member.key === 'otto') throw new Refusal(400, 'REQUEST_EMAIL_OTP');
  return sendRecord(call, 'marivo.auth.tokens', { id: member.key, token: world.login(member) });
});

login.post('/create/', forApp, (call) => {
  const { world, body } = call.var;
  if (!body.email) throw new Refusal(400, 'INVALID_EMAIL');
  return sendAccess(call, 'marivo.auth.user-profile', signUp(world, body), 201);
});

login.post('/request-otp/', forClient, (call) => {
  // Only the presence of an "@" is checked. No code is created here, as verification compares with
  // the fixed `ONE_TIME_CODE`.
  if (!String(call.var.body.email ?? '').includes('@')) throw new Refusal(400, 'INVALID_EMAIL');
  return call.json({});
});

login.get('/verify-otp/', forClient, (call) => {
  const { email, otp } = call.req.query();
  if (otp !== ONE_TIME_CODE) throw new Refusal(400, 'INVALID_OTP');
  // The email travels inside this token. The login route below strips the "otp-" prefix to learn
  // who is logging in, so the two must agree on it.
  return call.json({ pelnova_auth_token: `otp-${email}` });
});

/** With a one-time code, or with a sign-up form that a custom login has begun. */
login.post('/login/', forApp, (call) => {
  const { world, body } = call.var;
  const type = 'marivo.auth.user-login-token-schema';
  const method = call.req.query('auth_method') ?? body.auth_method;
  // No method at all means a sign-up form, so a new member is created from the body and answered
  // with 201.
  if (!method) return sendAccess(call, type, signUp(world, body), 201);
  const email = String(body.pelnova_auth_token ?? '').replace(/^otp-/, '');
  if (method !== 'email_login' || !email) throw new Refusal(400, 'INVALID_OTP');
  const known = world.memberByEmail(email);
  // The comparison as text accepts both the boolean and the string "true". The body's value comes
  // before the query's.
  const isLoginOnly = String(body.login_only ?? call.req.query('login_only')) === 'true';
  if (!known && isLoginOnly) throw new Refusal(400, 'SIGNUP_INVALID');
  // A known email logs in its member; an unknown one signs up on the spot, unless `login_only` has
  // stopped it above.
  return sendAccess(call, type, known ?? signUp(world, { email }));
});

/** With the customer card's number and the birthday. */
login.post('/customer-login/', forApp, (call) => {
  const { world, body } = call.var;
  if (!call.req.query('auth_name')) throw new Refusal(404, 'UNKNOWN_AUTHENTICATOR');
  const number = String(body.customer_id ?? '');
  // The test of `number` keeps a missing card number from matching a member whose own number is
  // empty.
  const member = world.members.find(({ user }) => number && user.customer_id === number);
  if (!member) {
    const detail = 'Request to the customer service failed with status code 404';
    return call.json({ success: false, data: { detail } }, 400);
  }
  // The birthday sent goes through `toBirthday` first, so that it is compared in the form it is
  // stored in.
  if (toBirthday(String(body.birthday ?? '')) !== member.user.birthday) {
    throw new Refusal(400, 'CUSTOMER_LOGIN_INVALID');
  }
  return call.json({ access_token: world.login(member) });
});

login.post('/magic-link/', forApp, (call) => {
  const { world, body } = call.var;
  // Finding the member and using up the link's token are both left to the world; without a member
  // there is no access.
  const member = world.takeMagicToken(String(body.magic_link_token ?? ''));
  if (!member) throw new Refusal(400, 'INVALID_MAGIC_LINK');
  return sendAccess(call, 'marivo.auth.magic-link', member);
});

/** Another service vouches for the member. Its token is the member's key here. */
function loginWithProvider(call: Call) {
  const { world, body } = call.var;
  // Throws, so the login at the end is reached only with the one accepted token. The other named
  // token stands for a disabled registration method.
  const refuse = (code: string) => {
    throw new Refusal(400, code, { code });
  };
  if (body.access_token === 'gesperrt') refuse('REGISTRATION_METHOD_DISABLED');
  if (body.access_token !== 'gina') refuse('INVALID_ACCESS_TOKEN');
  return sendAccess(call, 'marivo.auth.provider-login', world.member('gina'));
}

login.post('/apple-login/', forApp, loginWithProvider);

/** Only these two logins have moved to the newer address. */
export const loginV2 = new Hono<Env>().basePath('/users');
loginV2.post('/fb-authenticate/', forApp, loginWithProvider);
loginV2.post('/google-signin/', forApp, loginWithProvider);

/** Answers an unknown token too: only a delivered answer logs the app out. */
login.get('/validate-session/', forApp, (call) => {
  // No member for the token simply means `valid: false`, and `is_manager` is then false as well.
  const member = call.var.world.memberByToken(sentToken(call));
  return call.json({ valid: member !== undefined, is_manager: member?.isManager ?? false });
});

login.post('/logout/', (call) => {
  // Needs a valid login itself: `requireMember` runs before the world ends the session.
  call.var.world.logout(requireMember(call));
  return call.json({});
});
