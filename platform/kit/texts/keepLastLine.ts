import { os } from '~/platform/device/system';
import type { Style } from '../engine/types';

const RESERVE = 0.1;

/**
 * iPhones round a text's view to pixels, often a hair below the height of its lines, and then leave
 * out the last one. With this space below, which is no whole pixel, they always round up.
 */
export function keepLastLine(style: Style): Style {
  const space = style.paddingBottom ?? style.paddingVertical ?? style.padding ?? 0;
  // A given height has no room for it.
  if (os() !== 'ios' || typeof space !== 'number' || typeof style.height === 'number') return style;
  return { ...style, paddingBottom: space + RESERVE };
}
