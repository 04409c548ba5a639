import { combineReducers, type UnknownAction } from 'redux';
import { save } from '~/platform/persistence';
import { ext } from '../const';
import { SET_LOCALE } from './actions';

export const reducer = combineReducers({
  selectedLocale: (locale: string = '', action: UnknownAction) =>
    action.type === SET_LOCALE ? (action.payload as string) : locale,
});

// The next start compares it with its own language, to tell which content is in another one.
save(ext(), 'selectedLocale');
