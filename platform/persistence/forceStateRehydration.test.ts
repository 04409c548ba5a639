/*
 * Hands stored slices to the reducer from forceStateRehydration by way of hand-made restore
 * actions, with no store or device involved. The identity of the result matters as much as its
 * content: the stored object itself means accepted, a fresh copy of the state means refused.
 */
import type { Reducer } from 'redux';
import { RESTORE } from '~/platform/persistence';
import { copyStatus, type LoadStatus } from '~/platform/resource-store';
import { forceStateRehydration } from './forceStateRehydration';

const INITIAL = { from: 'reducer' };
const reducer: Reducer<object> = (state = INITIAL) => state;
const restore = (payload: object) => ({ type: RESTORE, payload });

const BUSY: LoadStatus = { validation: 'valid', busy: true, error: false };
/**
 * The error flag is set while the value still counts as valid, so only allowBusy lets it through;
 * FAILED is refused either way.
 */
const OLD: LoadStatus = { validation: 'valid', busy: false, error: true };
const FAILED: LoadStatus = { ...OLD, validation: 'invalid' };
/**
 * Wraps the value in depth records: nest(FAILED, 2) gives { inner: { inner: value } }, the deepest
 * place that isUnfinished looks at with a MAX_DEPTH of 2. At 3 the error goes unseen and the value
 * comes back.
 */
const nest = (status: LoadStatus, depth: number): object =>
  depth === 0 ? copyStatus(status, { from: 'device' }) : { inner: nest(status, depth - 1) };

test.each<[string, object, boolean, boolean]>([
  ['idle', { from: 'device' }, false, true],
  ['busy', nest(BUSY, 0), false, false],
  ['busy, which is allowed', nest(BUSY, 0), true, true],
  ['in error', nest(FAILED, 0), true, false],
  ['of before an error', nest(OLD, 0), false, false],
  ['of before an error, which is allowed', nest(OLD, 0), true, true],
  ['in error two levels down', nest(FAILED, 2), false, false],
  ['in error three levels down', nest(FAILED, 3), false, true],
])('a stored value that is %s', (_case, stored, allowBusy, comesBack) => {
  const forced = forceStateRehydration(['acme.shop', 'offers'], reducer, allowBusy);
  const result = forced(INITIAL, restore({ 'acme.shop': { offers: stored } }));
  if (comesBack) return expect(result).toBe(stored);
  expect(result).toEqual(INITIAL);
  // The copy is what createRestoredState recognises as the slice's own decision; the same object
  // would let the stored slice in after all.
  expect(result).not.toBe(INITIAL);
});

test('without a stored value the current one stays; a state that is no record is refused', () => {
  const forced = forceStateRehydration(['acme.shop', 'offers'], reducer);
  expect(forced(INITIAL, restore({}))).toBe(INITIAL);
  expect(() => forced('text' as never, restore({}))).toThrow('got string for acme.shop.offers');
});

test('keys that were not stored start as new', () => {
  // A path given as text is one key and isn't split at its dot. Only such a path of one key gets
  // missing keys filled in, here from.
  const forced = forceStateRehydration('acme.shop', reducer);
  const stored = { offers: { from: 'device' } };
  expect(forced(INITIAL, restore({ 'acme.shop': stored }))).toEqual({ ...INITIAL, ...stored });
});
