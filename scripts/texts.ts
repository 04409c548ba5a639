// Writes what the languages of config/client.js lack into their tables, in the words of the first
// one, to be translated: `npm run texts`.
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { client } from '~/config/client';
import { mergeTexts, type Texts } from '~/extensions/trellik.i18n/app/services/mergeTranslations';
import { findMissingTexts } from '~/extensions/trellik.i18n/app/testing/findMissingTexts';
import appTranslations from '~/extensions/trellik.i18n/app/translations/appTranslations';

const FOLDER = 'extensions/trellik.i18n/app/translations';
const LIST = `${FOLDER}/appTranslations.ts`;
const START = 'export default {';

const count = (texts: Texts): number =>
  Object.values(texts).reduce((sum, text) => sum + (typeof text === 'string' ? 1 : count(text)), 0);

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
  if (count(missing) > 0) {
    const own = (appTranslations as Record<string, Texts>)[language] ?? {};
    const texts = JSON.stringify(mergeTexts(own, missing), null, 2);
    writeFileSync(file, `${readHead(file, language)}${START}${texts.slice(1)};\n`);
    register(language);
    const format = ['node_modules/@biomejs/biome/bin/biome', 'check', '--write', file, LIST];
    execFileSync(process.execPath, format, { stdio: 'ignore' });
  }
  console.log(
    `${language}: ${count(missing)} texts to translate${count(missing) ? ` in ${file}` : ''}`,
  );
}
