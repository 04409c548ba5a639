import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { LOGOUT, SET_ASKED_AFTER_LOGIN, USER_PROFILE_UPDATE } from '../state/actionTypes';
import type { AskedAfterLogin, UserRecord } from '../state/types';

interface LogoutPayload {
  /** The account is already gone, so the backend needs no notice. */
  skipPrivacyLog: boolean;
}

const DEFAULT_LOGOUT: LogoutPayload = { skipPrivacyLog: false };

/** Sends the changed fields of the member's record; the dispatch gives the result. */
export const updateProfile = (
  updates: Record<string, unknown>,
  user: Partial<UserRecord> | undefined,
) => ({ type: USER_PROFILE_UPDATE, payload: { updates, user } });

export const setAskedAfterLoginData =
  (askedAfterLoginData: Partial<AskedAfterLogin>, user: Partial<UserRecord> | undefined) =>
  (dispatch: AppDispatch) =>
    dispatch({ type: SET_ASKED_AFTER_LOGIN, payload: { askedAfterLoginData, user } });

export const logout = (payload: LogoutPayload = DEFAULT_LOGOUT) => ({ type: LOGOUT, payload });
export const logoutAction = (payload?: LogoutPayload) => (dispatch: AppDispatch) =>
  dispatch(logout(payload));
