import { readDemoConfiguration } from './demo';
import type { ConfigurationRecord } from './document';
import { findFaults } from './findFaults';
import { readConfiguration } from './index';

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
