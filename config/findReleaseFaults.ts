import type { ConfigurationDocument, ConfigurationRecord, Settings } from './document';

/** Only the stand-in server plays the example's; what lies in public/ is served here alone. */
const OUT_OF_REACH = /https?:\/\/([a-z.]*tesmar\.example|localhost|127\.0\.0\.1)\b[^"]*/g;

const ADDRESSES = [
  'EXPO_PUBLIC_BACKEND_URL',
  'EXPO_PUBLIC_DASHBOARD_URL',
  'EXPO_PUBLIC_WEB_SITE_URL',
];
const PDF_VIEWER = 'EXPO_PUBLIC_PDF_VIEWER_URL';

const isFeed = ({ type, attributes }: ConfigurationRecord) =>
  type === 'trellik.core.shortcuts' && /^trellik\.rss/.test(attributes.screen ?? '');

/** What the app reads of a record: of the platform's own services only the one that brings feeds. */
function getRead({ type, id, attributes }: ConfigurationRecord, hasFeeds: boolean): Settings {
  if (type === 'trellik.core.shortcuts' || type === 'trellik.core.themes') return attributes;
  if (id === 'trellik.navigation') return { ...attributes.settings, services: undefined };
  if (id === 'trellik.application' && hasFeeds)
    return { proxy: attributes.settings?.services?.core?.proxy };
  return {};
}

/** What the members of a release would miss though the demo shows it. */
export function findReleaseFaults(
  document: ConfigurationDocument,
  env: Record<string, string | undefined>,
): string[] {
  const hasTurningPages = JSON.stringify(document).includes('"enablePageTurnEffect":true');
  const hasFeeds = document.included.some(isFeed);
  const needed = hasTurningPages ? [...ADDRESSES, PDF_VIEWER] : ADDRESSES;
  return [
    ...needed.filter((name) => !env[name]).map((name) => `.env: ${name} is empty`),
    ...(env.UPDATES_URL && !env.UPDATES_CERTIFICATE
      ? ['.env: without UPDATES_CERTIFICATE phones refuse all that comes from UPDATES_URL']
      : []),
    ...document.included.flatMap((record) =>
      [...JSON.stringify(getRead(record, hasFeeds)).matchAll(OUT_OF_REACH)].map(
        ([address]) => `${record.attributes.title ?? record.id}: no phone reaches ${address}`,
      ),
    ),
  ];
}
