import { after, priorities } from '~/platform/app-builder';

const NAME = 'trellik.analytics';

/** The extension's name, or the name of something that belongs to it. */
export const ext = (resource?: string) => (resource ? `${NAME}.${resource}` : NAME);

/** The middleware that adds the app's context to analytics actions. */
export const ANALYTICS_MIDDLEWARE_PRIORITY = priorities.NAVIGATION;
/** Every middleware that hands analytics actions on to a service. */
export const ANALYTICS_OUT_MIDDLEWARE_PRIORITY = after(priorities.NAVIGATION);
