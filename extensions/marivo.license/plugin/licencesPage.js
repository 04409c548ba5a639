const { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, statSync, writeFileSync } =
  require('node:fs');
const { dirname, join } = require('node:path');

const FILE = 'licensesHtml.html';

const escapeHtml = (text) =>
  text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);

/** Every package that a production install contains, as the lock file lists them. */
function readPackages(root) {
  const lock = JSON.parse(readFileSync(join(root, 'package-lock.json'), 'utf8'));
  return Object.entries(lock.packages)
    .filter(([path, entry]) => path && !entry.dev && !entry.devOptional && !entry.link)
    .map(([path, entry]) => ({
      name: `${path.split('node_modules/').pop()} ${entry.version}`,
      licence: entry.license ?? '',
      text: readLicence(join(root, path)),
    }));
}

function readLicence(folder) {
  if (!existsSync(folder)) return '';
  const file = readdirSync(folder).find((name) => /^(licen[cs]e|copying)/i.test(name));
  const path = file && join(folder, file);
  return path && statSync(path).isFile() ? readFileSync(path, 'utf8').trim() : '';
}

/** Packages under the very same text share one entry: many come from the same makers. */
function groupByText(packages) {
  const groups = new Map();
  for (const { name, licence, text } of packages) {
    const key = text || licence;
    const group = groups.get(key) ?? { names: new Set(), licence, text };
    group.names.add(name);
    groups.set(key, group);
  }
  return [...groups.values()];
}

const toEntry = ({ names, licence, text }) => `<section>
<h2 class="name">${escapeHtml([...names].join(', '))}</h2>
<details><summary class="license-content-overflow-button">${escapeHtml(licence || 'Lizenz')}</summary>
<pre class="license-box">${escapeHtml(text || licence)}</pre></details>
</section>`;

const createPage = (packages) => `<!doctype html>
<html lang="de">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Lizenzen</title>
<style>
body { font: 15px/1.5 system-ui, sans-serif; margin: 0; }
.wrapper { padding: 16px; }
h1 { font-size: 22px; }
.name { font-size: 15px; margin: 16px 0 4px; overflow-wrap: anywhere; }
.license-content-overflow-button { cursor: pointer; }
pre { font: 12px/1.5 ui-monospace, monospace; white-space: pre-wrap; overflow-wrap: anywhere; }
.license-box { border-radius: 8px; padding: 12px; }
</style>
<div class="wrapper">
<h1 id="title">Open-Source-Lizenzen</h1>
${groupByText(packages).map(toEntry).join('\n')}
</div>
</html>
`;

/**
 * Writes the page of all licences among the files that the browser build serves,
 * unless it is newer than the installed packages. Gives its path.
 */
function writeLicencesPage(root) {
  const path = join(root, 'public', FILE);
  const lock = statSync(join(root, 'package-lock.json'));
  if (existsSync(path) && statSync(path).mtimeMs >= lock.mtimeMs) return path;
  mkdirSync(dirname(path), { recursive: true });
  // Several builds may write at once; none may read half a page.
  const draft = `${path}.${process.pid}`;
  writeFileSync(draft, createPage(readPackages(root)));
  renameSync(draft, path);
  return path;
}

module.exports = { createPage, writeLicencesPage };
