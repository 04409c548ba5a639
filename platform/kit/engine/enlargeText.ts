import { getOwnTextScale, getTextSize } from '~/platform/device/text-size';
import { WINDOW_WIDTH } from './dimensions';
import { kitDefaults } from './kitDefaults';
import type { Style } from './types';

interface Limits {
  allowFontScaling?: boolean;
  maxFontSizeMultiplier?: number | null;
}

const LENGTHS = ['fontSize', 'lineHeight', 'letterSpacing'];

/** A text's style at the size that the system asks for, where it doesn't see to that itself. */
export function enlargeText(style: Style, { allowFontScaling, maxFontSizeMultiplier }: Limits) {
  const scale = Math.min(getOwnTextScale(), maxFontSizeMultiplier || Number.POSITIVE_INFINITY);
  if (scale === 1 || allowFontScaling === false) return style;
  const enlarged = LENGTHS.filter((key) => typeof style[key] === 'number').map((key) => [
    key,
    scale * style[key],
  ]);
  return { ...style, ...Object.fromEntries(enlarged) };
}

const LARGE = 1.5;
/** As many points of the usual letters a row needs for two things side by side. */
const ROOM_FOR_TWO = 280;

/** How large texts are that say nothing else: a client may keep them at their usual size. */
export const getUsualSize = () => (kitDefaults.allowFontScaling === false ? 1 : getTextSize());

/** Whether texts are so large that what stands beside them has to go below. */
export const hasLargeText = (): boolean =>
  getUsualSize() >= LARGE || (getUsualSize() > 1 && WINDOW_WIDTH / getUsualSize() < ROOM_FOR_TWO);

/** Whether a text outgrows its layout; what stands in a bar is held small. */
export const isEnlarged = ({ allowFontScaling, maxFontSizeMultiplier }: Limits): boolean =>
  getTextSize() > 1 && allowFontScaling !== false && (maxFontSizeMultiplier || LARGE) >= LARGE;

/** Themes give what holds texts a height for the usual size of letters; larger ones need more. */
export function growWithText(style: Style = {}): Style {
  const { height, ...rest } = style;
  if (typeof height !== 'number' || getUsualSize() <= 1) return style;
  return { ...rest, minHeight: height };
}
