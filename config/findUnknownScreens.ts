import type { ConfigurationDocument, ConfigurationRecord } from './document';
import { screenNames } from './screenNames';

/** Layouts of the whole menu, which a screen's place may name as well. */
const LAYOUTS = ['trellik.navigation.TabBar', 'trellik.navigation.Drawer'];
const KNOWN = new Set([...LAYOUTS, ...screenNames]);

function listScreens({ attributes = {} }: ConfigurationRecord): string[] {
  const screens = [attributes.screens ?? []].flat();
  const names = screens.flatMap((each) => [each?.canonicalType, each?.canonicalName]);
  return [...new Set([attributes.screen, ...names].filter(Boolean))];
}

/** Menu entries whose screen no extension has, such as misspelt ones. */
export const findUnknownScreens = ({ included }: ConfigurationDocument): string[] =>
  included
    .filter(({ type }) => type === 'trellik.core.shortcuts')
    .flatMap((entry) =>
      listScreens(entry)
        .filter((name) => !KNOWN.has(name))
        .map(
          (name) =>
            `config/config.json: ${entry.type} ${entry.id} ("${entry.attributes.title}") opens ${name}, which no extension has: config/showcase.json names every screen`,
        ),
    );
