/*
 * Gathers the extension's public parts: the priorities, the makers of consumer middleware and the
 * actions with their checks.
 */
import { injectApplicationDataToAnalyticsAction } from './services/injectApplicationDataToAnalyticsAction';

export { ANALYTICS_MIDDLEWARE_PRIORITY, ANALYTICS_OUT_MIDDLEWARE_PRIORITY } from './const';
export {
  createEventsMiddleware,
  createScreenViewMiddleware,
} from './services/createAnalyticsMiddleware';
export {
  EVENT,
  isAnalyticsAction,
  isEventAction,
  isScreenViewAction,
  SCREEN_VIEW,
  triggerEvent,
  triggerScreenView,
} from './state/actions';

/**
 * Holds the context middleware alone; a consumer is made with the functions above and needs its
 * own priority.
 */
export const middleware = [injectApplicationDataToAnalyticsAction];
