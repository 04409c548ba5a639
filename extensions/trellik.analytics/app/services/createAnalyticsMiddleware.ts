import type { Middleware, MiddlewareAPI } from 'redux';
import {
  type EventAction,
  isEventAction,
  isScreenViewAction,
  type ScreenViewAction,
} from '../state/actions';

type Tracker<Action> = (action: Action, store: MiddlewareAPI) => unknown;

const createMiddleware =
  <Action>(isTracked: (action: unknown) => action is Action, track: Tracker<Action>): Middleware =>
  (store) =>
  (next) =>
  (action) => {
    if (isTracked(action)) track(action, store);
    return next(action);
  };

/** Shows every screen view to the tracker. Mark the result with `ANALYTICS_OUT_MIDDLEWARE_PRIORITY`. */
export const createScreenViewMiddleware = (track: Tracker<ScreenViewAction>): Middleware =>
  createMiddleware(isScreenViewAction, track);

/** Shows every event to the tracker. Mark the result with `ANALYTICS_OUT_MIDDLEWARE_PRIORITY`. */
export const createEventsMiddleware = (track: Tracker<EventAction>): Middleware =>
  createMiddleware(isEventAction, track);
