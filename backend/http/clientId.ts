import { createMiddleware } from 'hono/factory';
import type { Env } from '~/backend/http/env';
import { Refusal } from '~/backend/http/refusal';
import { APP_ID, CLIENT_ID } from '~/backend/ids';

function clientIdIs(id: string) {
  return createMiddleware<Env>(async (call, next) => {
    if (call.req.query('client_id') !== id) throw new Refusal(404, 'UNKNOWN_CLIENT');
    await next();
  });
}

/** The query's `client_id` must be the app's id. */
export const forApp = clientIdIs(APP_ID);

/** The query's `client_id` must be the loyalty client's id. */
export const forClient = clientIdIs(CLIENT_ID);
