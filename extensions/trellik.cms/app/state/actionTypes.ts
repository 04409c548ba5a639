import { ext } from '../const';

export const UPDATE_LOCATION_PERMISSION = ext('UPDATE_LOCATION_PERMISSION');
export const UPDATE_SECOND_PROMPT = ext('UPDATE_SECOND_PROMPT');
export const SET_SCREEN_STATE = ext('SET_SCREEN_STATE');
export const CLEAR_SCREEN_STATE = ext('CLEAR_SCREEN_STATE');

/** What the member decided about the position, as far as the app has seen. */
export const PermissionStatus = { APPROVED: 'approved', DENIED: 'denied' } as const;
export type Permission = (typeof PermissionStatus)[keyof typeof PermissionStatus];
