import * as types from './actionTypes';
import type { UserRecord } from './types';

export const userLoggedIn = (payload: unknown) => ({ type: types.LOGIN, payload });
export const userRegistered = (payload: unknown) => ({ type: types.REGISTER, payload });
export const restoreSession = (session: string) => ({
  type: types.RESTORE_SESSION,
  payload: JSON.parse(session),
});
export const setAccessToken = (token: string) => ({
  type: types.SET_ACCESS_TOKEN,
  payload: { access_token: token },
});
export const userInitialized = (user: UserRecord) => ({
  type: types.USER_INITIALIZED,
  payload: { user },
});
export const userProfileUpdated = (prevUserData: unknown, userData: unknown) => ({
  type: types.USER_PROFILE_UPDATED,
  payload: { prevUserData, userData },
});
export const userVerified = () => ({ type: types.USER_VERIFIED });
/** The account owes nothing any more: what waited for the end of the login may open. */
export const memberAdmitted = () => ({ type: types.MEMBER_ADMITTED });
export const setLoginScreenShown = () => ({ type: types.LOGIN_SCREEN_SHOWN });
export const customUserFieldsUpdated = (customUserFields: Record<string, unknown>) => ({
  type: types.CUSTOM_USER_FIELDS_UPDATE,
  payload: { customUserFields },
});
export const userMergeSuccess = () => ({ type: types.USER_MERGE_SUCCESSFUL });
export const userMergeFailed = (error: string) => ({ type: types.USER_MERGE_FAILED, error });
