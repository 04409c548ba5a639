/*
 * Watches the Redux actions for a logout and then closes the Facebook session, provided that the
 * settings enable login with Facebook. Every action, logout or not, is passed on to next.
 */
import type { Middleware, UnknownAction } from 'redux';
import { ext as auth } from '~/extensions/marivo.auth/app/const';
import { isFacebookLoginEnabled } from '~/extensions/marivo.auth/app/login/signInMethods';
import { LOGOUT } from '~/extensions/marivo.auth/app/state/actionTypes';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { getExtensionSettings } from '~/extensions/trellik.application/app/state/selectors';
import { before, priorities, setPriority } from '~/platform/app-builder';
import { closeFacebookSession } from './services/closeFacebookSession';

const hasFacebookLogin = (state: unknown) =>
  isFacebookLoginEnabled(getPelnaSettings(state, 'auth'), getExtensionSettings(state, auth()));

/** Closes the Facebook session with the member's, else it would log in whoever comes next. */
export const logoutMiddleware: Middleware = setPriority(
  ({ getState }) =>
    (next) =>
    (action) => {
      const isLogout = (action as UnknownAction).type === LOGOUT;
      // The settings are read before next hands the action on, so the logout can't have changed
      // them yet. Comparing the type first spares other actions that lookup.
      if (isLogout && hasFacebookLogin(getState())) closeFacebookSession();
      return next(action);
    },
  before(priorities.AUTH),
);
