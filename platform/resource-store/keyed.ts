/*
 * Turns the reducer of one collection or reference into a reducer for a map of them. An action is
 * first sorted by its reach: one entry, whose key `keyOf` reads from the action, every present
 * entry, or none. The chosen entries then run through the wrapped reducer, and the map is copied
 * only when one of them changes, so otherwise it keeps its identity.
 */
import type { Reducer } from 'redux';
import { readPath } from '~/platform/http';
import { getPiece } from './pieces';
import type { IncomingAction } from './transitions';
import {
  ALL_KEYS,
  type CollectionState,
  type KeyOf,
  type Params,
  type ReferenceState,
  type ResourceAction,
  type Schema,
} from './types';

type Entries<S> = Record<string, S>;

/** Whether the action names one entry by its parameters, concerns all, or none. */
function getReach(action: IncomingAction, schema: Schema, tag: string): 'one' | 'all' | 'none' {
  if (action.forEveryKey) return 'all';
  const { type, meta } = action;
  if (meta?.schema !== schema) return 'none';
  if (type === 'resources/invalidated') return 'all';
  if (type === 'resources/cleared') return meta.tag === tag ? 'all' : 'none';
  if (!['resources/started', 'resources/loaded', 'resources/failed'].includes(type)) return 'none';
  // Several lists may hold the removed record, so a removal goes to every entry, whatever its tag.
  if (meta.operation === 'remove') return 'all';
  return ['find', 'next', 'loaded'].includes(meta.operation) && meta.tag === tag ? 'one' : 'none';
}

/** One collection or reference per key, created when its first request starts. */
export function keyed<S extends CollectionState | ReferenceState>(
  entry: Reducer<S>,
  keyOf: KeyOf,
): Reducer<Entries<S>> {
  const piece = getPiece(entry);
  if (piece?.tag === undefined) throw new Error('A keyed map holds collections or references.');
  const { schema, tag } = piece;

  function update(entries: Entries<S>, keys: string[], action: IncomingAction): Entries<S> {
    let next = entries;
    for (const key of keys) {
      // Without hasOwn, a key such as `constructor` would find an inherited member instead of
      // undefined.
      const old = Object.hasOwn(entries, key) ? entries[key] : undefined;
      const value = entry(old, action);
      if (value === old) continue;
      // The first change copies the map; later ones in the loop write into that copy.
      if (next === entries) next = { ...entries };
      next[key] = value;
    }
    return next;
  }

  return ((entries = {}, action: IncomingAction) => {
    const reach = getReach(action, schema, tag);
    if (reach === 'none') return entries;
    const key = reach === 'all' ? ALL_KEYS : keyOf(action as ResourceAction);
    if (key === ALL_KEYS) return update(entries, Object.keys(entries), action);
    // Spelled out, for a plain falsy check would also refuse the number 0, which is stored as `0`.
    return key === undefined || key === null || key === ''
      ? entries
      : update(entries, [String(key)], action);
  }) as Reducer<Entries<S>>;
}

/** The key of a request: one of its parameters, by its path. */
export const byParam =
  (...path: string[]): KeyOf =>
  (action) => {
    const { params } = (action as { meta?: { params?: Params } }).meta ?? {};
    const value = readPath(params, path);
    return typeof value === 'string' || typeof value === 'number' ? value : undefined;
  };
