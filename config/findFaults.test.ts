/*
 * Tests the finders of faults from two sides: the client's real files must give none, and
 * documents or settings spoilt on purpose must give exactly the expected messages. Most cases
 * start from a valid configuration or a menu of one entry, break single values and compare the
 * texts. The last tests depend on the folder they run in: isExample and the presence of .env
 * decide which are registered and what they expect.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseEnv } from 'node:util';
import { client } from './client';
import type { ClientSettings } from './clientSettings';
import { readDemoConfiguration } from './demo';
import type { ConfigurationDocument, ConfigurationRecord } from './document';
import { examplePictures, findExamplePictures } from './examplePictures';
import { findAllFaults } from './findAllFaults';
import { findClientFaults, findWrongForms } from './findClientFaults';
import { findFaults } from './findFaults';
import { findReleaseFaults } from './findReleaseFaults';
import { findUnknownScreens } from './findUnknownScreens';
import { readConfiguration } from './index';
import { isExample } from './isExample';

// The client's own values are under test here, so a mock of client.js must not take their place.
jest.unmock('~/config/client');

test.each([
  ['built-in', readConfiguration()],
  ['demo', readDemoConfiguration('http://localhost:9999')],
])('nothing in the %s configuration ends the start', (_, document) => {
  expect(findFaults(document)).toEqual([]);
});

test('client.js has all that its languages need, and every picture and screen is there', () => {
  expect(findAllFaults()).toEqual([]);
});

// With 'de' as a plain string the finder returns before it reads the reasons, so this case can do
// without them. In the second case "en" has no texts at all, so every key of "de" is listed, here
// only camera.
test.each<[string, object, string[]]>([
  ['no list', { languages: 'de' }, [`config/client.js: "languages" is no list, write ['de']`]],
  [
    'a language without reasons',
    { languages: ['de', 'en'], reasons: { de: { camera: 'Für Codes.' } } },
    ['config/client.js: "reasons" lack for "en": camera'],
  ],
])('in client.js, %s is named', (_, settings, faults) => {
  expect(findClientFaults(settings as ClientSettings)).toEqual(faults);
});

test("names and colours that phones' builds refuse are named", () => {
  const colors = { ...client.colors, icon: 'orange' };
  const wrong = { applicationId: 'at.my-club.app', scheme: 'My Club', colors };
  // The order counts: first the forms in the order of their table, then the colours.
  expect(findWrongForms({ ...client, ...wrong })).toEqual([
    expect.stringContaining('"applicationId" can\'t be "at.my-club.app"'),
    expect.stringContaining('"scheme" can\'t be "My Club"'),
    expect.stringContaining('"colors.icon" can\'t be "orange"'),
  ]);
});

test.each([
  ['at.object.app', 1],
  ['new.club', 1],
  ['at.club.val', 1],
  ['at.newclub.classic', 0],
])('the id %s gets %i warnings, as Android compiles it', (applicationId, count) => {
  // All four ids have the right letters and dots, so a warning can only come from the reserved
  // words. These count as whole parts between dots: "new" is refused, "newclub" and "classic" are
  // not.
  expect(findWrongForms({ ...client, applicationId })).toHaveLength(count);
});

test('what leads a menu astray is named, and a theme without its icons', () => {
  const document = readConfiguration();
  const find = (fits: (record: ConfigurationRecord) => unknown) => document.included.find(fits)!;
  // More than one child is asked for, so that entries[0] surely exists below.
  const menu = find(({ relationships }) => [relationships?.children?.data ?? []].flat().length > 1);
  const entries = [menu.relationships!.children.data].flat();
  // Keeps the type of a real entry, but has an id that no record carries.
  const lost = { ...entries[0], id: 'misspelt' };
  // Two faults at once: the first entry is listed twice, and the last one leads nowhere.
  menu.relationships!.children.data = [...entries, entries[0], lost];
  menu.attributes.screens = [{ canonicalName: 'menu', settings: { startingScreen: 'nowhere' } }];
  const entry = find(({ id }) => id === entries[0].id);
  // A bare name in place of an object with canonicalType, which counts as opening nothing.
  entry.attributes.screens = ['marivo.poll.PollListScreen'];
  const theme = find(({ type }) => type === 'trellik.core.themes');
  delete theme.attributes.iconsIncluded;
  const title = { color: '#33241', fontWeight: '500' };
  // One colour lacks its # and has three digits, one lacks only the #, and one has a single digit.
  const colors = {
    lineColor: '333',
    surface: '333333',
    'trellik.navigation.navBarBackground': '#F',
  };
  // The width of "50%" and the fontWeight of "500" are texts that must pass; the count of 15 below
  // would rise if they were named.
  const variables = { title, ...colors, width: '50%' };
  const texts = { text: { fontSize: '15px' }, pointsBorderRadius: '50%' };
  Object.assign(theme.attributes.settings.variables, variables, texts);
  delete entry.attributes.canonicalName;
  entry.attributes.icon = 'news.png';

  const { type, id } = entry;
  // A second record with the same type and id but no attributes gives two faults: the repeat and
  // the lack.
  document.included.push({ type, id } as ConfigurationRecord);

  const faults = findFaults(document);
  // arrayContaining below would let further faults pass, so the number is pinned here. Whoever
  // adds a fault to the document has to raise it.
  expect(faults).toHaveLength(15);
  const named = [
    expect.stringContaining(
      `${menu.id} ("${menu.attributes.title}") has the "startingScreen" nowhere`,
    ),
    expect.stringContaining(
      `${menu.id} ("${menu.attributes.title}") has the entry ${entries[0].id}`,
    ),
    expect.stringContaining(`${entry.id} ("${entry.attributes.title}") opens nothing`),
    expect.stringContaining(`${entry.id} ("${entry.attributes.title}") lacks a "canonicalName"`),
    expect.stringContaining(`${entry.id} ("${entry.attributes.title}") has the "icon" news.png`),
    expect.stringContaining(`${theme.id} ("${theme.attributes.title}") lacks the list`),
    expect.stringContaining(`two records are ${type} ${id}`),
    expect.stringContaining(`${menu.id} names ${type} misspelt`),
    expect.stringContaining(`${type} ${id} lacks its "attributes"`),
    expect.stringContaining('has no colour in "color": "#33241"'),
    expect.stringContaining('has no colour in "lineColor": "333"'),
    expect.stringContaining('has no colour in "surface": "333333"'),
    expect.stringContaining('has no colour in "trellik.navigation.navBarBackground": "#F"'),
    expect.stringContaining('needs a number in "fontSize", not "15px"'),
    expect.stringContaining('needs a number in "pointsBorderRadius", not "50%"'),
  ];
  expect(faults).toEqual(expect.arrayContaining(named));
});

/**
 * The given attributes come after the title and can replace it. The entry is included[0], which a
 * test below relies on.
 */
