import type { ConfigurationDocument, ConfigurationRecord, Settings } from './document';

const describe = ({ type, id, attributes }: ConfigurationRecord) =>
  `config/config.json: ${type} ${id} ("${attributes.title}")`;

const listEntries = ({ relationships }: ConfigurationRecord) =>
  [relationships?.children?.data ?? []].flat().map(({ id }) => id);

/** Each entry of a menu becomes a route, and a navigator refuses two of one name. */
const findRepeatedEntries = (menu: ConfigurationRecord): string[] =>
  listEntries(menu)
    .filter((id, index, entries) => entries.indexOf(id) !== index)
    .map((id) => `${describe(menu)} has the entry ${id} more than once`);

/** A press opens the first screen, by its `canonicalName`. */
function findScreenFaults(entry: ConfigurationRecord): string[] {
  const { action, screen, screens } = entry.attributes;
  const isNamed = Array.isArray(screens) && screens.every((each) => each?.canonicalName);
  if (!isNamed || !(screens.length > 0 || action))
    return [
      `${describe(entry)} opens nothing: "screens" has to list {"canonicalType": "${screen}", "canonicalName": "${screen}", "settings": {}}`,
    ];
  const entries = listEntries(entry);
  return screens
    .map(({ settings }) => settings?.startingScreen)
    .filter((id) => id && !entries.includes(id))
    .map(
      (id) =>
        `${describe(entry)} has the "startingScreen" ${id}: name one of its children, such as ${entries[0]}`,
    );
}

function findNameFaults(entry: ConfigurationRecord): string[] {
  const { canonicalName, icon, screen } = entry.attributes;
  return [
    ...(canonicalName
      ? []
      : [`${describe(entry)} lacks a "canonicalName", which may be that of its screen: ${screen}`]),
    ...(!icon || /^(https?|theme):\/\//.test(icon)
      ? []
      : [`${describe(entry)} has the "icon" ${icon}: write an address, https://…`]),
  ];
}

/** Each text with its name, however deep it stands. */
const listTexts = (settings: Settings = {}): [name: string, text: string][] =>
  Object.entries(settings).flatMap(([name, value]): [string, string][] => {
    if (typeof value === 'string') return [[name, value]];
    return value && typeof value === 'object' ? listTexts(value) : [];
  });

const COLOR = /^#([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})$/i;
/** Under other names, only a whole colour is taken for one. */
const lacksMark = (name: string, text: string) =>
  /^([\da-f]{6}|[\da-f]{8})$/i.test(text) ||
  (/(color|background|surface)$/i.test(name) && /^[\da-f]+$/i.test(text));

/** Colours that nobody draws, such as those that lack their "#". */
const findWrongColors = (theme: ConfigurationRecord): string[] =>
  listTexts(theme.attributes.settings)
    .filter(([name, text]) => lacksMark(name, text) || (text.startsWith('#') && !COLOR.test(text)))
    .map(([name, text]) => `${describe(theme)} has no colour in "${name}": "${text}"`);

const NUMBER = /^\s*-?[\d.]+\s*(px|%)?\s*$/;
/** Of these, phones draw no share of another size. */
const SIZE = /(fontSize|lineHeight|letterSpacing|opacity|borderWidth|radius|roundness)$/i;

/** Numbers that are written as texts: they end the app on Android, or give sizes such as "151". */
const findWrongNumbers = (theme: ConfigurationRecord): string[] =>
  listTexts(theme.attributes.settings)
    .filter(([name, text]) => NUMBER.test(text) && !/weight$/i.test(name) && !lacksMark(name, text))
    .filter(([name, text]) => !text.includes('%') || SIZE.test(name))
    .map(([name, text]) => `${describe(theme)} needs a number in "${name}", not "${text}"`);

const findMissingIcons = (theme: ConfigurationRecord): string[] =>
  Array.isArray(theme.attributes.iconsIncluded)
    ? []
    : [`${describe(theme)} lacks the list "iconsIncluded", which may be empty`];

const CHECKS: Record<string, ((record: ConfigurationRecord) => string[])[]> = {
  'trellik.core.shortcuts': [findRepeatedEntries, findScreenFaults, findNameFaults],
  'trellik.core.themes': [findMissingIcons, findWrongColors, findWrongNumbers],
};

const findRecordFaults = (record: ConfigurationRecord): string[] =>
  record.attributes
    ? (CHECKS[record.type] ?? []).flatMap((check) => check(record))
    : [
        `config/config.json: ${record.type} ${record.id} lacks its "attributes"; config/README.md shows a whole entry`,
      ];

/** Copies that have kept the id of what they were made from. */
function findRepeatedRecords(included: ConfigurationRecord[]): string[] {
  const seen = new Set<string>();
  return included.flatMap(({ type, id }) => {
    const name = `${type} ${id}`;
    if (seen.has(name)) return [`config/config.json: two records are ${name}, give one another id`];
    seen.add(name);
    return [];
  });
}

/** Misspelt ids: the app starts, and lacks a menu entry or a theme without a word. */
function findLostRecords({ data: root, included }: ConfigurationDocument): string[] {
  const carried = new Set(included.map(({ type, id }) => `${type} ${id}`));
  return [root, ...included].flatMap(({ type, id, relationships = {} }) =>
    Object.values(relationships)
      .flatMap(({ data }) => data ?? [])
      .map((named) => `${named.type} ${named.id}`)
      .filter((name) => !carried.has(name))
      .map((name) => `config/config.json: ${type} ${id} names ${name}, but no record has that id`),
  );
}

/** What in a configuration would end the start of the app or lead it astray, and the cure. */
export const findFaults = (document: ConfigurationDocument): string[] => [
  ...findRepeatedRecords(document.included),
  ...document.included.flatMap(findRecordFaults),
  ...findLostRecords(document),
];
