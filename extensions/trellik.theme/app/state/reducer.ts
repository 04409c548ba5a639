import { combineReducers } from 'redux';
import { save } from '~/platform/persistence';
import { storage } from '~/platform/resource-store';
import { ext, THEMES_SCHEMA } from '../const';
import { SELECT_THEME, SET_APP_STYLE, SET_THEME_RESOLVERS } from './actions';

const replacedBy =
  (type: string, initial: any) =>
  (state = initial, action: any) =>
    action.type === type ? action.payload : state;

export const reducer = combineReducers({
  themes: storage(THEMES_SCHEMA),
  selectedTheme: replacedBy(SELECT_THEME, null),
  appStyle: replacedBy(SET_APP_STYLE, {}),
  themeResolvers: replacedBy(SET_THEME_RESOLVERS, {}),
});

save(ext(), 'selectedTheme');
