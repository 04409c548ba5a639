import type { Registry } from '~/platform/app-builder';

export interface Texts {
  [key: string]: string | Texts;
}

const isGroup = (value: unknown): value is Texts => typeof value === 'object' && value !== null;

/** A new table; neither of the given ones changes. */
function merge(texts: Texts, over: Texts): Texts {
  const merged = { ...texts };
  for (const [key, value] of Object.entries(over)) {
    const under = merged[key];
    merged[key] = isGroup(value) ? merge(isGroup(under) ? under : {}, value) : value;
  }
  return merged;
}

/** One table per language: those of the extensions in their order, and the app's own last. */
export function mergeTranslations(extensions: Registry, appTranslations: object) {
  const layers = Object.values(extensions).map((root) => root.trellik?.i18n?.translations);
  const tables: Record<string, Texts> = {};
  for (const layer of [...layers, appTranslations]) {
    for (const [locale, texts] of Object.entries(layer ?? {})) {
      tables[locale] = merge(tables[locale] ?? {}, texts);
    }
  }
  return tables;
}
