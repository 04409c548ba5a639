const { readFileSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { CodeGenerator } = require('expo/config-plugins');

/**
 * Writes lines into a generated file, before the line that the anchor fits, or `offset` lines
 * further down. Fails when no line fits any more.
 */
function insertLines(file, { tag, anchor, offset = 0, lines }) {
  file.contents = CodeGenerator.mergeContents({
    src: file.contents,
    newSrc: lines.join('\n'),
    tag,
    anchor,
    offset,
    comment: '//',
  }).contents;
}

/** Puts a source of the folder `kotlin` beside a generated file, into the same package. */
function addSource(file, name) {
  const [packageLine] = /^package .+$/m.exec(file.contents);
  const source = readFileSync(join(__dirname, 'kotlin', name), 'utf8');
  writeFileSync(join(dirname(file.path), name), `${packageLine}\n\n${source}`);
}

module.exports = { addSource, insertLines };
