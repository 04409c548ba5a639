/*
 * Builds the application's slice of the store: the configuration and its records by schema, the
 * ids of hidden shortcuts, and the start-up queue. The resource store's reducers keep the records,
 * while the two written here answer the actions of `actions.ts`. The selectors read the slice, and
 * start-up counts as complete once no queue entry is false.
 */
import { combineReducers, type UnknownAction } from 'redux';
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

/** Of these members an action has those that belong to it. */
type Action = UnknownAction & { shortcutIds?: string[]; shortcutId?: string; payload?: string };

const hiddenShortcuts = (state: string[] = [], action: Action): string[] => {
  switch (action.type) {
    case HIDE_SHORTCUTS:
      // The set drops repeated ids: hiding b and c when a and b are hidden gives a, b, c. One
      // `SHOW_SHORTCUT` is then enough to undo several hides.
      return [...new Set([...state, ...(action.shortcutIds ?? [])])];
    case SHOW_SHORTCUT:
      return state.filter((id) => id !== action.shortcutId);
    case SHOW_ALL_SHORTCUTS:
      return [];
    default:
      // The same array goes back, so other actions don't look like a change.
      return state;
  }
};

/** The queue is complete only after every extension has loaded, so it is read with the first action. */
const appInitQueue = (
  state: Record<string, boolean> = AppInitQueue.formatInitialReducerState(),
  { type, payload }: Action,
) => (type === QUEUE_TARGET_COMPLETED && payload ? { ...state, [payload]: true } : state);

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
