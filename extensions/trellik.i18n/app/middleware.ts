import dayjs from 'dayjs';
import 'dayjs/locale/de';
import 'dayjs/locale/en';
import type { Middleware } from 'redux';
import { expireAll } from '~/platform/resource-store';
import { I18n } from './I18n';
import { SET_LOCALE, type setLocale } from './state/actions';
import { getSelectedLocale } from './state/selectors';

/** Texts and dates speak the new language before the screens are drawn again for it. */
export const changeLocaleMiddleware: Middleware =
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    const { type, payload: locale = '' } = action as Partial<ReturnType<typeof setLocale>>;
    if (type !== SET_LOCALE) return next(action);
    const hasChanged = ![locale, '', undefined].includes(getSelectedLocale(getState()));
    I18n.locale = locale;
    dayjs.locale(locale.split('-')[0]);
    const result = next(action);
    // What the backend has sent is still in the old language.
    if (hasChanged) dispatch(expireAll());
    return result;
  };
