import { shallowEqual } from 'react-redux';
import type { Route, RouteParams } from '../types';

const kept = new WeakMap<object, Map<string, RouteParams>>();
let lastScreenNumber = 0;

/** A text unique in the run. */
function createScreenId(name: string) {
  lastScreenNumber += 1;
  return `${name}${lastScreenNumber}`;
}

/**
 * Route parameters that a declared screen starts with. They are laid under the parameters again
 * at every move to the screen, so they are made once for each owner: a shortcut or a stack.
 */
export function keepInitialParams(
  owner: object,
  name: string,
  create: () => RouteParams,
): RouteParams {
  let params = kept.get(owner);
  if (!params) {
    params = new Map();
    kept.set(owner, params);
  }
  if (!params.has(name)) params.set(name, { ...create(), screenId: createScreenId(name) });
  return params.get(name)!;
}

/** Whether a screen still has the parameters that it started with. */
export function hasInitialParams(owner: object, { name = '', params }: Partial<Route>) {
  const { previousRoute, ...own } = params ?? {};
  return shallowEqual(own, kept.get(owner)?.get(name));
}
