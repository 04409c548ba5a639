import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { LOGOUT, SET_ASKED_AFTER_LOGIN, USER_PROFILE_UPDATE } from '../state/actionTypes';
import type { AskedAfterLogin, UserRecord } from '../state/types';
import type { CustomAnswers } from './customAnswers';

interface LogoutPayload {
  /** The account is already gone, so the backend needs no notice. */
  skipPrivacyLog: boolean;
}

const DEFAULT_LOGOUT: LogoutPayload = { skipPrivacyLog: false };

export interface ProfileUpdate {
  /** The changed fields, as the backend takes them. */
  updates: Record<string, unknown>;
  /** The record before. */
  user: Partial<UserRecord> | undefined;
  /** What the form holds for the custom fields. */
  answers?: CustomAnswers;
}

/** Sends the changed fields of the member's record; the dispatch gives the result. */
export const updateProfile = (
  updates: ProfileUpdate['updates'],
  user: ProfileUpdate['user'],
  answers?: CustomAnswers,
) => ({ type: USER_PROFILE_UPDATE, payload: { updates, user, answers } });

export const setAskedAfterLoginData =
  (askedAfterLoginData: Partial<AskedAfterLogin>, user: Partial<UserRecord> | undefined) =>
  (dispatch: AppDispatch) =>
    dispatch({ type: SET_ASKED_AFTER_LOGIN, payload: { askedAfterLoginData, user } });

export const logout = (payload: LogoutPayload = DEFAULT_LOGOUT) => ({ type: LOGOUT, payload });
export const logoutAction = (payload?: LogoutPayload) => (dispatch: AppDispatch) =>
  dispatch(logout(payload));
