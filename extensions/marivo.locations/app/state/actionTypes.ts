/*
 * Action type strings shared by the action creators and the reducer that matches them.
 */
import { ext } from '../const';

export const SET_CURRENT_POS = 'setCurrentPos';
export const UPDATE_LOCATION_PERMISSION = ext('UPDATE_LOCATION_PERMISSION');
export const UPDATE_SECOND_PROMPT = ext('UPDATE_SECOND_PROMPT');
export const UPDATE_CURRENT_LOCATION_ = ext('UPDATE_CURRENT_LOCATION_');
