import { existsSync, readdirSync } from 'node:fs';
import { resolve } from 'node:path';
import { type ConfigurationRecord, readConfiguration } from '~/config';
import { client } from '~/config/client';
import type { Registry } from '~/platform/app-builder';
import { isGroup, mergeTexts, mergeTranslations, type Texts } from '../services/mergeTranslations';
import appTranslations from '../translations/appTranslations';

/** The tables of an extension, read from its files: its root needs a phone. */
function readTables(extension: string) {
  const read = (language: string) => {
    const file = resolve(`extensions/${extension}/app/translations/${language}.ts`);
    if (extension === 'trellik.i18n' || !existsSync(file)) return [];
    const table = require(file);
    return [[language, table.default ?? table[language]]];
  };
  const translations = Object.fromEntries(['de', 'en'].flatMap(read));
  return [extension, { trellik: { i18n: { translations } } }];
}

const roots = Object.fromEntries(readdirSync('extensions').map(readTables)) as Registry;

/** Stands before what `npm run texts` has written, until somebody has translated it. */
const TO_TRANSLATE = 'TRANSLATE: ';

export const markTexts = (texts: Texts): Texts =>
  Object.fromEntries(
    Object.entries(texts).map(([key, text]) => [
      key,
      isGroup(text) ? markTexts(text) : text && TO_TRANSLATE + text,
    ]),
  );

/** The texts of a table that nobody has translated yet. */
export const findMarkedTexts = (texts: Texts): string[] =>
  Object.values(texts).flatMap((text) => {
    if (isGroup(text)) return findMarkedTexts(text);
    return text.startsWith(TO_TRANSLATE) ? [text] : [];
  });

/** Tabs and drawers don't show the title of the whole menu, folders do, in their header. */
const isTitleShown = ({ attributes }: ConfigurationRecord) =>
  !/\.(TabBar|Drawer|None)$/.test(attributes.screens[0]?.canonicalName);

/** The menu is written in the app's first language. */
function readMenuTitles(): Texts {
  const { data, included } = readConfiguration();
  const inMenu = new Set(
    [data, ...included]
      .flatMap(({ relationships = {} }) => [
        relationships.children?.data ?? [],
        relationships.navigation?.data ?? [],
      ])
      .flat(2)
      .map(({ id }) => id),
  );
  const entries = included.filter((record) => inMenu.has(record.id) && isTitleShown(record));
  const shortcuts = Object.fromEntries(entries.map(({ id, attributes }) => [id, attributes.title]));
  return { trellik: { navigation: { shortcuts } } };
}

function subtract(texts: Texts, known: Texts): Texts {
  const missing: Texts = {};
  for (const [key, text] of Object.entries(texts)) {
    const own = known[key];
    // Languages differ in their plural forms.
    if (!isGroup(text) || 'other' in text) {
      if (own === undefined) missing[key] = text;
      continue;
    }
    const inside = subtract(text, isGroup(own) ? own : {});
    if (Object.keys(inside).length > 0) missing[key] = inside;
  }
  return missing;
}

/** The same texts in the words of a table, as far as it has them. */
const reword = (texts: Texts, words: Texts): Texts =>
  Object.fromEntries(
    Object.entries(texts).map(([key, text]) => {
      const own = words[key];
      return [key, isGroup(text) && isGroup(own) ? reword(text, own) : (own ?? text)];
    }),
  );

/** What the app can't say yet in a language, in the words of its first one. */
export function findMissingTexts(language: string): Texts {
  const [first, ...others]: readonly string[] = client.languages;
  const tables = mergeTranslations(roots, appTranslations);
  const own = mergeTexts(tables[language.split('-')[0]] ?? {}, tables[language] ?? {});
  const { de, en } = mergeTranslations(roots, {});
  const texts = reword(mergeTexts(de, en), tables[first] ?? {});
  return subtract(others.includes(language) ? mergeTexts(texts, readMenuTitles()) : texts, own);
}
