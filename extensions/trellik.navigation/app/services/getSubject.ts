import type { RouteParams } from '../types';

/** The text or number that stands for a parameter; records count by their id. */
function identify(param: unknown) {
  if (typeof param !== 'object' || !param) return param;
  const { id, value } = param as { id?: unknown; value?: unknown };
  return id ?? value;
}

/**
 * Names what a screen is opened for, whether it gets a record or an id. A stack that takes this as
 * its routes' id opens another reward above the open one, and returns to a reward that is open.
 */
export function getSubject({ params }: { params?: RouteParams } = {}): string | undefined {
  const { previousRoute, screenSettings, analyticsPayload, screenId, ...given } = params ?? {};
  const ids = Object.values(given)
    .map(identify)
    .filter((id) => ['string', 'number'].includes(typeof id) && id !== '')
    .map(String);
  return ids.length > 0 ? [...new Set(ids)].sort().join(' ') : undefined;
}
