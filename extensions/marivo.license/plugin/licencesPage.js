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
      licence: entry.license ?? 'Lizenz',
      text: readLicence(join(root, path)),
    }));
}

function readLicence(folder) {
  if (!existsSync(folder)) return '';
  const file = readdirSync(folder).find((name) => /^(licen[cs]e|copying)/i.test(name));
  const path = file && join(folder, file);
  return path && statSync(path).isFile() ? readFileSync(path, 'utf8').trim() : '';
}

const toEntry = ({ name, licence }, textIndex) => `<details data-text="${textIndex}">
<summary><span class="name">${escapeHtml(name)}</span>
<span class="license-content-overflow-button">${escapeHtml(licence)}</span></summary>
<pre class="license-box"></pre></details>`;

/** Many packages share one text, so each text is written once and shown when asked for. */
function createPage(packages) {
  const texts = [...new Set(packages.map(({ text, licence }) => text || licence))];
  const entries = packages.map((entry) =>
    toEntry(entry, texts.indexOf(entry.text || entry.licence)),
  );
  return `<!doctype html>
<html lang="de">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Lizenzen</title>
<style>
body { font: 15px/1.4 system-ui, sans-serif; margin: 0; }
.wrapper { padding: 16px; }
.wrapper > pre { font: inherit; margin: 0; }
.wrapper > pre h2, .wrapper > pre h3 { font-size: 15px; font-weight: normal; margin: 0; }
h1 { font-size: 22px; margin: 16px 0 8px; }
summary { cursor: pointer; display: flex; gap: 12px; justify-content: space-between; padding: 8px 0; }
.name { font-weight: bold; overflow-wrap: anywhere; }
.license-content-overflow-button { flex-shrink: 0; max-width: 45%; text-align: right; }
.license-box { border-radius: 8px; font: 12px/1.5 ui-monospace, monospace; margin: 0 0 12px;
  overflow-wrap: anywhere; padding: 12px; white-space: pre-wrap; }
</style>
<div class="wrapper">
<h1 id="title">Open-Source-Lizenzen</h1>
${entries.join('\n')}
</div>
<script>
var texts = ${JSON.stringify(texts).replaceAll('<', '\\u003c')};
document.addEventListener('toggle', function (event) {
  event.target.querySelector('pre').textContent = texts[event.target.dataset.text];
}, true);
</script>
</html>
`;
}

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