const menuEntry = (attributes: object): ConfigurationDocument => ({
  data: { type: 'trellik.core.configuration', id: 'current', attributes: {} },
  included: [
    { type: 'trellik.core.shortcuts', id: '1', attributes: { title: 'News', ...attributes } },
  ],
});

test('a misspelt screen is named, wherever it stands', () => {
  const screens = [
    { canonicalType: 'marivo.poll.PollListScreen', canonicalName: 'marivo.pol.Poll' },
  ];
  // Both the screen and the canonicalName of its variant are misspelt, while canonicalType is
  // right and gives no fault.
  const document = menuEntry({ screen: 'marivo.poll.PolListScreen', screens });
  expect(findUnknownScreens(document)).toEqual([
    expect.stringContaining('("News") opens marivo.poll.PolListScreen, which no extension has'),
    expect.stringContaining('opens marivo.pol.Poll, which'),
  ]);
});

test('feeds need a service of the platform, and nothing else does', () => {
  const document = menuEntry({ screen: 'trellik.rss.RssListScreen' });
  // The feed needs the proxy only; the value of cms is no address that a phone reaches either, yet
  // it must not be named.
  const services = { core: { proxy: 'https://proxy.platform.tesmar.example', cms: 'unread' } };
  const platform = { type: 'trellik.core.extensions', id: 'trellik.application' };
  document.included.push({ ...platform, attributes: { settings: { services } } });
  // Run again after the entry changes. The filter drops whatever else is found with an empty
  // environment.
  const findAddresses = () =>
    findReleaseFaults(document, {}).filter((fault) => fault.includes('reaches'));
  expect(findAddresses()).toEqual([
    'trellik.application: no phone reaches https://proxy.platform.tesmar.example',
  ]);
  // The services stay in the document; only the screen that needs them is gone.
  document.included[0].attributes.screen = 'trellik.page.PageScreen';
  expect(findAddresses()).toEqual([]);
});

