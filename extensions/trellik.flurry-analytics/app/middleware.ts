/*
 * Passes screen views and events from the analytics extension on to the service while it is active
 * for this run. Both trackers are wrapped as Redux middleware and get the same priority, the one
 * for outgoing analytics.
 */
import type { MiddlewareAPI } from 'redux';
import { ANALYTICS_OUT_MIDDLEWARE_PRIORITY } from '~/extensions/trellik.analytics/app/const';
import {
  createEventsMiddleware,
  createScreenViewMiddleware,
} from '~/extensions/trellik.analytics/app/services/createAnalyticsMiddleware';
import type {
  EventAction,
  ScreenViewAction,
} from '~/extensions/trellik.analytics/app/state/actions';
import { setPriority } from '~/platform/app-builder';
import { Flurry } from './services/Flurry';
import { isFlurryActive } from './services/isFlurryActive';

function trackScreenView({ title, payload }: ScreenViewAction, store: MiddlewareAPI) {
  if (isFlurryActive(store.getState())) {
    // The payload is spread last: title "News" with a payload `screenName` of "Start" is logged as
    // "Start".
    Flurry.logEvent('Screen view', { screenName: title, ...payload });
  }
}

function trackEvents({ action, resource, payload }: EventAction, store: MiddlewareAPI) {
  if (isFlurryActive(store.getState())) Flurry.logEvent(action, { resource, ...payload });
}

export const middleware = [
  createScreenViewMiddleware(trackScreenView),
  createEventsMiddleware(trackEvents),
].map((item) => setPriority(item, ANALYTICS_OUT_MIDDLEWARE_PRIORITY));
