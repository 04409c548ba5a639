import type { Middleware, UnknownAction } from 'redux';
import { LOGOUT } from '~/extensions/marivo.auth/app/state/actionTypes';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { before, priorities, setPriority } from '~/platform/app-builder';
import { closeGoogleSession } from './services/closeGoogleSession';

/** Closes the Google session before a logout goes on and restarts the app. */
export const logoutMiddleware: Middleware = setPriority(
  ({ getState }) =>
    (next) =>
    (action) =>
      (action as UnknownAction).type === LOGOUT
        ? closeGoogleSession(getPelnaSettings(getState(), 'auth')).then(() => next(action))
        : next(action),
  before(priorities.AUTH),
);
