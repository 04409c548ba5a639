/*
 * Reads the body before the handlers run and records the request after them, when the status is
 * known. The record keeps the body as it was read, while handlers get the flat one.
 */
import { createMiddleware } from 'hono/factory';
import { flatten, readBody } from '~/backend/http/body';
import type { Env } from '~/backend/http/env';
import type { ServerState } from '~/backend/serverState';

/** Gives the handlers what they need and keeps the request for the tests. */
export const readRequest = (state: ServerState) =>
  createMiddleware<Env>(async (call, next) => {
    // Malformed JSON throws here, before anything is recorded.
    const body = await readBody(call);
    call.set('world', state.world);
    call.set('body', flatten(body));
    await next();
    const { method, path } = call.req;
    if (path.startsWith('/__test/') || path.startsWith('/files/')) return;
    const { status } = call.res;
    state.requests.push({
      method,
      path,
      query: call.req.query(),
      headers: call.req.header(),
      body,
      status,
    });
  });
