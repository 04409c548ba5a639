import configuration from './config.json';
import { getDemoServer } from './demoServer';
import type { ConfigurationDocument, ConfigurationRecord, RecordReference } from './document';
import showcase from './showcase.json';

export { getDemoServer } from './demoServer';
export type * from './document';

/** Where the stand-in server answers for the client's and the platform's own servers. */
const DEMO_ADDRESSES: readonly (readonly [RegExp, string])[] = [
  [/https:\/\/[a-z]+\.platform\.tesmar\.example/g, ''],
  [/https:\/\/files\.tesmar\.example/g, '/files'],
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

function findRecord({ included }: ConfigurationDocument, type: string, id: string) {
  return included.find((record) => record.type === type && record.id === id);
}

/** The document holds placeholders; without a key in the build's environment the service stays off. */
function withAnalyticsKeys(document: ConfigurationDocument) {
  const analytics = findRecord(document, 'trellik.core.extensions', 'trellik.flurry-analytics');
  if (analytics) {
    Object.assign(analytics.attributes.settings, {
      ios: { apiKey: process.env.EXPO_PUBLIC_ANALYTICS_KEY_IOS || '' },
      android: { apiKey: process.env.EXPO_PUBLIC_ANALYTICS_KEY_ANDROID || '' },
    });
  }
  return document;
}

function addShowcase(document: ConfigurationDocument) {
  const folder = findRecord(document, showcase.menuEntry.type, showcase.parentId);
  append(folder, 'children', showcase.menuEntry);
  append(document.data, 'themes', showcase.theme);
  document.included.push(...showcase.included);
}

function append(record: ConfigurationRecord | undefined, name: string, item: RecordReference) {
  const list = record?.relationships?.[name]?.data;
  if (Array.isArray(list)) list.push(item);
}
