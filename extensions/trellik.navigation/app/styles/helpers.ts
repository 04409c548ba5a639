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

export const sized = (fontSize?: number) => ({
  fontSize,
  lineHeight: fontSize === undefined ? undefined : calculateLineHeight(fontSize),
});

/** The face that a font record of the theme names. */
export const font = (record: Record<string, any> = {}) => ({
  fontFamily: resolveFontFamily(record.fontFamily, record.fontWeight, record.fontStyle),
  fontWeight: resolveFontWeight(record.fontWeight),
  fontStyle: resolveFontStyle(record.fontStyle),
});

export const pressFeedback = (color: string, alpha: number) => ({
  touchableOpacity: { activeOpacity: 0.5 },
  touchableNativeFeedback: { background: getRippleBackground(changeColorAlpha(color, alpha)) },
});

export const isNotchedIphone = (): boolean =>
  Device.select({ iPhoneX: true, iPhoneXR: true, default: false });

export const getColors = () => ({
  icon: variable('mainNavItemIconColor') || variable('mainNavItemColor'),
  text: variable('mainNavItemTextColor') || variable('mainNavItemColor'),
  selectedIcon: variable('mainNavSelectedItemIconColor') || variable('mainNavSelectedItemColor'),
  selectedText: variable('mainNavSelectedItemTextColor') || variable('mainNavSelectedItemColor'),
});
