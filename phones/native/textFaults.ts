// What phones do to some texts: they leave lines out, draw nothing at all, or divide words wrongly.
import type { Phone } from '../types';
import type { Box } from './flexbox';
import { readRaw, SCALE } from './texts';
import type { Frame, View } from './tree';

/** Points. iPhones draw each text as one picture: higher ones were seen to stay blank. */
const HIGHEST = 5400;
const { abs, floor, fround, round } = Math;

const isSame = (one: number, other: number) => abs(one - other) < 0.0001;

/** Yoga's `roundValueToPixelGrid` for texts: to a whole pixel, in single precision. */
function toGrid(place: number, isUp: boolean) {
  const pixels = place * SCALE;
  const isWhole = isSame(round(pixels), pixels);
  return fround((isWhole ? round(pixels) : floor(pixels) + (isUp ? 1 : 0)) / SCALE);
}

/** What becomes of a measured height: the difference of two rounded places. */
function getViewHeight(top: number, height: number) {
  const pixels = fround(height) * SCALE;
  const isBroken = !isSame(round(pixels), pixels);
  return fround(toGrid(top + fround(height), isBroken) - toGrid(top, false));
}

/** The language that the app has chosen, as it stores it. */
const getAppLanguage = ({ disk }: Phone) => disk.store.get('selected_locale')?.slice(0, 2);

/**
 * Android's `LineBreaker` heeds soft hyphens only where it may divide all words, and divides the
 * others by the rules of the phone's first language: React Native gives texts none of their own.
 */
function findWrongHyphens(phone: Phone, frequency: string, text: string) {
  const language = phone.device.language.slice(0, 2);
  if (language !== (getAppLanguage(phone) ?? language))
    return frequency === 'none'
      ? undefined
      : `Android may divide "${text}" as if it were "${language}"`;
  return frequency === 'none' && text.includes('\u00ad')
    ? `Android ignores the soft hyphens of "${text}"`
    : undefined;
}

/** What a member would miss of a text at this place. */
export function findTextFault(
  phone: Phone,
  node: View,
  { pageY, height }: Frame,
  { needed, padding }: NonNullable<Box['text']>,
) {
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
