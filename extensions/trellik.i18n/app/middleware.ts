import dayjs from 'dayjs';
import 'dayjs/locale/de';
import 'dayjs/locale/en';
import type { Middleware } from 'redux';
import { I18n } from './I18n';
import { SET_LOCALE } from './state/actions';

/** Texts and dates speak the new language before the screens are drawn again for it. */
export const changeLocaleMiddleware: Middleware = () => (next) => (action: any) => {
  if (action.type === SET_LOCALE) {
    const locale: string = action.payload;
    I18n.locale = locale;
    dayjs.locale(locale.split('-')[0]);
  }
  return next(action);
};
