/*
 * Holds the built-in and the demo configuration to the same rules: references lead to carried
 * records, menu entries hang somewhere, and extensions, screens and fonts match what the app has.
 * The documents are flattened into lists of records and references, which the tests compare
 * regardless of order. Further tests tell the two menus apart by the showcase and pass an
 * analytics key through the environment. These last ones change process.env and the imported
 * config.json, so the cleanup after each must undo both.
 */
import { readFileSync } from 'node:fs';
import {
  type ConfigurationDocument,
  type RecordReference,
  readConfiguration,
  type Settings,
} from '~/config';
import { client } from '~/config/client';
import configuration from '~/config/config.json';
import { readDemoConfiguration } from '~/config/demo';
import { findUnknownScreens } from '~/config/findUnknownScreens';
import { screenNames } from '~/config/screenNames';
import { extensions } from '~/extensions';

/**
 * Only written into addresses; readDemoConfiguration doesn't connect to it.
 */
const SERVER = 'http://localhost:9999';

/**
 * A relationship holds one reference or a list; wrapping and flattening makes a list of both.
 */
const references = ({ relationships = {} }: ConfigurationDocument['data']) =>
  Object.values(relationships).flatMap(({ data }): RecordReference[] => [data].flat());

const select = ({ included }: ConfigurationDocument, type: string) =>
  included.filter((record) => record.type === `trellik.core.${type}`);

const getId = ({ id }: RecordReference) => id;

/** Every font that a record names, however deep. */
const listFonts = (settings: Settings = {}): string[] =>
  Object.entries(settings).flatMap(([name, value]) => {
    // Other objects and lists are searched further, while plain values give nothing.
    if (name === 'fontFamily') return [value];
    return value && typeof value === 'object' ? listFonts(value) : [];
  });

// Both documents are built while the tests are being collected, and the tests of a block share
// one, so none may change it.
describe.each([
  ['built-in', readConfiguration()],
  ['demo', readDemoConfiguration(SERVER)],
])('%s configuration', (_, document) => {
  it('refers only to records that it carries', () => {
    const carried = new Set(document.included.map(({ type, id }) => `${type} ${id}`));
    const missing = [document.data, ...document.included]
      .flatMap(references)
      .filter(({ type, id }) => !carried.has(`${type} ${id}`));
    expect(missing).toEqual([]);
    // The set drops repeats, so a type and id carried twice make it smaller than the list.
    expect(carried.size).toBe(document.included.length);
  });

  it('has every menu entry among the children of another', () => {
    // Includes document.data, since the top of the menu is named there and not by another entry.
    const listed = new Set([document.data, ...document.included].flatMap(references).map(getId));
    const left = select(document, 'shortcuts').filter((entry) => !listed.has(getId(entry)));
    expect(left.map(({ id, attributes }) => `${id}: ${attributes.title}`)).toEqual([]);
  });

  it('describes exactly the installed extensions', () => {
    const described = select(document, 'extensions').map(({ id }) => id);
    expect(described.sort()).toEqual(Object.keys(extensions).sort());
  });

  it('opens only screens that the installed extensions have', () => {
    expect(findUnknownScreens(document)).toEqual([]);
  });

  it('names only fonts that the app carries', () => {
    const named = select(document, 'themes').flatMap(({ attributes }) =>
      listFonts(attributes.settings),
    );
    // client.js may list more fonts than the themes name, but not fewer.
    expect(client.fonts).toEqual(expect.arrayContaining([...new Set(named)]));
  });
});

it('knows every screen by its name, without running the app', () => {
  const names = Object.entries(extensions).flatMap(([extension, { screens = {} }]) =>
    Object.keys(screens).map((name) => `${extension}.${name}`),
  );
  // Names join extension and screen, as in marivo.poll.PollListScreen.
  expect([...screenNames].sort()).toEqual(names.sort());
});

it('adds the showcase to the menu of demo builds only', () => {
  const [builtIn, demo] = [readConfiguration(), readDemoConfiguration(SERVER)].map((document) => {
    const inMenu = new Set(document.included.flatMap(references).map(({ id }) => id));
    return select(document, 'shortcuts').flatMap(({ id, attributes }) =>
      inMenu.has(id) ? [attributes.title] : [],
    );
  });
  expect(builtIn).not.toContain('Schaufenster');
  expect(demo).toEqual(expect.arrayContaining([...builtIn, 'Schaufenster']));
});

it('points a demo build to its stand-in server, which plays every address of the example', () => {
  expect(JSON.stringify(readDemoConfiguration(SERVER))).not.toMatch(
    /https?:\/\/[a-z.]*tesmar\.example/,
  );
});

describe('analytics', () => {
  const KEY = 'EXPO_PUBLIC_ANALYTICS_KEY_IOS';
  const isAnalytics = ({ id }: RecordReference) => id === 'trellik.flurry-analytics';
  const readKeys = () => {
    const { settings } = readConfiguration().included.find(isAnalytics)!.attributes;
    return [settings?.ios?.apiKey, settings?.android?.apiKey];
  };

  afterEach(() => {
    // Restoring the mocks puts back the replaced attributes, but not a variable that was assigned
    // directly.
    delete process.env[KEY];
    jest.restoreAllMocks();
  });

  it('stays off without keys from the build', () => {
    expect(readKeys().filter(Boolean)).toEqual([]);
  });

  it.each([{}, { settings: null }])('takes its key from the build beside %j', (attributes) => {
    const record = configuration.included.find(isAnalytics)!;
    jest.replaceProperty(record, 'attributes', attributes as never);
    process.env[KEY] = 'KEY';
    // Only the iOS variable is set, so Android's key stays undefined.
    expect(readKeys()).toEqual(['KEY', undefined]);
  });
});

it("gives the push services' placeholders the id of the app, or phones' builds stop", () => {
  for (const file of ['google-services.json', 'GoogleService-Info.plist']) {
    expect(readFileSync(`config/native/${file}`, 'utf8')).toContain(client.applicationId);
  }
});
