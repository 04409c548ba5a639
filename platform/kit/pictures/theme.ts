/*
 * Builds the theme rules for pictures. The size variants stand once under a name of their own, and
 * the rules for plain pictures and for backgrounds include them; a background also styles the
 * tiles and overlays laid on it. Variables are looked up when the function is called, not at
 * import.
 */
import { dimensionRelativeToIphone as scale, WINDOW_WIDTH } from '../engine/dimensions';
import { INCLUDE } from '../engine/includes';
import type { Style } from '../engine/types';
import { resolveVariable } from '../engine/variables';
import { coveringOverlay, coveringTile } from './overPictures';

/**
 * A numeric height can follow the window: where that was 400 wide at the start, useWindowFit turns
 * 400 by 200 into 800 by 400 once it is 800 wide. A width of '100%' is left alone.
 */
const size = (width: number | string, height: number): Style => ({ width, height });

export const picturesTheme = (): Style => ({
  imageVariants: {
    '.small': size(65, 65),
    '.medium': size(scale(110), scale(110)),
    '.medium-square': size(scale(145), scale(145)),
    '.medium-portrait': size(scale(90), scale(120)),
    '.medium-wide': size('100%', scale(110)),
    '.large': size(WINDOW_WIDTH, scale(238)),
    '.large-banner': size(WINDOW_WIDTH, scale(200)),
    '.large-wide': size(WINDOW_WIDTH, scale(238)),
    '.large-portrait': size(WINDOW_WIDTH, scale(280)),
    '.large-square': size(WINDOW_WIDTH, WINDOW_WIDTH),
    '.featured': size(WINDOW_WIDTH, scale(345)),
    '.fill-parent': { [INCLUDE]: ['fillParent'] },
    '.rounded-corners': { borderRadius: 2 },
    '.placeholder': { placeholderColor: resolveVariable('lineColor') },
  },
  'trellik.ui.Image': { [INCLUDE]: ['imageVariants', 'guttersMargin'] },
  'trellik.ui.ImageBackground': {
    [INCLUDE]: ['imageVariants', 'commonVariants', 'guttersPadding'],
    'trellik.ui.Tile': coveringTile(resolveVariable('mediumGutter')),
    'trellik.ui.Overlay': coveringOverlay,
  },
  'trellik.ui.LinearGradient': { [INCLUDE]: ['commonVariants', 'guttersMargin'] },
});
