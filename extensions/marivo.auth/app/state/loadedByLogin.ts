import type { Reducer, UnknownAction } from 'redux';
import { startOver } from '~/platform/resource-store';
import { SET_ACCESS_TOKEN } from './actionTypes';

const isTakenBack = ({ type, payload }: UnknownAction) =>
  type === SET_ACCESS_TOKEN && (payload as { access_token?: string })?.access_token === '';

/**
 * For what a login loads about the member: a login that is taken back leaves nothing of it, nor do
 * answers that come later.
 */
export const loadedByLogin =
  <S extends object>(reducer: Reducer<S>): Reducer<S> =>
  (state, action) =>
    isTakenBack(action) ? startOver(state, reducer(undefined, action)) : reducer(state, action);
