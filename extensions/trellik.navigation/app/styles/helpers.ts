/*
 * Gives the style builders their common tools: the reader of theme variables, and functions that
 * turn fonts, sizes and colours into style records. Except for sized and isNotchedIphone, the
 * functions here rely on variable or on the kit's resolvers, and their results are meant to be
 * spread into larger records, where the order of spreading decides which value stays.
 */
import {
  calculateLineHeight,
  changeColorAlpha,
  createScopedResolver,
  Device,
  getRippleBackground,
  resolveFontFamily,
  resolveFontStyle,
  resolveFontWeight,
} from '~/platform/kit';
import { ext } from '../const';

export const variable = createScopedResolver(ext());

/**
 * Without a size both keys are still present with the value undefined, so spreading this over a
 * record that has a fontSize wipes it.
 */
export const sized = (fontSize?: number) => ({
  fontSize,
  lineHeight: fontSize === undefined ? undefined : calculateLineHeight(fontSize),
});

/**
 * A null weight does not get the default 'normal', which stands in for undefined only; it goes to
 * the resolvers as null.
 */
interface Font {
  fontFamily?: string;
  fontSize?: number;
  fontWeight?: string | null;
  fontStyle?: string;
}

/** The face that a font record of the theme names; without a family that of the body text. */
export const font = ({ fontFamily, fontWeight = 'normal', fontStyle = 'normal' }: Font = {}) => ({
  fontFamily: resolveFontFamily(fontFamily || variable('text.fontFamily'), fontWeight, fontStyle),
  fontWeight: resolveFontWeight(fontWeight),
  fontStyle: resolveFontStyle(fontStyle),
});

/** The font that a client may choose for the rows of menus alone. */
export function getListItemFont() {
  // Anything but exactly true gives an empty record, which changes nothing when spread.
  if (variable('enableNavigationListItemText') !== true) return {};
  const itemFont: Font = variable('navigationListItemText') ?? {};
  return { ...font(itemFont), ...sized(itemFont.fontSize) };
}

/**
 * The alpha affects the native ripple only; the opacity of the other touchable is fixed at 0.5.
 */
export const pressFeedback = (color: string, alpha: number) => ({
  touchableOpacity: { activeOpacity: 0.5 },
  touchableNativeFeedback: { background: getRippleBackground(changeColorAlpha(color, alpha)) },
});

export const isNotchedIphone = (): boolean =>
  Device.select({ iPhoneX: true, iPhoneXR: true, default: false });

/**
 * The fallback uses ||, so an empty string gives way to the shared item colour just as an unset
 * variable does.
 */
export const getColors = () => ({
  icon: variable('mainNavItemIconColor') || variable('mainNavItemColor'),
  text: variable('mainNavItemTextColor') || variable('mainNavItemColor'),
  selectedIcon: variable('mainNavSelectedItemIconColor') || variable('mainNavSelectedItemColor'),
  selectedText: variable('mainNavSelectedItemTextColor') || variable('mainNavSelectedItemColor'),
});
