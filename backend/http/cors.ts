/*
 * Answers preflight requests itself and adds the headers for other origins and caching to all
 * other answers once the handlers are done.
 */
import { createMiddleware } from 'hono/factory';
import type { Env } from '~/backend/http/env';

const HEADERS = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE',
  // Written out: "*" doesn't cover `Authorization`.
  'Access-Control-Allow-Headers':
    'Authorization, Content-Type, Accept, Accept-Language, Pelnova-App-Id, Pelnova-Country-Code',
  'Access-Control-Max-Age': '600',
};

/** Lets the browser build read every answer, refusals too. */
export const cors = createMiddleware<Env>(async (call, next) => {
  // Returning without `next` keeps a preflight from the handlers further down the chain.
  if (call.req.method === 'OPTIONS') return call.body(null, 204, HEADERS);
  await next();
  call.res.headers.set('Access-Control-Allow-Origin', '*');
  if (!call.res.headers.has('Cache-Control')) call.res.headers.set('Cache-Control', 'no-store');
});
