import type { Reducer, UnknownAction } from 'redux';
import { SET_ACCESS_TOKEN } from './actionTypes';

const isTakenBack = ({ type, payload }: UnknownAction) =>
  type === SET_ACCESS_TOKEN && (payload as { access_token?: string })?.access_token === '';

/** For what a login loads about the member: a login that is taken back leaves nothing of it. */
export const loadedByLogin =
  <S>(reducer: Reducer<S>): Reducer<S> =>
  (state, action) =>
    reducer(isTakenBack(action) ? undefined : state, action);
