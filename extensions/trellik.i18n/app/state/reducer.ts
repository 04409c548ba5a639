import { combineReducers, type UnknownAction } from 'redux';
import { SET_LOCALE } from './actions';

export const reducer = combineReducers({
  selectedLocale: (locale: string = '', action: UnknownAction) =>
    action.type === SET_LOCALE ? (action.payload as string) : locale,
});
