import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseEnv } from 'node:util';
import { readDemoConfiguration } from './demo';
import type { ConfigurationDocument, ConfigurationRecord } from './document';
import { findFaults } from './findFaults';
import { findReleaseFaults } from './findReleaseFaults';
import { readConfiguration } from './index';
import { isExample } from './isExample';

test.each([
  ['built-in', readConfiguration()],
  ['demo', readDemoConfiguration('http://localhost:9999')],
])('nothing in the %s configuration ends the start', (_, document) => {
  expect(findFaults(document)).toEqual([]);
});

test('an entry that stands in a menu twice is named, and a theme without its icons', () => {
  const document = readConfiguration();
  const find = (fits: (record: ConfigurationRecord) => unknown) => document.included.find(fits)!;
  const menu = find(({ relationships }) => [relationships?.children?.data ?? []].flat().length > 1);
  const entries = [menu.relationships!.children.data].flat();
  menu.relationships!.children.data = [...entries, entries[0]];
  const theme = find(({ type }) => type === 'trellik.core.themes');
  delete theme.attributes.iconsIncluded;

  expect(findFaults(document).sort()).toEqual([
    expect.stringContaining(
      `${menu.id} ("${menu.attributes.title}") has the entry ${entries[0].id}`,
    ),
    expect.stringContaining(`${theme.id} ("${theme.attributes.title}") lacks the list`),
  ]);
});

const menuEntry = (attributes: object): ConfigurationDocument => ({
  data: { type: 'trellik.core.configuration', id: 'current', attributes: {} },
  included: [
    { type: 'trellik.core.shortcuts', id: '1', attributes: { title: 'News', ...attributes } },
  ],
});

test("what a release lacks is named: servers, and pictures that are the example's", () => {
  const servers = {
    EXPO_PUBLIC_BACKEND_URL: 'https://api.club.test',
    EXPO_PUBLIC_DASHBOARD_URL: 'https://dashboard.club.test',
    EXPO_PUBLIC_WEB_SITE_URL: 'https://club.test',
  };
  const icon = 'https://files.club.test/news.png';
  expect(findReleaseFaults(menuEntry({ icon }), servers)).toEqual([]);
  expect(
    findReleaseFaults(
      menuEntry({
        icon: 'https://files.tesmar.example/news.png',
        settings: { enablePageTurnEffect: true },
      }),
      { ...servers, EXPO_PUBLIC_BACKEND_URL: '' },
    ),
  ).toEqual([
    '.env: EXPO_PUBLIC_BACKEND_URL is empty',
    '.env: EXPO_PUBLIC_PDF_VIEWER_URL is empty',
    'News: https://files.tesmar.example/news.png exists in the demo only',
  ]);
});

// Who fills in .env wants to build more than the demo. The example itself is never released.
if (existsSync('.env') && !isExample) {
  test('a release lacks nothing', () => {
    const env = parseEnv(readFileSync('.env', 'utf8'));
    expect(findReleaseFaults(readConfiguration(), env)).toEqual([]);
  });
}

/** Addresses of the example only exist in the demo; a release is asked for others. */
const EXAMPLE_NAME = /tesmar(?!\.example)/i;

if (!isExample) {
  test("members read the example's name nowhere", () => {
    const files = ['config', 'extensions']
      .flatMap((folder) =>
        (readdirSync(folder, { recursive: true }) as string[]).map((file) => join(folder, file)),
      )
      .filter((file) => /^config\W\w+\.js(on)?$|\Wtranslations\W[\w-]+\.ts$/.test(file))
      .filter((file) => !file.endsWith('isExample.js'));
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
