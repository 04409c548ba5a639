import type { Reducer, UnknownAction } from 'redux';
import { SET_ACCESS_TOKEN } from './actionTypes';

const isTakenBack = ({ type, payload }: UnknownAction & { payload?: any }) =>
  type === SET_ACCESS_TOKEN && payload?.access_token === '';

/** For what a login loads about the member: a login that is taken back leaves nothing of it. */
export const loadedByLogin = <S>(reducer: Reducer<S, any>): Reducer<S, any> =>
  ((state, action) => reducer(isTakenBack(action) ? undefined : state, action)) as Reducer<S, any>;
