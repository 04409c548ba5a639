import { getStatus } from './status';

const isObject = (x: unknown): x is Record<string, unknown> => typeof x === 'object' && x !== null;

function same(a: unknown, b: unknown, sameHere?: (a: object, b: object) => boolean): boolean {
  if (Object.is(a, b)) return true;
  if (!isObject(a) || !isObject(b) || Array.isArray(a) !== Array.isArray(b)) return false;
  if (sameHere && !sameHere(a, b)) return false;
  if (Array.isArray(a) && Array.isArray(b)) {
    if (a.length !== b.length) return false;
    for (let i = 0; i < a.length; i += 1) if (!same(a[i], b[i], sameHere)) return false;
    return true;
  }
  const keys = Object.keys(a);
  if (keys.length !== Object.keys(b).length) return false;
  for (const key of keys) {
    if (!same(a[key], b[key], sameHere) || !Object.hasOwn(b, key)) return false;
  }
  return true;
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
  const copy: any = Array.isArray(next) ? [] : {};
  let equal = keys.length === Object.keys(old).length;
  for (const key of keys) {
    copy[key] = share(old[key], next[key]);
    equal &&= Object.is(copy[key], old[key]) && Object.hasOwn(old, key);
  }
  return equal ? (old as T) : copy;
}
