import { ext } from '../const';

export const SET_LOCALE = ext('SET_LOCALE');

/** Changes the language until the app starts again. */
export const setLocale = (locale: string) => ({ type: SET_LOCALE, payload: locale });
