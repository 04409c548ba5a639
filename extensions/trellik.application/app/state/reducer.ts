import { combineReducers, type Reducer } from 'redux';
import { preventStateRehydration } from '~/extensions/trellik.state/app/preventStateRehydration';
import { reference, storage } from '~/platform/resource-store';
import {
  APPLICATION_SCHEMA,
  CONFIGURATION_SCHEMA,
  CONFIGURATION_TAG,
  EXTENSIONS_SCHEMA,
  SCREENS_SCHEMA,
  SHORTCUTS_SCHEMA,
} from '../const';
import { AppInitQueue } from '../services/AppInitQueue';
import {
  HIDE_SHORTCUTS,
  QUEUE_TARGET_COMPLETED,
  SHOW_ALL_SHORTCUTS,
  SHOW_SHORTCUT,
} from './actions';

const hiddenShortcuts: Reducer<string[], any> = (state = [], action) => {
  switch (action.type) {
    case HIDE_SHORTCUTS:
      return [...new Set([...state, ...action.shortcutIds])];
    case SHOW_SHORTCUT:
      return state.filter((id) => id !== action.shortcutId);
    case SHOW_ALL_SHORTCUTS:
      return [];
    default:
      return state;
  }
};

/** The queue is complete only after every extension has loaded, so it is read with the first action. */
const appInitQueue: Reducer<Record<string, boolean>, any> = (
  state = AppInitQueue.formatInitialReducerState(),
  action,
) => (action.type === QUEUE_TARGET_COMPLETED ? { ...state, [action.payload]: true } : state);

export const reducer = preventStateRehydration(
  combineReducers({
    configuration: reference(CONFIGURATION_SCHEMA, CONFIGURATION_TAG),
    configurations: storage(CONFIGURATION_SCHEMA),
    applications: storage(APPLICATION_SCHEMA),
    screens: storage(SCREENS_SCHEMA),
    extensions: storage(EXTENSIONS_SCHEMA),
    shortcuts: storage(SHORTCUTS_SCHEMA),
    hiddenShortcuts,
    appInitQueue,
  }),
);
