// Writes what the languages of config/client.js lack into their tables, in the words of the first
// one and marked as still to be translated: `npm run texts`.
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { client } from '~/config/client';
import { mergeTexts, type Texts } from '~/extensions/trellik.i18n/app/services/mergeTranslations';
import {
  findMarkedTexts,
  findMissingTexts,
  markTexts,
} from '~/extensions/trellik.i18n/app/testing/findMissingTexts';
import appTranslations from '~/extensions/trellik.i18n/app/translations/appTranslations';

const FOLDER = 'extensions/trellik.i18n/app/translations';
const LIST = `${FOLDER}/appTranslations.ts`;
const START = 'export default {';

/** What stands before the texts; dates need the language's own file. */
function readHead(file: string, language: string) {
  if (existsSync(file)) return readFileSync(file, 'utf8').split(START)[0];
  const dates = `dayjs/locale/${language.split('-')[0]}`;
  return existsSync(`node_modules/${dates}.js`) ? `import '${dates}';\n\n` : '';
}

/** The table of the app's languages knows most of them, without texts. */
function register(language: string) {
  const list = readFileSync(LIST, 'utf8');
  if (list.includes(`'./${language}'`)) return;
  const name = language.replace('-', '');
  const entry = name === language ? name : `'${language}': ${name}`;
  const empty = new RegExp(`\\n  '?${language}'?: \\{\\},`);
  writeFileSync(
    LIST,
    list
      .replace(empty, '')
      .replace(
        "import de from './de';\n",
        (line) => `${line}import ${name} from './${language}';\n`,
      )
      .replace('\n  de,\n', (line) => `${line}  ${entry},\n`),
  );
}

for (const language of client.languages as readonly string[]) {
  const file = `${FOLDER}/${language}.ts`;
  const missing = findMissingTexts(language);
  const own = (appTranslations as Record<string, Texts>)[language] ?? {};
  const texts = mergeTexts(own, markTexts(missing));
  if (Object.keys(missing).length > 0) {
    writeFileSync(
      file,
      `${readHead(file, language)}${START}${JSON.stringify(texts, null, 2).slice(1)};\n`,
    );
    register(language);
    const format = ['node_modules/@biomejs/biome/bin/biome', 'check', '--write', file, LIST];
    execFileSync(process.execPath, format, { stdio: 'ignore' });
  }
  const left = findMarkedTexts(texts).length;
  console.log(`${language}: ${left} texts to translate${left ? ` in ${file}` : ''}`);
}
