/*
 * Runs the end of the app start for a guest whose country speaks another language than the app,
 * and records the action types that pass through a middleware. Two outcomes exclude each other
 * here: a restart is asked for, or the start is reported as complete. The second row lets storage
 * fail, to show that the app opens nevertheless.
 */
import type { Middleware } from 'redux';
import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import {
  QUEUE_TARGET_COMPLETED,
  RESTART_APP,
} from '~/extensions/trellik.application/app/state/actions';
import { languageConfig } from '~/extensions/trellik.i18n/app/appLocale';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import AsyncStorage from '~/platform/device/storage';
import { getCurrentCountry } from '../country/getCurrentCountry';
import { finishAppStart } from './finishAppStart';

jest.mock('../country/getCurrentCountry', () => ({ getCurrentCountry: jest.fn() }));

test.each([
  ['restarts in the language of the country', false],
  ['opens in the present language when the phone can store no other', true],
])("a guest's app %s", async (_case, isFull) => {
  jest.mocked(getCurrentCountry).mockReturnValue('SI');
  jest.replaceProperty(languageConfig, 'supported_languages', ['de', 'sl']);
  jest.spyOn(console, 'warn').mockReturnValue(undefined);
  // A spy without an implementation passes calls through, so writing fails just in the row that
  // sets isFull.
  const store = jest.spyOn(AsyncStorage, 'multiSet');
  if (isFull) store.mockRejectedValue(new Error('full'));
  const types: string[] = [];
  const listen: Middleware = () => (next) => (action) => {
    types.push((action as { type: string }).type);
    return next(action);
  };
  // The setup screen has to be enabled, and no token given, or the country would not be considered
  // at all.
  const setup = { enabled: true, countries_config: { SI: { locales: ['sl'] } } };
  const { dispatch, getState } = createAppStore({
    settings: { auth: { setup_screen: setup } },
    middleware: [listen],
  });

  await finishAppStart(dispatch as AppDispatch, getState);
  expect(types.includes(RESTART_APP)).toBe(!isFull);
  expect(types.some((type) => type === QUEUE_TARGET_COMPLETED)).toBe(isFull);
});
