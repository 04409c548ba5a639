import type { Next } from 'hono';
import { JSON_API } from '~/backend/http/answers';
import type { Call } from '~/backend/http/env';
import { isRecord } from '~/backend/isRecord';

type Fields = Record<string, unknown>;

const without = (record: Fields, ...names: string[]) =>
  Object.fromEntries(Object.entries(record).filter(([name]) => !names.includes(name)));

/** The id in a backend that counts its records: 7 in place of "eintrag-7". */
export const toNumber = (id: unknown) => Number(String(id).replace(/\D/g, ''));

const withNumbers = (records: unknown) =>
  (records as Fields[]).map((record) => ({ ...record, id: toNumber(record.id) }));

const withCode = (answer: Fields) => ({ code: 'K7F2QP', ...answer });

/** What single successes say otherwise, by method and address. */
const PHRASES: [request: RegExp, say: (answer: Fields, sent: Fields) => unknown][] = [
  // Only the plain record. The demo's members have names for ids, which make no numbers.
  [
    /^GET .*\/users\/profile\/$/,
    (user) => ('data' in user ? user : { ...user, id: toNumber(user.id) || null }),
  ],
  // A first password counts as taken only with 200, and so with a body.
  [/^PATCH .*\/users\/profile\/$/, (_, { password }) => (password ? { data: null } : {})],
  [/^POST .*\/accept-tos\/$/, () => 'OK'],
  [/^POST .*\/(forms\/[^/]+|ratings|vote)\/$/, withCode],
  [/^PATCH .*\/u2u-transfer\/[^/]+\/$/, withCode],
  [/^GET .*\/(messaging|(activated-)?promo-bounties)\/$/, withNumbers],
];

/** To the session's check and to whatever else comes with a login that has ended. */
const ENDED = { detail: 'Invalid token.' };

const SESSION_CHECK = /\/validate-session\/$/;
const LOGIN = /\/users\/(token|login|customer-login)\/$/;

/** As the club has written them. */
const SETTINGS = /\/(app-settings|extensions|custom-fields)\/$/;

/** The app reads the id of a changed reward from its attributes. */
const NEEDS_INNER_ID = /^PATCH .*\/bounties\//;

/** Nobody counts how often a member has redeemed a reward. */
const COUNTS = ['redeem_count', 'time_range_redeem_count'];

const NUMBERED = ['shop', 'point_pool', 'fetched_bounty', 'activated_bounty'];

/** What the app has never heard of. */
const UNKNOWN = { revision: 12, owner: { id: 7, tags: [null] }, modified_by: null };

const DATE_TIME = /^\d{4}-\d\d-\d\dT\d\d:\d\d.*(Z|[+-]\d\d:\d\d)$/;

/** Records of one list have the same fields: what one of them lacks is null. */
function fillGaps(list: unknown[]) {
  const names = new Set(list.filter(isRecord).flatMap(Object.keys));
  const gaps = Object.fromEntries([...names].map((name) => [name, null]));
  return list.map((item) => (isRecord(item) ? { ...gaps, ...item } : item));
}

function rephrase(value: unknown, name = ''): unknown {
  if (value === '') return null;
  if (typeof value === 'string') {
    return DATE_TIME.test(value) ? new Date(value).toISOString().replace('Z', '000+00:00') : value;
  }
  if (Array.isArray(value)) return fillGaps(value).map((item) => rephrase(item));
  if (!isRecord(value)) return value;
  const fields = Object.entries(without(value, ...COUNTS));
  return {
    ...('id' in value && UNKNOWN),
    ...Object.fromEntries(fields.map(([key, field]) => [key, rephrase(field, key)])),
    ...('id' in value && NUMBERED.includes(name) && { id: toNumber(value.id) }),
  };
}

/** Attributes repeat no id, where the app doesn't ask for it. */
function rephraseDocument(request: string, { data, links }: Fields) {
  const change = (record: Fields) => {
    const attributes = rephrase(record.attributes) as Fields;
    const own = NEEDS_INNER_ID.test(request) ? attributes : without(attributes, 'id');
    return { ...record, attributes: own, links: { self: `/${record.type}/${record.id}` } };
  };
  return {
    jsonapi: { version: '1.0' },
    meta: { total: 412 },
    included: [{ type: 'clients', id: '7', attributes: { name: 'Tesmar' } }],
    links: { next: null, ...(links as Fields) },
    data: Array.isArray(data) ? data.map(change) : data && change(data as Fields),
  };
}

function rephraseBody(request: string, type: string, body: unknown) {
  if (!isRecord(body)) return rephrase(body);
  if (type === JSON_API) return rephraseDocument(request, body);
  return { ...UNKNOWN, ...(rephrase(body) as Fields) };
}

/** What has nothing to tell comes without a body; whatever is sent makes a new record. */
function chooseStatus(method: string, status: number, body: unknown) {
  if (method === 'GET' || status !== 200 || !isRecord(body)) return status;
  if (Object.keys(body).length === 0) return 204;
  return method === 'POST' && body.success !== false ? 201 : status;
}

function sendAgain(call: Call, status: number, body: unknown) {
  const headers = new Headers(call.res.headers);
  const type = headers.get('Content-Type');
  headers.delete('Content-Type');
  if (status !== 204) headers.set('Content-Type', `${type}; charset=utf-8`);
  call.res = new Response(status === 204 ? null : JSON.stringify(body), { status, headers });
}

/**
 * The server's own answer as another backend could put it: with other statuses, fields and forms,
 * wherever the app has no right to those that this server has chosen.
 */
export async function answerInOtherWords(call: Call, next: Next) {
  await next();
  const { req, res } = call;
  const request = `${req.method} ${req.path}`;
  const type = res.headers.get('content-type') ?? '';
  if (!type.includes('json') || SETTINGS.test(request)) return;
  let body = await res.json();
  if (SESSION_CHECK.test(request) ? !body.valid : body.code === 'INVALID_TOKEN') {
    return sendAgain(call, 401, ENDED);
  }
  if (LOGIN.test(request) && !res.ok) return sendAgain(call, 401, { data: body.data ?? body });
  if (!res.ok) return sendAgain(call, res.status, body);
  for (const [pattern, say] of PHRASES) {
    if (pattern.test(request)) body = say(body, call.var.body);
  }
  sendAgain(call, chooseStatus(req.method, res.status, body), rephraseBody(request, type, body));
}
