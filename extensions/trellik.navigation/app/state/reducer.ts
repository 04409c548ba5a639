import { combineReducers, type UnknownAction } from 'redux';
import { preventStateRehydration } from '~/extensions/trellik.state/app/preventStateRehydration';
import { SET_NAVIGATION_INITIALIZED } from './actions';

const navigationInitialized = (state = false, action: UnknownAction) =>
  state || action.type === SET_NAVIGATION_INITIALIZED;

export const reducer = preventStateRehydration(combineReducers({ navigationInitialized }));
