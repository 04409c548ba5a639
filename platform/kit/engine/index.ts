export { changeColorAlpha, isLight } from './colours';
export { type Connected, type ConnectOptions, connectStyle } from './connectStyle';
export { defaultThemeVariables } from './defaultThemeVariables';
export {
  calculateLineHeight,
  Device,
  dimensionRelativeToIphone,
  IPHONE_X_HOME_INDICATOR_PADDING,
  IPHONE_X_NOTCH_PADDING,
  IPHONE_XR_NOTCH_PADDING,
  NAVIGATION_HEADER_HEIGHT,
} from './dimensions';
export { growWithText, hasLargeText } from './enlargeText';
export {
  type FontFaces,
  registerFontFaces,
  resolveFontFamily,
  resolveFontStyle,
  resolveFontWeight,
} from './fonts';
export { getRippleBackground } from './getRippleBackground';
export { INCLUDE } from './includes';
export { describeIcon, type KitDefaults, setKitDefaults } from './kitDefaults';
export { mergeStyles } from './mergeStyles';
export { StyleProvider, type StyleProviderProps } from './StyleProvider';
export { DEFAULT_SMALL_GUTTER } from './theme';
export type { KitProps, Style, StyleInput, Themed } from './types';
export { useSameElement } from './useSameElement';
export { useStyle } from './useStyle';
export { createScopedResolver, resolveVariable, setThemeVariables } from './variables';
