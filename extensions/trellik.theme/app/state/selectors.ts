/*
 * Reads themes from the configuration and the member's choice, style and resolvers from this
 * extension's slice. getActiveTheme brings both together.
 */
import {
  getConfiguration,
  isConfigurationLoaded,
} from '~/extensions/trellik.application/app/state/selectors';
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import type { Style } from '~/platform/kit';
import { ext } from '../const';
import type { reducer } from './reducer';
import type { Theme, ThemeResolvers } from './types';

/**
 * One shared array, so that repeated calls without a configuration return the same reference.
 */
const NO_THEMES: Theme[] = [];

/**
 * The reducer is imported as a type only, which keeps a runtime import circle away: reducer
 * imports actions, and actions import this module.
 */
const getSlice = sliceReader<typeof reducer>(ext());

export const getAppStyle = (state: unknown): Style => getSlice(state).appStyle;

export const getThemeResolvers = (state: unknown): ThemeResolvers => getSlice(state).themeResolvers;

export const getAllThemes = (state: unknown): Theme[] =>
  getConfiguration(state)?.themes ?? NO_THEMES;

export const getTheme = (state: unknown, id: unknown) =>
  getAllThemes(state).find((theme) => theme.id === id);

/**
 * True for any stored id, even one that getSelectedTheme no longer finds in the configuration.
 */
export const hasSelectedTheme = (state: unknown) => Boolean(getSlice(state).selectedTheme);

export const getSelectedTheme = (state: unknown) => getTheme(state, getSlice(state).selectedTheme);

export function getActiveTheme(state: unknown): Theme | undefined {
  const configuration = getConfiguration(state);
  const theme = (getSelectedTheme(state) ??
    configuration?.activeTheme ??
    configuration?.defaultTheme) as Theme | undefined;
  // Until the configuration has loaded, undefined is a valid answer.
  if (!theme && isConfigurationLoaded(state)) {
    throw new Error('Neither active or default theme provided in configuration.');
  }
  return theme;
}
