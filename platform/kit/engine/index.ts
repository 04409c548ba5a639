import { notYet, passThrough } from '../passThrough';

export type { Style, StyleInput } from './types';

export const INCLUDE = '@include';
export const NAVIGATION_HEADER_HEIGHT = 56;
export const IPHONE_X_HOME_INDICATOR_PADDING = 34;
export const IPHONE_X_NOTCH_PADDING = 24;
export const IPHONE_XR_NOTCH_PADDING = 28;
export const DEFAULT_SMALL_GUTTER = 8;
export const defaultThemeVariables: Record<string, any> = {};
export const Device: any = {};
export const connectStyle =
  (_styleName: string, _options?: any) =>
  (component: any): any =>
    component;
export const useStyle = (_styleName: string, _props?: any): any => ({});
export const mergeStyles: (...args: any[]) => any = notYet;
export const setThemeVariables: (...args: any[]) => any = notYet;
export const resolveVariable: (...args: any[]) => any = notYet;
export const createScopedResolver: (...args: any[]) => any = notYet;
export const registerFontFaces: (...args: any[]) => any = notYet;
export const resolveFontFamily: (...args: any[]) => any = notYet;
export const resolveFontWeight: (...args: any[]) => any = notYet;
export const resolveFontStyle: (...args: any[]) => any = notYet;
export const calculateLineHeight: (...args: any[]) => any = notYet;
export const changeColorAlpha: (...args: any[]) => any = notYet;
export const dimensionRelativeToIphone: (...args: any[]) => any = notYet;
export const getRippleBackground: (...args: any[]) => any = notYet;
export const StyleProvider = passThrough();
