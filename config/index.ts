import { copyConfiguration } from './copyConfiguration';
import { getDemoServer } from './demoServer';
import type { ConfigurationDocument } from './document';

export { getDemoServer } from './demoServer';
export type * from './document';

/** The configuration of this build; a new document at every call. */
export function readConfiguration(): ConfigurationDocument {
  // The condition stands here, so that the script of other builds lacks the showcase.
  if (process.env.EXPO_PUBLIC_DEMO) {
    const { readDemoConfiguration } = require('./demo') as typeof import('./demo');
    return readDemoConfiguration(getDemoServer()!);
  }
  return withAnalyticsKeys(copyConfiguration());
}

/** A key of the build's environment goes before the document's; without either the service stays off. */
function withAnalyticsKeys(document: ConfigurationDocument) {
  const analytics = document.included.find(({ id }) => id === 'trellik.flurry-analytics');
  if (analytics) {
    analytics.attributes.settings ??= {};
    const { settings } = analytics.attributes;
    const ios = process.env.EXPO_PUBLIC_ANALYTICS_KEY_IOS;
    const android = process.env.EXPO_PUBLIC_ANALYTICS_KEY_ANDROID;
    if (ios) settings.ios = { apiKey: ios };
    if (android) settings.android = { apiKey: android };
  }
  return document;
}
