// @ts-nocheck
// How large texts are, roughly (about half their size per letter), and what phones do to some of them.

/** Points. iPhones draw each text as one picture: higher ones were seen to stay blank. */
const HIGHEST = 5400;
/** Pixels of a point. */
const SCALE = 3;
const { ceil, floor, fround, max, min, round } = Math;

const readRaw = (node) =>
  node.viewName === 'RCTRawText' ? (node.props.text ?? '') : node.children.map(readRaw).join('');
/** As people read it: the places where a word may break are no signs. */
export const readText = (node) => readRaw(node).replaceAll(/[\u00ad\u2060]/g, '');
const findFont = (node) => node.props.fontSize ?? node.children.map(findFont).find(Boolean);

export const isText = ({ viewName }) => /^(RCTText|Paragraph|RCTSelectableText)$/.test(viewName);

export function measureText(node, width) {
  const size = findFont(node) ?? 14;
  const lineHeight = node.props.lineHeight ?? size * 1.3;
  const lines = readRaw(node)
    .split('\n')
    .map((line) => line.length * size * 0.5);
  const count = lines.reduce((sum, length) => sum + max(1, ceil(length / max(width, size))), 0);
  const needed = min(count, node.props.numberOfLines || count) * lineHeight;
  return {
    width: min(width, max(...lines)),
    /** In whole pixels. */
    height: ceil(needed * SCALE - 1e-6) / SCALE,
    needed,
  };
}

const isSame = (one, other) => Math.abs(one - other) < 0.0001;

/** Yoga's `roundValueToPixelGrid` for texts: to a whole pixel, in single precision. */
function toGrid(place, isUp) {
  const pixels = place * SCALE;
  const isWhole = isSame(round(pixels), pixels);
  return fround((isWhole ? round(pixels) : floor(pixels) + (isUp ? 1 : 0)) / SCALE);
}

/** What becomes of a measured height: the difference of two rounded places. */
function getViewHeight(top, height) {
  const pixels = fround(height) * SCALE;
  const isBroken = !isSame(round(pixels), pixels);
  return fround(toGrid(top + fround(height), isBroken) - toGrid(top, false));
}

/** The language that the app has chosen, as it stores it. */
const getAppLanguage = ({ disk }) => disk.store.get('selected_locale')?.slice(0, 2);

/**
 * Android's `LineBreaker` heeds soft hyphens only where it may divide all words, and divides the
 * others by the rules of the phone's first language: React Native gives texts none of their own.
 */
function findWrongHyphens(phone, frequency, text) {
  const language = phone.device.language.slice(0, 2);
  if (language !== (getAppLanguage(phone) ?? language))
    return frequency === 'none'
      ? undefined
      : `Android may divide "${text}" as if it were "${language}"`;
  return frequency === 'none' && text.includes('\u00ad')
    ? `Android ignores the soft hyphens of "${text}"`
    : undefined;
}

/** What a member would miss of a text at this place, as `layout.ts` knows it. */
export function findTextFault(phone, node, { pageY, height }, { needed, padding }) {
  const text = readRaw(node);
  if (phone.os === 'android')
    return findWrongHyphens(phone, node.props.android_hyphenationFrequency ?? 'none', text);
  if (height > HIGHEST)
    return `iPhones may leave a text of ${round(height)} points blank: "${text}"`;
  // The text is laid out anew in the view's height, and a line that doesn't fit is left out, however
  // little is missing. More than a point comes from the rough layout.
  const missing = needed + padding - getViewHeight(pageY, height);
  return node.props.lineHeight && missing > 0 && missing < 1
    ? `iPhones leave out the last line of "${text}"`
    : undefined;
}
