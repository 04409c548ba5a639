import { setTimeout as sleep } from 'node:timers/promises';
import type { Next } from 'hono';
import { createMiddleware } from 'hono/factory';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { Call, Env } from '~/backend/http/env';
import { type Nulls, withNulls } from '~/backend/http/nulls';
import { answerInOtherWords } from '~/backend/http/otherWords';
import type { ServerState } from '~/backend/serverState';

/** An answer that a test puts in place of the server's own. */
export interface Fault {
  method?: string;
  /** The address after `/api/v1`, or all of it; `*` stands for any text. */
  path: string;
  status?: number;
  body?: unknown;
  /** Sent as it is, for answers that aren't JSON. */
  raw?: string;
  /** Milliseconds before the answer. Alone it only slows the server's own answer. */
  delay?: number;
  /** Cuts the connection. */
  drop?: boolean;
  /** Does what was asked, then cuts the connection. */
  lost?: boolean;
  /** Gives the server's own answer, with null for what may be empty. */
  nulls?: Nulls;
  /** Gives the server's own answer as another backend could put it. */
  otherWords?: boolean;
  /** How many requests it meets; all when missing. */
  times?: number;
}

function matches(fault: Fault, method: string, path: string) {
  if (fault.method && fault.method.toUpperCase() !== method) return false;
  const pattern = fault.path
    .split('*')
    .map((part) => part.replace(/[.+?^${}()|[\]\\]/g, '\\$&'))
    .join('.*');
  return new RegExp(`^(/api/v[12])?${pattern}$`).test(path);
}

/** The first fault for this request, used up once more. */
function takeFault(faults: Fault[], method: string, path: string) {
  const fault = faults.find((each) => each.times !== 0 && matches(each, method, path));
  if (fault?.times) fault.times -= 1;
  return fault;
}

async function answerWithNulls(call: Call, nulls: Nulls, next: Next) {
  await next();
  if (!call.res.ok || !call.res.headers.get('content-type')?.includes('json')) return;
  const answer = JSON.stringify(withNulls(await call.res.json(), nulls));
  call.res = new Response(answer, call.res);
}

/**
 * Browsers send again by themselves what is cut off on a connection that was in use before: while
 * answers get lost, every request has a connection of its own.
 */
export const separateRequests = (state: ServerState) =>
  createMiddleware<Env>(async (call, next) => {
    if (state.faults.some(({ lost }) => lost)) call.header('Connection', 'close');
    await next();
  });

/** Puts the chosen faults in the way of the requests they fit. */
export const answerFaults = (state: ServerState) =>
  createMiddleware<Env>(async (call, next) => {
    const fault = takeFault(state.faults, call.req.method, call.req.path);
    if (!fault) return next();
    const { delay, drop, raw, body, status = 200 } = fault;
    if (delay) await sleep(delay);
    if (fault.lost) await next();
    if (drop || fault.lost) call.env.incoming.socket.destroy();
    if (raw !== undefined) return call.html(raw, status as ContentfulStatusCode);
    if (fault.lost) return;
    if (fault.nulls) return answerWithNulls(call, fault.nulls, next);
    if (fault.otherWords) return answerInOtherWords(call, next);
    if (body === undefined && !fault.status && !drop) return next();
    return call.json(body ?? {}, status as ContentfulStatusCode);
  });
