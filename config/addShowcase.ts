import type { ConfigurationDocument, ConfigurationRecord, RecordReference } from './document';
import showcase from './showcase.json';

/** A menu entry of demo builds: a screen, an action, or a folder of further entries. */
interface ShowcaseEntry {
  title: string;
  icon?: string;
  screen?: string;
  /** The variant shown for the screen, if it is another one. */
  shown?: string;
  /** In place of the look that the builder gives the screen. */
  screenSettings?: Record<string, unknown>;
  /** Variants of the screens that this one leads to: type and name. */
  leadsTo?: Record<string, string>;
  action?: string;
  settings?: Record<string, unknown>;
  children?: ShowcaseEntry[];
}

const MORE_FOLDER = '5d7f6d973260c7d235aaaf0b';
const FOLDER_SCREEN = {
  canonicalType: 'trellik.sub-navigation.IconGrid',
  canonicalName: 'trellik.sub-navigation.List',
  settings: { iconSize: 'small', showIcon: false, showText: true, listAlignment: 'top' },
};

/**
 * Adds what lets every screen be tried: a folder at the end of "Mehr" for those that the
 * client's menu doesn't reach, a second theme, and the settings that they need.
 */
export function addShowcase(document: ConfigurationDocument) {
  const { theme, menu, extensionSettings } = showcase;
  const find = (id: string) => document.included.find((record) => record.id === id);
  for (const [extension, settings] of Object.entries(extensionSettings)) {
    Object.assign(find(extension)?.attributes.settings, settings);
  }
  const [folder, ...entries] = createShortcuts(
    menu as ShowcaseEntry,
    'showcase',
    readScreenSettings(document),
  );
  append(find(MORE_FOLDER), 'children', folder);
  append(document.data, 'themes', theme);
  document.included.push(theme, folder, ...entries);
}

type ScreenSettings = Record<string, object | undefined>;

/** The look that the builder gives each screen. */
const readScreenSettings = ({ included }: ConfigurationDocument): ScreenSettings =>
  Object.fromEntries(
    included
      .filter(({ type }) => type === 'trellik.core.screens')
      .map(({ attributes }) => [attributes.canonicalName, attributes.settings]),
  );

/** The entry's record, followed by those of everything inside it. */
function createShortcuts(
  entry: ShowcaseEntry,
  id: string,
  looks: ScreenSettings,
): ConfigurationRecord[] {
  const { title, icon = '', screen, shown, action, settings = {}, children = [] } = entry;
  const canonicalName = shown ?? screen ?? '';
  const screenSettings = entry.screenSettings ?? looks[canonicalName] ?? {};
  const inside = children.map((child, index) =>
    createShortcuts(child, `${id}-${index + 1}`, looks),
  );
  const extension = (screen ?? action ?? 'trellik.sub-navigation').split('.', 2).join('.');
  const further = Object.entries(entry.leadsTo ?? {}).map(([canonicalType, name]) => ({
    canonicalType,
    canonicalName: name,
    settings: looks[name] ?? {},
  }));
  const screens = screen
    ? [{ canonicalType: screen, canonicalName, settings: screenSettings }, ...further]
    : children.map(() => FOLDER_SCREEN).slice(0, 1);
  return [
    {
      type: 'trellik.core.shortcuts',
      id,
      attributes: {
        canonicalName: `${extension}.showcase`,
        title,
        icon,
        action: action ?? null,
        screen: screens[0]?.canonicalType ?? '',
        screens,
        settings,
      },
      relationships: { children: { data: inside.map(([record]) => toReference(record)) } },
    },
    ...inside.flat(),
  ];
}

const toReference = ({ type, id }: RecordReference) => ({ type, id });

function append(record: ConfigurationRecord | undefined, name: string, item: RecordReference) {
  const list = record?.relationships?.[name]?.data;
  if (Array.isArray(list)) list.push(toReference(item));
}
