import type { ConfigurationDocument, ConfigurationRecord, Settings } from './document';

/** Only the stand-in server plays these. */
const EXAMPLE = /https?:\/\/[a-z.]*tesmar\.example[^"]*/g;

const ADDRESSES = [
  'EXPO_PUBLIC_BACKEND_URL',
  'EXPO_PUBLIC_DASHBOARD_URL',
  'EXPO_PUBLIC_WEB_SITE_URL',
];
const PDF_VIEWER = 'EXPO_PUBLIC_PDF_VIEWER_URL';

/** What members see of a record; the builder's own addresses beside it aren't read. */
const READ: Record<string, (record: ConfigurationRecord) => Settings | undefined> = {
  'trellik.core.shortcuts': ({ attributes }) => attributes,
  'trellik.core.themes': ({ attributes }) => attributes,
  'trellik.core.extensions': ({ id, attributes: { settings } }) =>
    id === 'trellik.navigation' ? { ...settings, services: undefined } : undefined,
};

function findExampleAddresses(record: ConfigurationRecord): string[] {
  const text = JSON.stringify(READ[record.type]?.(record) ?? {});
  return [...text.matchAll(EXAMPLE)].map(
    ([address]) => `${record.attributes.title ?? record.id}: ${address} exists in the demo only`,
  );
}

/** What the members of a release would miss though the demo shows it. */
export function findReleaseFaults(
  document: ConfigurationDocument,
  env: Record<string, string | undefined>,
): string[] {
  const hasTurningPages = JSON.stringify(document).includes('"enablePageTurnEffect":true');
  const needed = hasTurningPages ? [...ADDRESSES, PDF_VIEWER] : ADDRESSES;
  return [
    ...needed.filter((name) => !env[name]).map((name) => `.env: ${name} is empty`),
    ...document.included.flatMap(findExampleAddresses),
  ];
}
