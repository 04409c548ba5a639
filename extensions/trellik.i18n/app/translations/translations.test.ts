/*
 * Checks that the tables are complete for the client's languages and hold every German text that
 * the code asks for. For the latter it mostly reads the sources as plain text: patterns find the
 * look-ups, and readNamers tells which extension completes each key. A key that is put together at
 * run time is not seen.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join, resolve, sep } from 'node:path';
import { client } from '~/config/client';
import { extensions } from '~/extensions';
import { mergeTranslations, type Texts } from '../services/mergeTranslations';
import { findMarkedTexts, findMissingTexts } from '../testing/findMissingTexts';
import appTranslations from './appTranslations';

jest.unmock('~/config/client');

const { de } = mergeTranslations(extensions, appTranslations);

/**
 * Goes down one level per dot and gives undefined where a step is missing. The dot in an
 * extension's name is a level too: 'trellik.news.upNext' passes through trellik and news.
 */
const getText = (key: string) =>
  key.split('.').reduce<any>((texts, name) => texts?.[name], de) as string | Texts | undefined;

// The Set keeps a client's own 'de' or 'en' from being tested twice.
test.each([...new Set<string>(['de', 'en', ...client.languages])])(
  '%s has every text ("npm run texts" writes the missing ones into its table)',
  (language) => expect(findMissingTexts(language)).toEqual({}),
);

test.each(Object.entries(appTranslations))(
  '%s has nothing marked "TRANSLATE:" any more, which "npm run texts" has written',
  (_, texts) => expect(findMarkedTexts(texts)).toEqual([]),
);

test.each(client.languages)('%s has its name in the list of languages', (language) =>
  expect(getText(`marivo.auth.selectLanguageScreen.${language}`)).toBeTruthy(),
);

/** The extension whose names each `ext` of a file forms, by the name that it has there. */
function readNamers(code: string, file: string): Map<string, string> {
  // In 'extensions/trellik.i18n/app/I18n.ts' the second part is the extension.
  const own = file.split(sep)[1];
  const imports = code.matchAll(/import \{([^}]*)\} from '([^']*\/const)'/g);
  return new Map(
    [...imports].flatMap(([, names, path]) =>
      names.split(',').flatMap((name) => {
        const [, local] = name.match(/^\s*ext(?: as (\w+))?\s*$/) ?? [];
        // A relative path such as '../const' names no extension, so the file's own one counts.
        const extension = path.match(/^~\/extensions\/([^/]+)/)?.[1] ?? own;
        return /^\s*ext\b/.test(name) ? [[local ?? 'ext', extension] as const] : [];
      }),
    ),
  );
}

/** What is read with the functions that `textsOf` makes in a file. */
function listScopedLookUps(code: string, namers: Map<string, string>): string[] {
  // A call of textsOf(ext()) has no part, and its scope is then the extension alone.
  const readers = code.matchAll(/const (\w+) = textsOf\((\w+)\((?:'([^']+)')?\)\)/g);
  return [...readers].flatMap(([, reader, namer, part]) => {
    const scope = [namers.get(namer), part].filter(Boolean).join('.');
    const keys = code.matchAll(new RegExp(`\\b${reader}\\(\\s*'([^']+)'`, 'g'));
    return [...keys].map(([, key]) => `${scope}.${key}`);
  });
}

function listLookUps(file: string): string[] {
  const code = readFileSync(file, 'utf8');
  const namers = readNamers(code, file);
  // Finds I18n.t(applicationExt('emptyListTitle')), which becomes
  // 'trellik.application.emptyListTitle' below.
  const named = code.matchAll(/I18n\.t\(\s*(\w+)\(\s*'([^']+)'\s*\)/g);
  const written = code.matchAll(/I18n\.t\(\s*'([^']+)'/g);
  return [
    ...[...named].flatMap(([, namer, key]) => {
      const extension = namers.get(namer);
      return extension ? [`${extension}.${key}`] : [];
    }),
    ...[...written].map(([, key]) => key),
    ...listScopedLookUps(code, namers),
  ];
}

/** What the member reads for the codes of refusals; some tables hold German words in place of a key. */
function listRefusals(file: string): string[] {
  if (file.endsWith(`${sep}errorTexts.ts`))
    return Object.values<Record<string, string>>(require(resolve(file)))
      .flatMap((texts) => Object.values(texts))
      .filter((text) => /^[\w.-]+$/.test(text) && text.includes('.'));
  // In a file of trellik.rss, NOT_FOUND: 'errors.missing' would give 'trellik.rss.errors.missing'.
  const own = readFileSync(file, 'utf8').matchAll(/\b[A-Z]+_[A-Z_]+: '(\w+\.\w+)'/g);
  return [...own].map(([, key]) => `${file.split(sep)[1]}.${key}`);
}

test('every text that the code looks up by name is there in German', () => {
  const files = (readdirSync('extensions', { recursive: true }) as string[])
    .filter((file) => /\.tsx?$/.test(file) && !file.includes('.test.'))
    .map((file) => join('extensions', file));
  const keys = files.flatMap((file) => [...listLookUps(file), ...listRefusals(file)]);
  // Without this, patterns that no longer match anything would let the next check pass on an empty
  // list.
  expect(keys.length).toBeGreaterThan(0);
  // Compared with undefined because '' is a valid text, as for some plural forms.
  expect(keys.filter((key) => getText(key) === undefined)).toEqual([]);
});
