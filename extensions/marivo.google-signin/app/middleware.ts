import type { Middleware, UnknownAction } from 'redux';
import { LOGOUT } from '~/extensions/marivo.auth/app/state/actionTypes';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { before, priorities, setPriority } from '~/platform/app-builder';
import { isSignedIn, signOut } from '~/platform/device/google';
import { configureGoogleSignIn } from './services/configureGoogleSignIn';

async function leaveGoogle(state: unknown) {
  try {
    const isMemberSignedIn = await isSignedIn();
    configureGoogleSignIn(getPelnaSettings(state, 'auth'));
    if (isMemberSignedIn) await signOut();
  } catch (error) {
    console.warn('The Google session could not be closed', error);
  }
}

/** Closes the Google session before a logout goes on and restarts the app. */
export const logoutMiddleware: Middleware = setPriority(
  ({ getState }) =>
    (next) =>
    (action) =>
      (action as UnknownAction).type === LOGOUT
        ? leaveGoogle(getState()).then(() => next(action))
        : next(action),
  before(priorities.AUTH),
);
