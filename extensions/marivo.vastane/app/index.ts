/*
 * Offers getTheme under the theme's name, with no screens or reducers.
 */
import { getTheme } from './getTheme';

export { getFontStyles } from '~/extensions/marivo.core-ui/app/styles/getFontStyles';
export { getTheme };
export const themes = { vastane: getTheme };
export const screens = {};
export const reducer = {};
