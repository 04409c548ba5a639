import { getStatus } from './status';

const isObject = (x: unknown): x is Record<string, unknown> => typeof x === 'object' && x !== null;

/** Plain loops: whole answers go through here each time they are loaded again. */
function same(a: unknown, b: unknown, sameHere?: (a: object, b: object) => boolean): boolean {
  if (a === b) return true;
  if (!isObject(a) || !isObject(b)) return Object.is(a, b);
  if (Array.isArray(a) !== Array.isArray(b) || (sameHere && !sameHere(a, b))) return false;
  if (Array.isArray(a) && Array.isArray(b)) {
    for (let i = 0; i < a.length; i += 1) if (!same(a[i], b[i], sameHere)) return false;
    return a.length === b.length;
  }
  let members = 0;
  for (const key in a) {
    if (!same(a[key], b[key], sameHere)) return false;
    if (b[key] === undefined && !Object.hasOwn(b, key)) return false;
    members += 1;
  }
  for (const _key in b) members -= 1;
  return members === 0;
}

function sameState(a: object, b: object): boolean {
  const [one, other] = [getStatus(a), getStatus(b)];
  return (
    (one?.validation ?? 'none') === (other?.validation ?? 'none') &&
    (one?.busy ?? false) === (other?.busy ?? false) &&
    (one?.error ?? false) === (other?.error ?? false)
  );
}

/** Deep comparison that ignores every load status. */
export const sameContent = (a: unknown, b: unknown): boolean => same(a, b);

/** Deep comparison that also compares how each value, and each value inside it, stands. */
export const sameLoaded = (a: unknown, b: unknown): boolean => same(a, b, sameState);

/** `next`, made of the old objects wherever they hold the same. */
export function share<T>(old: unknown, next: T): T {
  if (!isObject(old) || !isObject(next) || Array.isArray(old) !== Array.isArray(next)) return next;
  const keys = Object.keys(next);
  const copy = (Array.isArray(next) ? [] : {}) as Record<string, unknown>;
  let equal = keys.length === Object.keys(old).length;
  for (const key of keys) {
    copy[key] = share(old[key], next[key]);
    equal &&= Object.is(copy[key], old[key]) && Object.hasOwn(old, key);
  }
  return (equal ? old : copy) as T;
}
