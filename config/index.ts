import { addShowcase } from './addShowcase';
import configuration from './config.json';
import { getDemoServer } from './demoServer';
import type { ConfigurationDocument } from './document';

export { getDemoServer } from './demoServer';
export type * from './document';

/** Where the stand-in server answers for the client's and the platform's own servers. */
const DEMO_ADDRESSES: readonly (readonly [RegExp, string])[] = [
  [/https:\/\/[a-z]+\.platform\.tesmar\.example/g, ''],
  [/https:\/\/files\.tesmar\.example/g, '/files'],
  [/https:\/\/feeds\.tesmar\.example/g, '/feeds'],
  [/https:\/\/shop\.tesmar\.example\/membershopi\/index\.php/g, '/web/shop/'],
  [/https:\/\/www\.tesmar\.example/g, '/web'],
  [/https:\/\/www\.instagram\.com\/tesmar\//g, '/web/instagram.html'],
];

/** The configuration of this build; a new document at every call. */
export function readConfiguration(demoServer = getDemoServer()): ConfigurationDocument {
  if (!demoServer) return withAnalyticsKeys(copy(configuration));

  const document = copy(configuration);
  addShowcase(document);
  return JSON.parse(
    DEMO_ADDRESSES.reduce(
      (text, [address, path]) => text.replace(address, demoServer + path),
      JSON.stringify(document),
    ),
  );
}

function copy(document: unknown): ConfigurationDocument {
  return JSON.parse(JSON.stringify(document));
}

/** The document holds placeholders; without a key in the build's environment the service stays off. */
function withAnalyticsKeys(document: ConfigurationDocument) {
  const analytics = document.included.find(({ id }) => id === 'trellik.flurry-analytics');
  if (analytics) {
    Object.assign(analytics.attributes.settings, {
      ios: { apiKey: process.env.EXPO_PUBLIC_ANALYTICS_KEY_IOS || '' },
      android: { apiKey: process.env.EXPO_PUBLIC_ANALYTICS_KEY_ANDROID || '' },
    });
  }
  return document;
}
