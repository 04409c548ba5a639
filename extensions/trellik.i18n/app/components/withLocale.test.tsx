/*
 * Runs the real reducer, middleware and provider together to check that a wrapped screen follows a
 * change of the locale.
 */
import { act, render, screen } from '@testing-library/react-native';
import { memo } from 'react';
import { applyMiddleware, combineReducers, createStore } from 'redux';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import { Text } from '~/platform/kit';
import { ext } from '../const';
import { I18n } from '../I18n';
import { changeLocaleMiddleware } from '../middleware';
import { setLocale } from '../state/actions';
import { reducer } from '../state/reducer';
import { LocalizationProvider } from './LocalizationProvider';
import { withLocale } from './withLocale';

test('an open screen changes its language, although none of its properties changes', () => {
  I18n.translations = { de: { hello: 'Hallo' }, en: { hello: 'Hello' } };
  const store = createStore(
    combineReducers({ [ext()]: reducer }),
    applyMiddleware(changeLocaleMiddleware),
  );
  // The tables have no 'de-AT', so finding 'Hallo' also shows that the texts of 'de' stand in for
  // it.
  store.dispatch(setLocale('de-AT'));
  // memo holds back a new drawing while the props stay the same, so only the changed key from
  // withLocale can bring 'Hello'.
  const Greeting = withLocale(memo(() => <Text>{I18n.t('hello')}</Text>));
  render(
    <LocalizationProvider>
      <Greeting />
    </LocalizationProvider>,
    { wrapper: withStore(store) },
  );
  expect(screen.getByText('Hallo')).toBeTruthy();
  act(() => void store.dispatch(setLocale('en')));
  expect(screen.getByText('Hello')).toBeTruthy();
});
