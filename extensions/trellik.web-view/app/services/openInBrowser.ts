import type { Middleware, UnknownAction } from 'redux';
import { getUser } from '~/extensions/marivo.auth/app/state/selectors';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { priorities, setPriority } from '~/platform/app-builder';
import { openURL } from '~/platform/device/links';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import { parseUrl } from './parseUrl';

const OPEN_EXTERNAL_BROWSER = 'OPEN_EXTERNAL_BROWSER';

/** A menu item's action: opens its address outside the app. */
export const openUrlInExternalBrowser = (shortcut: { settings?: { url?: string } }) => ({
  type: OPEN_EXTERNAL_BROWSER,
  url: shortcut.settings?.url,
});

export const openWebViewScreen: Middleware = setPriority(
  ({ getState }) =>
    (next) =>
    (action) => {
      const { type, url } = action as UnknownAction & { url?: string };
      if (type !== OPEN_EXTERNAL_BROWSER) return next(action);
      if (url) return openURL(parseUrl(url, getUser(getState())));
      return Alert.alert(I18n.t(ext('noUrlErrorTitle')), I18n.t(ext('noUrlErrorMessage')));
    },
  priorities.NAVIGATION,
);