test("what a release lacks is named: servers, and pictures that are the example's", () => {
  const servers = {
    EXPO_PUBLIC_BACKEND_URL: 'https://api.club.test',
    EXPO_PUBLIC_DASHBOARD_URL: 'https://dashboard.club.test',
    EXPO_PUBLIC_WEB_SITE_URL: 'https://club.test',
  };
  const icon = 'https://files.club.test/news.png';
  // The address of the PDF viewer is missing here too, but without enablePageTurnEffect nobody
  // asks for it.
  expect(findReleaseFaults(menuEntry({ icon }), servers)).toEqual([]);
  expect(
    findReleaseFaults(
      menuEntry({
        icon: 'https://files.tesmar.example/news.png',
        settings: { enablePageTurnEffect: true, picture: 'http://localhost:8081/tile.png' },
      }),
      { ...servers, EXPO_PUBLIC_BACKEND_URL: '', UPDATES_URL: 'https://updates.club.test' },
    ),
  ).toEqual([
    '.env: EXPO_PUBLIC_BACKEND_URL is empty',
    '.env: EXPO_PUBLIC_PDF_VIEWER_URL is empty',
    '.env: without UPDATES_CERTIFICATE phones refuse all that comes from UPDATES_URL',
    'News: no phone reaches https://files.tesmar.example/news.png',
    'News: no phone reaches http://localhost:8081/tile.png',
  ]);
});

// Who fills in .env wants to build more than the demo. The example itself is never released.
if (existsSync('.env') && !isExample) {
  test('a release lacks nothing', () => {
    const [env, example] = ['.env', '.env.example'].map((file) =>
      parseEnv(readFileSync(file, 'utf8')),
    );
    expect(findReleaseFaults(readConfiguration(), env)).toEqual([]);
    // A name that .env.example doesn't have is most likely misspelt or outdated, so it fails the
    // test even with a good value.
    const unread = Object.keys(env).filter((name) => !(name in example));
    expect(unread.map((name) => `.env: nothing reads ${name}, see .env.example`)).toEqual([]);
  });
}

/** Addresses of the example only exist in the demo; a release is asked for others. */
const EXAMPLE_NAME = /tesmar(?!\.example)/i;

test(isExample ? "the example's pictures are known" : "no picture is the example's", () => {
  // In the example all pictures must still match their hashes, so that the list stays of use to
  // clients.
  expect(findExamplePictures()).toEqual(isExample ? examplePictures : []);
});

if (!isExample) {
  test("members read the example's name nowhere", () => {
    // Takes the .js and .json files directly in config, and .ts files directly in a translations
    // folder; \W stands for the path separator of either system.
    const files = ['config', 'extensions']
      .flatMap((folder) =>
        (readdirSync(folder, { recursive: true }) as string[]).map((file) => join(folder, file)),
      )
      .filter((file) => /^config\W\w+\.js(on)?$|\Wtranslations\W[\w-]+\.ts$/.test(file))
      .filter((file) => !file.endsWith('isExample.js'));
    // Each hit is given as file, line and text. "Tesmar-Fans" is one, while an address at
    // tesmar.example is passed over.
    const left = files.flatMap((file) =>
      readFileSync(file, 'utf8')
        .split('\n')
        .flatMap((line, index) =>
          EXAMPLE_NAME.test(line) ? [`${file}:${index + 1} ${line.trim()}`] : [],
        ),
    );
    expect(left).toEqual([]);
  });
}
