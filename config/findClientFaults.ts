import { existsSync, readFileSync } from 'node:fs';
import type { ClientSettings } from './clientSettings';
import type { ConfigurationDocument } from './document';

/** Android's builds make a package of the `applicationId`, in Java and in Kotlin. */
const RESERVED =
  'abstract assert boolean break byte case catch char class const continue default do double else ' +
  'enum extends false final finally float for goto if implements import instanceof int interface ' +
  'long native new null object package private protected public return short static strictfp super ' +
  'switch synchronized this throw throws transient true try typealias typeof val var void volatile ' +
  'when while';

/** What the builds of phones refuse, or take for something else. */
const FORMS: [keyof ClientSettings, RegExp, string][] = [
  ['applicationId', /^[a-z][a-z\d]*(\.[a-z][a-z\d]*)+$/i, 'letters, digits and dots, at.club.app'],
  [
    'applicationId',
    new RegExp(`^(?!(.*\\.)?(${RESERVED.replaceAll(' ', '|')})(\\.|$))`),
    'words that neither Java nor Kotlin reserves, at.club.app',
  ],
  ['scheme', /^[a-z]([a-z\d+.-]*[a-z\d])?$/, 'small letters and digits, club'],
  ['version', /^\d+(\.\d+){0,2}$/, 'numbers and dots, 1.0.0'],
];

/** Names and colours of client.js that a build for phones can't take, and the cure. */
export const findWrongForms = (client: ClientSettings): string[] => [
  ...FORMS.filter(([name, form]) => !form.test(String(client[name]))).map(
    ([name, , cure]) => `config/client.js: "${name}" can't be "${client[name]}", write ${cure}`,
  ),
  ...Object.entries(client.colors)
    .filter(([, color]) => !/^#[\da-f]{6}$/i.test(color))
    .map(
      ([name, color]) => `config/client.js: "colors.${name}" can't be "${color}", write #RRGGBB`,
    ),
];

/** What client.js lacks for its languages, and the cure. */
export function findClientFaults({ languages, reasons }: ClientSettings): string[] {
  if (!Array.isArray(languages))
    return [`config/client.js: "languages" is no list, write ['${languages}']`];
  const [own, ...others] = languages;
  if (!reasons[own]) return [`config/client.js: "reasons" have no texts for "${own}"`];
  return others.flatMap((language) => {
    const missing = Object.keys(reasons[own]).filter(
      (name) => !(name in (reasons[language] ?? {})),
    );
    return missing.length > 0
      ? [`config/client.js: "reasons" lack for "${language}": ${missing.join(', ')}`]
      : [];
  });
}

const listFiles = (text: string, pattern: RegExp) =>
  [...text.matchAll(pattern)].map(([, file]) => file);

/** The pictures that the build or, while somebody tries, the menu names, but nobody has put there. */
export const findMissingFiles = (document: ConfigurationDocument): string[] =>
  [
    ...listFiles(readFileSync('app.config.ts', 'utf8'), /'\.\/([^']+\.(?:png|plist|json|pem))'/g),
    ...listFiles(JSON.stringify(document), /"http:\/\/localhost:\d+\/([^"/]+)"/g).map(
      (name) => `public/${name}`,
    ),
  ]
    .filter((file) => !existsSync(file))
    .map((file) => `${file} isn't there: config/README.md names all pictures and their sizes`);
