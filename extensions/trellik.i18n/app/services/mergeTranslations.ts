import type { Registry } from '~/platform/app-builder';

export interface Texts {
  [key: string]: string | Texts;
}

export const isGroup = (value: unknown): value is Texts =>
  typeof value === 'object' && value !== null;

/** A new table; neither of the given ones changes. */
export function mergeTexts(texts: Texts, over: Texts): Texts {
  const merged = { ...texts };
  for (const [key, value] of Object.entries(over)) {
    const under = merged[key];
    merged[key] = isGroup(value) ? mergeTexts(isGroup(under) ? under : {}, value) : value;
  }
  return merged;
}

/** One table per language: those of the extensions in their order, and the app's own last. */
export function mergeTranslations(extensions: Registry, appTranslations: object) {
  const layers = Object.values(extensions).map((root) => root.trellik?.i18n?.translations);
  const tables: Record<string, Texts> = {};
  for (const layer of [...layers, appTranslations]) {
    for (const [locale, texts] of Object.entries(layer ?? {})) {
      tables[locale] = mergeTexts(tables[locale] ?? {}, texts);
    }
  }
  return tables;
}
