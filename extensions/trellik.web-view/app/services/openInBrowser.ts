/*
 * Opens a menu item's address in the system's browser. The action creator only carries the
 * address; the middleware catches the action, fills in the member's data and opens the result.
 */
import type { Middleware, UnknownAction } from 'redux';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import { priorities, setPriority } from '~/platform/app-builder';
import { openURL } from '~/platform/device/links';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import { parseUrl } from './parseUrl';

const OPEN_EXTERNAL_BROWSER = 'OPEN_EXTERNAL_BROWSER';

type GetUser = (state: unknown) => object | undefined;

/** The member, whose data an address may ask for. */
const getUser = (state: unknown) =>
  (getExtension('marivo.auth')?.getUser as GetUser | undefined)?.(state);

/** A menu item's action: opens its address outside the app. */
export const openUrlInExternalBrowser = (shortcut: { settings?: { url?: string } }) => ({
  type: OPEN_EXTERNAL_BROWSER,
  url: shortcut.settings?.url,
});

/**
 * Ends the chain for its own action: neither later middleware nor the reducers see it. Everything
 * else goes to next unchanged.
 */
export const openWebViewScreen: Middleware = setPriority(
  ({ getState }) =>
    (next) =>
    (action) => {
      const { type, url } = action as UnknownAction & { url?: string };
      if (type !== OPEN_EXTERNAL_BROWSER) return next(action);
      // The member is read when the action arrives, so the address gets the data of that moment.
      if (url) return openURL(parseUrl(url, getUser(getState())));
      // A missing or empty address ends in a message instead of a call to openURL.
      return Alert.alert(I18n.t(ext('noUrlErrorTitle')), I18n.t(ext('noUrlErrorMessage')));
    },
  priorities.NAVIGATION,
);
