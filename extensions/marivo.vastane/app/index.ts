import { getTheme } from './getTheme';

export { getFontStyles } from './styles/getFontStyles';
export { getTheme };
export const themes = { vastane: getTheme };
export const screens = {};
export const reducer = {};
