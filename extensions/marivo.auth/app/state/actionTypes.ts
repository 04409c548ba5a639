import { ext } from '../const';

export const LOGIN = ext('LOGIN');
export const LOGOUT = ext('LOGOUT');
export const REGISTER = ext('REGISTER');
export const RESTORE_SESSION = ext('RESTORE_SESSION');
export const SET_ACCESS_TOKEN = ext('SET_ACCESS_TOKEN');
export const SET_ASKED_AFTER_LOGIN = ext('SET_ASKED_AFTER_LOGIN');
export const USER_INITIALIZED = ext('USER_INITIALIZED');
export const USER_PROFILE_UPDATE = ext('user-profile-update');
export const USER_PROFILE_UPDATED = ext('user-profile-updated');
export const USER_VERIFIED = ext('user-verified');
export const MEMBER_ADMITTED = ext('member-admitted');
export const LOGIN_SCREEN_SHOWN = ext('login-screen-shown');
export const CUSTOM_USER_FIELDS_UPDATE = ext('custom-user-fields-update');
export const USER_MERGE_SUCCESSFUL = 'USER_MERGE_SUCCESSFUL';
export const USER_MERGE_FAILED = 'USER_MERGE_FAILED';
