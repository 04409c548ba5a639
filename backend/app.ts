/*
 * Builds the server as one Hono app: a chain of middleware, then the route sets, then the answers
 * for unmatched addresses and for errors. Hono runs matching handlers in the order of
 * registration, so the order of the calls in createApp decides which checks a request passes
 * before a route sees it. One state object ties the parts together: the same reference goes to the
 * middleware that gets it and to the test controls. Code further in refuses a request by throwing
 * a Refusal, which the error handler turns into a response.
 */
import { Hono } from 'hono';
import { cors } from '~/backend/http/cors';
import type { Env } from '~/backend/http/env';
import { answerFaults, separateRequests } from '~/backend/http/faults';
import { readRequest } from '~/backend/http/readRequest';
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
import { testControls } from '~/backend/routes/testControls';
import { transfers } from '~/backend/routes/transfers';
import { login, loginV2 } from '~/backend/routes/users/login';
import { profile } from '~/backend/routes/users/profile';
import { web } from '~/backend/routes/web';
import type { ServerState } from '~/backend/serverState';
import { World } from '~/backend/world';

/**
 * Mounted in this order under one prefix. Where two sets match the same path and method, the
 * earlier one answers first.
 */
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
  // Made anew on each call, so two apps in one process share neither world nor lists.
  const state: ServerState = { world: new World(url), faults: [], requests: [] };
  const app = new Hono<Env>();

  app.use(separateRequests(state));
  app.use(cors);
  app.use(readRequest(state));
  // Mounted ahead of answerFaults and the check of the app id, so a call that these routes answer
  // reaches neither.
  app.route('/__test', testControls(state));
  app.use(answerFaults(state));
  app.use(async (call, next) => {
    // A missing or empty header passes; only a different id is refused, with status 400.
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

  // Runs only when no route has answered. The pattern wants a slash on both sides of the number:
  // "/x/7/y" gives UNKNOWN_CLIENT, while "/x/7" and "/x/17/y" give NOT_FOUND.
  app.notFound((call) => {
    // Every address exists below one of the two ids only; the other one is an easy mistake.
    const hasId = /\/clients\/|\/(101|7)\//.test(call.req.path);
    // The Refusal isn't thrown here, it only supplies the body; the status has to be passed a
    // second time.
    return call.json(new Refusal(404, hasId ? 'UNKNOWN_CLIENT' : 'NOT_FOUND').body, 404);
  });
  // A Refusal keeps its own status and body. Anything else is logged in full, while the caller
  // gets just SERVER_ERROR with status 500.
  app.onError((error, call) => {
    if (error instanceof Refusal) return call.json(error.body, error.status);
    console.error(error);
    return call.json(new Refusal(500, 'SERVER_ERROR').body, 500);
  });
  return app;
}
