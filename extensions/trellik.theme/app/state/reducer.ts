/*
 * Holds the themes, the selected id, the current style and the style functions. Apart from the
 * themes, each field is simply replaced by the payload of its own action type.
 */
import { combineReducers, type UnknownAction } from 'redux';
import type { Style } from '~/platform/kit';
import { save } from '~/platform/persistence';
import { storage } from '~/platform/resource-store';
import { ext, THEMES_SCHEMA } from '../const';
import { SELECT_THEME, SET_APP_STYLE, SET_THEME_RESOLVERS } from './actions';
import type { ThemeResolvers } from './types';

/**
 * The initial value stands in for undefined only, and other actions return the same state
 * reference.
 */
const replacedBy =
  <Value>(type: string, initial: Value) =>
  (state = initial, action: UnknownAction) =>
    action.type === type ? (action.payload as Value) : state;

export const reducer = combineReducers({
  themes: storage(THEMES_SCHEMA),
  selectedTheme: replacedBy<string | null>(SELECT_THEME, null),
  appStyle: replacedBy<Style>(SET_APP_STYLE, {}),
  themeResolvers: replacedBy<ThemeResolvers>(SET_THEME_RESOLVERS, {}),
});

// Names selectedTheme alone; themeResolvers holds functions, which JSON can't carry.
save(ext(), 'selectedTheme');
