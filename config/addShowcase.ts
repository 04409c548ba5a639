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

const FOLDER_SCREEN = {
  canonicalType: 'trellik.sub-navigation.IconGrid',
  canonicalName: 'trellik.sub-navigation.List',
  settings: { iconSize: 'small', showIcon: false, showText: true, listAlignment: 'top' },
};

/**
 * Adds what lets every screen be tried: a folder for those that the client's menu doesn't reach, at
 * the end of the menu's last folder, a second theme, and the settings that they need.
 */
export function addShowcase(document: ConfigurationDocument) {
  const { theme, menu, extensionSettings } = showcase;
  const find = (id: string) => document.included.find((record) => record.id === id);
  for (const [extension, settings] of Object.entries(extensionSettings)) {
    const attributes = find(extension)?.attributes;
    if (attributes) attributes.settings = { ...attributes.settings, ...settings };
  }
  const isInstalled = ({ screen, action }: ShowcaseEntry) =>
    !(screen ?? action) || find(getExtension(screen ?? action!)) !== undefined;
  const [folder, ...entries] = createShortcuts(
    keepInstalled(menu as ShowcaseEntry, isInstalled),
    'showcase',
    readScreenSettings(document),
  );
  const [root] = listChildren(document.data, 'navigation').map(({ id }) => find(id));
  const folders = listChildren(root, 'children')
    .map(({ id }) => find(id))
    .filter((entry) => listChildren(entry, 'children').length > 0);
  append(folders.at(-1) ?? root, 'children', folder);
  append(document.data, 'themes', theme);
  document.included.push(theme, folder, ...entries);
}

const getExtension = (name: string) => name.split('.', 2).join('.');

const listChildren = (record: ConfigurationRecord | undefined, name: string) =>
  [record?.relationships?.[name]?.data ?? []].flat();

/** A client may lack some of the features. */
const keepInstalled = (
  entry: ShowcaseEntry,
  isInstalled: (entry: ShowcaseEntry) => boolean,
): ShowcaseEntry => ({
  ...entry,
  children: entry.children?.filter(isInstalled).map((child) => keepInstalled(child, isInstalled)),
});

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
  const extension = getExtension(screen ?? action ?? 'trellik.sub-navigation');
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
