import { after, createExt, priorities } from '~/platform/app-builder';

export const ext = createExt('trellik.analytics');

/** The middleware that adds the app's context to analytics actions. */
export const ANALYTICS_MIDDLEWARE_PRIORITY = priorities.NAVIGATION;
/** Every middleware that hands analytics actions on to a service. */
export const ANALYTICS_OUT_MIDDLEWARE_PRIORITY = after(priorities.NAVIGATION);
