/*
 * Builds the reducers that hold loaded data as a list, a single record or a plain answer. All
 * three kinds share one reducer: it sorts actions by schema, operation and tag, lets the
 * transition functions work out the next status, and asks the kind's own functions for the new
 * content. The status sits on the state object itself, so a new status means a new object, and an
 * action that yields none gives back the same state.
 */
import type { Reducer } from 'redux';
import { sameContent, share } from './compare';
import { getMainRecords, getNextLink } from './documents';
import { copyStatus, getStatus, type HeldStatus, setStatus } from './status';
import {
  expire,
  fail,
  type IncomingAction,
  invalidateStatus,
  isContinued,
  outdate,
  type StampedMeta,
  settle,
  start,
  succeed,
} from './transitions';
import type { CollectionState, Id, ReferenceState, Schema, Settings } from './types';

/** What a collection, a reference and a plain answer do differently. */
interface Piece<S> {
  schema: Schema;
  /** Absent: every tag. */
  tag?: string;
  settings?: Settings;
  /**
   * Returned as the first state and after clearing, so it is shared and must not be written on.
   */
  empty: S;
  take(state: S, document: unknown, isFurtherPage: boolean): S;
  without?(state: S, id: string): S;
}

const PIECE = Symbol.for('resource-store.piece');

/** The schema and tag that the reducer of a collection or reference follows. */
export const getPiece = (reducer: unknown): { schema: Schema; tag?: string } | undefined =>
  (reducer as { [PIECE]?: Piece<unknown> })[PIECE];

/**
 * Without a status the very same object goes back. Otherwise the copy comes first, because
 * `setStatus` writes on what it is given, and `content` may be the old state or the shared
 * `empty`.
 */
function restate<S extends object>(state: S, status: HeldStatus | undefined, content = state): S {
  if (!status) return state;
  return setStatus((Array.isArray(content) ? [...content] : { ...content }) as S, status);
}

function load<S extends object>(
  piece: Piece<S>,
  state: S,
  document: unknown,
  meta: StampedMeta,
): S {
  const { operation, append, schema, tag, params, next = getNextLink(document) } = meta;
  const old = getStatus(state);
  // The records of a page that no longer continues this list are dropped; only the status may
  // change.
  if (operation === 'next' && !isContinued(old, meta)) return restate(state, settle(old, meta));
  const status = succeed(old, meta);
  // No status means that the answer isn't taken, so the content must stay as well.
  if (!status) return state;
  // A next page without `append` takes the place of the items instead of adding to them.
  const content = piece.take(state, document, operation === 'next' && append === true);
  return restate(
    state,
    { ...status, ...piece.settings, source: { schema, tag, params, next } },
    content,
  );
}

function createPiece<S extends object>(piece: Piece<S>): Reducer<S> {
  // Collections and references fall back to the tag '', so only plain answers have none.
  const isPlain = piece.tag === undefined;

  // A creation reaches plain answers only, and only once it has loaded. An `update` is followed by
  // no piece.
  function follows({ operation, tag }: StampedMeta, type: string): boolean {
    if (operation === 'create') return isPlain && type === 'resources/loaded';
    return ['find', 'next', 'loaded'].includes(operation) && (isPlain || tag === piece.tag);
  }

  function reducer(state: S = piece.empty, { type, payload, meta, all }: IncomingAction): S {
    if (all === true) return restate(state, outdate(getStatus(state)));
    if (type === 'resources/expired' && !meta?.schema) {
      return restate(state, expire(getStatus(state), meta?.at));
    }
    // The checks above must come first: their actions may lack a schema and would be turned away
    // here.
    if (meta?.schema !== piece.schema) return state;
    if (type === 'resources/expired') return restate(state, outdate(getStatus(state)));
    if (type === 'resources/invalidated') return restate(state, invalidateStatus(getStatus(state)));
    if (type === 'resources/cleared') {
      // Clearing needs equal tags, even for a plain answer, which otherwise follows every tag.
      const status = meta.tag === piece.tag ? succeed(getStatus(state), meta) : undefined;
      return restate(state, status && { ...status, ...piece.settings }, piece.empty);
    }
    // Has to precede `follows`, which doesn't let removals through.
    if (type === 'resources/loaded' && meta.operation === 'remove') {
      return piece.without?.(state, String(meta.id)) ?? state;
    }
    if (!follows(meta, type)) return state;
    if (type === 'resources/started') return restate(state, start(getStatus(state), meta));
    if (type === 'resources/failed') return restate(state, fail(getStatus(state), meta));
    if (type === 'resources/loaded') return load(piece, state, payload, meta);
    return state;
  }
  return Object.assign(reducer, { [PIECE]: piece }) as Reducer<S>;
}

const isRecord = (item: ReferenceState, id: Id) => String(item.id) === String(id);

/** The list of one schema and tag. */
export function collection(
  schema: Schema,
  tag = '',
  settings?: Settings,
): Reducer<CollectionState> {
  return createPiece<CollectionState>({
    schema,
    tag,
    settings,
    empty: { items: [] },
    take({ items }, document, isFurtherPage) {
      const found = getMainRecords(document);
      if (!isFurtherPage) return { items: sameContent(items, found) ? items : found };
      // Pages may overlap: after items 1 and 2, a page with 2 and 3 adds only 3.
      const listed = new Set(items.map(({ type, id }) => `${type} ${id}`));
      return { items: [...items, ...found.filter(({ type, id }) => !listed.has(`${type} ${id}`))] };
    },
    without(state, id) {
      const items = state.items.filter((item) => !isRecord(item, id));
      // Spreading carries the status along; if nothing was removed, the state keeps its identity.
      return items.length < state.items.length ? { ...state, items } : state;
    },
  });
}

/** The one record of a schema and tag. */
export function reference(schema: Schema, tag = '', settings?: Settings): Reducer<ReferenceState> {
  return createPiece<ReferenceState>({
    schema,
    tag,
    settings,
    empty: {},
    take: (_state, document) => getMainRecords(document)[0] ?? {},
    // The record goes, but the status stays on the empty object.
    without: (state, id) => (isRecord(state, id) ? copyStatus(state, {}) : state),
  });
}

/** One plain answer, a record or a list, kept as the server sent it. */
export function resource<T extends object = object>(schema: Schema): Reducer<T> {
  // Until something has arrived.
  const empty = {} as T;
  return createPiece<T>({
    schema,
    empty,
    take: (state, answer) =>
      typeof answer === 'object' && answer !== null ? share(state, answer as T) : empty,
  });
}
