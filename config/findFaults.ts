import type { ConfigurationDocument, ConfigurationRecord } from './document';

const describe = ({ type, id, attributes }: ConfigurationRecord) =>
  `${type} ${id} ("${attributes.title}")`;

/** Each entry of a menu becomes a route, and a navigator refuses two of one name. */
function findRepeatedEntries(menu: ConfigurationRecord): string[] {
  const entries = [menu.relationships?.children?.data ?? []].flat().map(({ id }) => id);
  return entries
    .filter((id, index) => entries.indexOf(id) !== index)
    .map((id) => `${describe(menu)} has the entry ${id} more than once`);
}

const findMissingIcons = (theme: ConfigurationRecord): string[] =>
  Array.isArray(theme.attributes.iconsIncluded)
    ? []
    : [`${describe(theme)} lacks the list "iconsIncluded", which may be empty`];

const CHECKS: Record<string, (record: ConfigurationRecord) => string[]> = {
  'trellik.core.shortcuts': findRepeatedEntries,
  'trellik.core.themes': findMissingIcons,
};

/** What in a configuration would end the start of the app, in words for whoever wrote it. */
export const findFaults = ({ included }: ConfigurationDocument): string[] =>
  included.flatMap((record) => CHECKS[record.type]?.(record) ?? []);
