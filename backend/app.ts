import { setTimeout as sleep } from 'node:timers/promises';
import { Hono } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { flatten, readBody } from '~/backend/http/body';
import type { Env } from '~/backend/http/env';
import { takeFault } from '~/backend/http/faults';
import { Refusal } from '~/backend/http/refusal';
import { APP_ID } from '~/backend/ids';
import { clientAccount } from '~/backend/routes/clientAccount';
import { clientData } from '~/backend/routes/clientData';
import { cms } from '~/backend/routes/cms';
import { content } from '~/backend/routes/content';
import { favouriteRewards } from '~/backend/routes/favouriteRewards';
import { files } from '~/backend/routes/files';
import { followUps } from '~/backend/routes/followUps';
import { forms } from '~/backend/routes/forms';
import { messaging } from '~/backend/routes/messaging';
import { pages } from '~/backend/routes/pages';
import { places } from '~/backend/routes/places';
import { platform } from '~/backend/routes/platform';
import { pools } from '~/backend/routes/pointPools';
import { points } from '~/backend/routes/points';
import { polls } from '~/backend/routes/polls';
import { receipts } from '~/backend/routes/receipts';
import { relationships } from '~/backend/routes/relationships';
import { rewards } from '~/backend/routes/rewards';
import { social } from '~/backend/routes/social';
import { type ServerState, testControls } from '~/backend/routes/testControls';
import { transfers } from '~/backend/routes/transfers';
import { login, loginV2 } from '~/backend/routes/users/login';
import { profile } from '~/backend/routes/users/profile';
import { web } from '~/backend/routes/web';
import { World } from '~/backend/world';

const CORS = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
  // Written out: "*" doesn't cover `Authorization`.
  'Access-Control-Allow-Headers':
    'Authorization, Content-Type, Accept, Accept-Language, Pelnova-App-Id, Pelnova-Country-Code',
  'Access-Control-Max-Age': '600',
};

const routesOfV1 = [
  login,
  profile,
  clientData,
  clientAccount,
  rewards,
  favouriteRewards,
  points,
  pools,
  transfers,
  relationships,
  followUps,
  messaging,
  receipts,
  places,
  pages,
  forms,
  polls,
  cms,
  content,
];

/** The whole server, with a state of its own. */
export function createApp(url: string) {
  const state: ServerState = { world: new World(url), faults: [], requests: [] };
  const app = new Hono<Env>();

  app.use(async (call, next) => {
    if (call.req.method === 'OPTIONS') return call.body(null, 204, CORS);
    await next();
    call.res.headers.set('Access-Control-Allow-Origin', '*');
    if (!call.res.headers.has('Cache-Control')) call.res.headers.set('Cache-Control', 'no-store');
  });

  app.use(async (call, next) => {
    const sent = await readBody(call);
    call.set('world', state.world);
    call.set('body', flatten(sent));
    await next();
    const { method, path } = call.req;
    if (path.startsWith('/__test/') || path.startsWith('/files/')) return;
    state.requests.push({
      method,
      path,
      query: call.req.query(),
      headers: call.req.header(),
      body: sent,
      status: call.res.status,
    });
  });

  app.route('/__test', testControls(state));

  app.use(async (call, next) => {
    const fault = takeFault(state.faults, call.req.method, call.req.path);
    if (!fault) return next();
    if (fault.delay) await sleep(fault.delay);
    if (fault.drop) call.env.incoming.socket.destroy();
    const status = (fault.status ?? 200) as ContentfulStatusCode;
    if (fault.raw !== undefined) return call.html(fault.raw, status);
    if (fault.body !== undefined || fault.status || fault.drop) {
      return call.json(fault.body ?? {}, status);
    }
    return next();
  });

  app.use(async (call, next) => {
    const appId = call.req.header('pelnova-app-id');
    if (appId && appId !== APP_ID) throw new Refusal(400, 'UNKNOWN_APP');
    await next();
  });

  for (const routes of routesOfV1) app.route('/api/v1', routes);

  app.route('/api/v2', loginV2);
  app.route('/', platform);
  app.route('/', social);
  app.route('/', web);
  app.route('/', files);

  app.notFound((call) => {
    // Every address exists below one of the two ids only; the other one is an easy mistake.
    const hasId = /\/clients\/|\/(101|7)\//.test(call.req.path);
    return call.json(new Refusal(404, hasId ? 'UNKNOWN_CLIENT' : 'NOT_FOUND').body, 404);
  });
  app.onError((error, call) => {
    if (error instanceof Refusal) return call.json(error.body, error.status);
    console.error(error);
    return call.json(new Refusal(500, 'SERVER_ERROR').body, 500);
  });
  return app;
}
