/*
 * Keeps a flag that starts as false and turns true with the first matching action.
 */
import { combineReducers, type UnknownAction } from 'redux';
import { SET_NAVIGATION_INITIALIZED } from '~/extensions/trellik.application/app/state/actions';
import { preventStateRehydration } from '~/extensions/trellik.state/app/preventStateRehydration';

/**
 * The old state comes first, so once true it stays true whatever action follows.
 */
const navigationInitialized = (state = false, action: UnknownAction) =>
  state || action.type === SET_NAVIGATION_INITIALIZED;

export const reducer = preventStateRehydration(combineReducers({ navigationInitialized }));
