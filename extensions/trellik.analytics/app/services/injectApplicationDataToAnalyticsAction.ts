import type { Middleware } from 'redux';
import { getAppId } from '~/extensions/trellik.application/app/services/getAppId';
import { getCurrentRoute } from '~/extensions/trellik.navigation/app/services/navigation';
import { setPriority } from '~/platform/app-builder';
import { ANALYTICS_MIDDLEWARE_PRIORITY } from '../const';
import { isAnalyticsAction } from '../state/actions';

/** Where in the app something happened. What the route itself adds wins. */
function getApplicationData() {
  const { name = '', params = {} } = getCurrentRoute() ?? {};
  return {
    appId: String(getAppId()),
    extension: name.split('.').slice(0, 2).join('.'),
    screen: name,
    shortcutId: params.shortcut?.id ?? '',
    previousRouteName: params.previousRoute?.name ?? '',
    ...params.analyticsPayload,
  };
}

/** Writes the app's context into every analytics action, before any service sees it. */
export const injectApplicationDataToAnalyticsAction: Middleware = setPriority(
  () => (next) => (action) => {
    if (isAnalyticsAction(action)) Object.assign(action.payload, getApplicationData());
    return next(action);
  },
  ANALYTICS_MIDDLEWARE_PRIORITY,
);
