import type { Middleware } from 'redux';
import { getResourceConfig } from './registry';
import { getDescription, getRequest, isRequest, isResourceRequest } from './requests';
import { createFailure, send } from './send';
import type { IncomingAction, StampedMeta } from './transitions';
import type { ResourceAction, ResourceRequest } from './types';

type Pass = (action: unknown) => unknown;

/** A rejection that nobody waits for stays quiet, unless it is a fault of the code. */
function handle<T>(work: Promise<T>): Promise<T> {
  work.catch((reason) => {
    if (reason instanceof Error) console.error(reason);
  });
  return work;
}

/**
 * The call middleware sends requests and passes on how they go. The status
 * middleware, right behind it, tells the reducers time and order.
 */
export function createResourceMiddleware(): [call: Middleware, status: Middleware] {
  let count = 0;
  const nextRun = () => {
    count += 1;
    return count;
  };

  async function perform(action: ResourceRequest, pass: Pass): Promise<ResourceAction | undefined> {
    const description = getDescription(action);
    if (!description) return undefined;
    const meta: StampedMeta = { ...action.meta, run: nextRun() };
    const isSecret =
      meta.operation === 'create' && getResourceConfig(meta.schema)?.create?.keep === false;
    const report = (event: ResourceAction) => isSecret || pass(event);

    let end: ResourceAction;
    if ('refused' in description) {
      console.warn(`${meta.schema}: ${description.refused}`);
      end = createFailure(meta);
    } else {
      report({ type: 'resources/started', meta });
      end = await send(description, meta);
    }
    report(end);
    return end.type === 'resources/failed' ? Promise.reject(end) : end;
  }

  const pages = new Map<string, Promise<unknown>>();

  /** A list asks for its next page at every turn of the wheel: one request serves them all. */
  function performOnce(action: ResourceRequest, pass: Pass): Promise<unknown> {
    const { schema, tag } = action.meta;
    const key = [schema, tag, isRequest(action) && getRequest(action).endpoint].join(' ');
    const running = pages.get(key);
    if (running) return running;
    const page = perform(action, pass).finally(() => pages.delete(key));
    pages.set(key, page);
    return page;
  }

  const call: Middleware = () => (next) => (action) => {
    if (!isResourceRequest(action)) return next(action);
    const isPage = action.meta.operation === 'next';
    return handle((isPage ? performOnce : perform)(action, next as Pass));
  };

  const status: Middleware = () => (next) => (action) => {
    const { type, meta } = (action ?? {}) as IncomingAction;
    if (!String(type).startsWith('resources/')) return next(action);
    const run = meta?.run ?? nextRun();
    return next({ ...(action as object), meta: { ...meta, at: Date.now(), run } });
  };
  return [call, status];
}
