/** What the kit's own components take from the engine beyond the public functions. */
export { WINDOW_WIDTH } from './dimensions';
export { enlargeText, getUsualSize, growWithText, isEnlarged } from './enlargeText';
export { flattenStyle } from './flattenStyle';
export { fitFontFace } from './fonts';
export { INCLUDE } from './includes';
export { kitDefaults } from './kitDefaults';
export { inColumn, inRow } from './layoutNames';
export { toNativeStyle } from './nativeStyle';
export { drawInside, useResolvedStyle } from './StyleContext';
export type { ResolvedStyle, StyleConnection } from './StyleScope';
export type { KitProps, Style, StyleInput, Themed } from './types';
export { useDrawnRoot } from './useDrawnRoot';
export { useSameElement } from './useSameElement';
