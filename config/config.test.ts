import { type ConfigurationDocument, type RecordReference, readConfiguration } from '~/config';
import { extensions } from '~/extensions';

const SERVER = 'http://localhost:9999';

const references = ({ relationships = {} }: ConfigurationDocument['data']) =>
  Object.values(relationships).flatMap(({ data }): RecordReference[] => [data].flat());

const menuTitles = (document: ConfigurationDocument, parent: string) => {
  const find = (id: string) => document.included.find((record) => record.id === id)!;
  return references(find(parent)).map(({ id }) => find(id).attributes.title);
};

describe.each([
  ['built-in', undefined],
  ['demo', SERVER],
])('%s configuration', (_, server) => {
  const document = readConfiguration(server);

  it('refers only to records that it carries', () => {
    const carried = new Set(document.included.map(({ type, id }) => `${type} ${id}`));
    const missing = [document.data, ...document.included]
      .flatMap(references)
      .filter(({ type, id }) => !carried.has(`${type} ${id}`));
    expect(missing).toEqual([]);
    expect(carried.size).toBe(document.included.length);
  });

  it('describes exactly the installed extensions', () => {
    const described = document.included
      .filter(({ type }) => type === 'trellik.core.extensions')
      .map(({ id }) => id);
    expect(described.sort()).toEqual(Object.keys(extensions).sort());
  });
});

it('adds the showcase to demo builds only', () => {
  const more = '5d7f6d973260c7d235aaaf0b';
  const builtIn = menuTitles(readConfiguration(undefined), more);
  expect(builtIn).toHaveLength(9);
  expect(menuTitles(readConfiguration(SERVER), more)).toEqual([...builtIn, 'Schaufenster']);
});

it('points a demo build to its stand-in server alone', () => {
  const addresses = JSON.stringify(readConfiguration(SERVER)).match(/https?:\/\/[^/"]+/g);
  expect(new Set(addresses)).toEqual(new Set([SERVER]));
});

it('keeps analytics off without keys from the build', () => {
  const analytics = readConfiguration(undefined).included.find(
    ({ id }) => id === 'trellik.flurry-analytics',
  );
  expect(analytics?.attributes.settings).toMatchObject({
    ios: { apiKey: '' },
    android: { apiKey: '' },
  });
});
