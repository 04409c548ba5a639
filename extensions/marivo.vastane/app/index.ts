import { getTheme } from './getTheme';

export { getFontStyles } from './getFontStyles';
export { getTheme };
export const themes = { vastane: getTheme };
export const screens = {};
export const reducer = {};
