/*
 * Builds the theme actions. selectTheme looks a theme up by id and passes it to applyTheme, which
 * resolves the style with the resolvers in the store, dispatches it and then updates the icon map.
 */
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import type { Style } from '~/platform/kit';
import { ext } from '../const';
import { appThemeAssets } from '../services/AppThemeAssets';
import { resolveThemeStyle } from '../services/resolveThemeStyle';
import { getTheme, getThemeResolvers } from './selectors';
import type { Theme, ThemeResolvers } from './types';

export const SELECT_THEME = ext('SELECT_THEME');
export const SET_APP_STYLE = ext('SET_APP_STYLE');
export const SET_THEME_RESOLVERS = ext('SET_THEME_RESOLVERS');

/**
 * Has to be dispatched before a theme is applied: the resolvers start as an empty object, with
 * which resolveThemeStyle throws.
 */
export const setThemeResolvers = (payload: ThemeResolvers) => ({
  type: SET_THEME_RESOLVERS,
  payload,
});

export const setAppStyle = (payload: Style) => ({ type: SET_APP_STYLE, payload });

/** Dresses the app in the theme without making it the member's choice. */
export const applyTheme = (theme: Theme) => (dispatch: AppDispatch, getState: () => unknown) => {
  // The style is resolved before the dispatch, so a theme without a resolver throws and the store
  // keeps its earlier style.
  dispatch(setAppStyle(resolveThemeStyle(theme, getThemeResolvers(getState()))));
  appThemeAssets.updateActiveIconsMap(theme);
};

/** Applies a theme and records it as selected, which later starts go by. */
export const selectTheme = (id: string) => (dispatch: AppDispatch, getState: () => unknown) => {
  const theme = getTheme(getState(), id);
  if (!theme) throw new Error(`The configuration has no theme "${id}".`);
  // Applying comes first: if it throws, the id isn't recorded as the member's choice.
  dispatch(applyTheme(theme));
  dispatch({ type: SELECT_THEME, payload: id });
};
