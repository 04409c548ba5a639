import {
  getConfiguration,
  isConfigurationLoaded,
} from '~/extensions/trellik.application/app/state/selectors';
import type { Style } from '~/platform/kit';
import { ext } from '../const';
import type { Theme, ThemeResolvers } from './types';

const NO_THEMES: Theme[] = [];

const getSlice = (state: any) => state[ext()];

export const getAppStyle = (state: any): Style => getSlice(state).appStyle;

export const getThemeResolvers = (state: any): ThemeResolvers => getSlice(state).themeResolvers;

export const getAllThemes = (state: any): Theme[] => getConfiguration(state)?.themes ?? NO_THEMES;

export const getTheme = (state: any, id: unknown) =>
  getAllThemes(state).find((theme) => theme.id === id);

export const hasSelectedTheme = (state: any) => Boolean(getSlice(state).selectedTheme);

export const getSelectedTheme = (state: any) => getTheme(state, getSlice(state).selectedTheme);

export function getActiveTheme(state: any): Theme | undefined {
  const configuration = getConfiguration(state);
  const theme = (getSelectedTheme(state) ??
    configuration?.activeTheme ??
    configuration?.defaultTheme) as Theme | undefined;
  if (!theme && isConfigurationLoaded(state)) {
    throw new Error('Neither active or default theme provided in configuration.');
  }
  return theme;
}
