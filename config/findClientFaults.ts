import { existsSync, readFileSync } from 'node:fs';
import type { ClientSettings } from './clientSettings';
import type { ConfigurationDocument } from './document';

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
