import type { Action, Middleware } from 'redux';
import { priorities, setPriority } from '~/platform/app-builder';
import { untilAlertsAreAnswered } from '~/platform/device/alerts';
import { restartApp } from '~/platform/persistence';
import { openInitialScreen } from './services/openInitialScreen';
import { RESTART_APP, SET_NAVIGATION_INITIALIZED } from './state/actions';
import { getAppInitQueueComplete } from './state/selectors';

/** First, since others note the time of the restart, which the next run honours for some seconds only. */
export const delayRestartMiddleware: Middleware = setPriority(
  () => (next) => (action) =>
    (action as Action).type === RESTART_APP
      ? untilAlertsAreAnswered().then(() => next(action))
      : next(action),
  priorities.FIRST,
);

/** Last, so that every other middleware has seen the action before the app ends. */
export const restartAppMiddleware: Middleware = setPriority(
  () => (next) => (action) => {
    if ((action as Action).type === RESTART_APP) restartApp();
    return next(action);
  },
  priorities.LAST,
);

export const navigationInitializedMiddleware: Middleware = setPriority(
  (store) => (next) => (action) => {
    const isInitialized = (action as Action).type === SET_NAVIGATION_INITIALIZED;
    if (isInitialized && getAppInitQueueComplete(store.getState())) openInitialScreen();
    return next(action);
  },
  priorities.INIT,
);

export const middleware = [
  restartAppMiddleware,
  navigationInitializedMiddleware,
  delayRestartMiddleware,
];
