/*
 * Runs the plugin against a made-up configuration and checks which style it writes for the iOS
 * status bar. `writeStyle` fills the mocked document, then calls the plugin's step for Info.plist
 * directly, with an empty list of values.
 */
import withStatusBarStyle from './withStatusBarStyle';

const reference = (id: string) => ({ data: { type: 'trellik.core.themes', id } });
/**
 * The id differs from the canonical name, so a theme looked up by its record id would not be
 * found.
 */
const theme = (canonicalName: string, dropdownValue: string) => ({
  type: 'trellik.core.themes',
  id: `record of ${canonicalName}`,
  attributes: {
    canonicalName,
    settings: { variables: { 'trellik.navigation': { statusBarStyle: { dropdownValue } } } },
  },
});
const settings = (autoSelectEnabled: boolean) => ({
  type: 'trellik.core.extensions',
  id: 'trellik.theme',
  attributes: { settings: { autoSelectEnabled } },
});

/**
 * Jest lifts the mock above the other code and lets its factory use outer variables whose names
 * begin with `mock`. The tests change the contents and keep the object, since the loaded module is
 * cached.
 */
const mockDocument = { data: {}, included: [] as object[] };
jest.mock('../config/config.json', () => mockDocument);

/** What Expo runs when it writes the project. */
interface Planned {
  mods: {
    ios: { infoPlist(project: object): Promise<{ modResults: { UIStatusBarStyle?: string } }> };
  };
}

async function writeStyle(relationships: object, followsPhone = false) {
  mockDocument.data = { relationships };
  mockDocument.included = [theme('night', 'light'), theme('day', 'dark'), settings(followsPhone)];
  const { mods } = withStatusBarStyle({ name: 'Club', slug: 'club' }) as unknown as Planned;
  const { modResults } = await mods.ios.infoPlist({ modRequest: {}, modResults: {} });
  return modResults.UIStatusBarStyle;
}

test.each([
  ['the active theme', { activeTheme: reference('day'), defaultTheme: reference('night') }, 'Dark'],
  ['the default one where none is active', { defaultTheme: reference('day') }, 'Dark'],
  ['the first one where none is named', {}, 'Light'],
])('the clock fits %s', async (_, relationships, style) => {
  expect(await writeStyle(relationships)).toBe(`UIStatusBarStyle${style}Content`);
});

test('the clock follows the phone where the theme does', async () => {
  // The active theme `day` alone would give Dark, so undefined shows that the setting wins.
  expect(await writeStyle({ activeTheme: reference('day') }, true)).toBeUndefined();
});
