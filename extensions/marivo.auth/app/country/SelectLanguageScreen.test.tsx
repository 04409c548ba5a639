/*
 * Follows the language screen from the press on a language to the restart, with the network and
 * the alert faked. The test plays the member's part by calling the alert's first button itself,
 * then checks the request, the device storage and the restart.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { Middleware } from 'redux';
import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import { RESTART_APP } from '~/extensions/trellik.application/app/state/actions';
import { languageConfig } from '~/extensions/trellik.i18n/app/appLocale';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import AsyncStorage from '~/platform/device/storage';
import { Alert } from '~/platform/kit';
import { SelectLanguageScreen } from './SelectLanguageScreen';

test('a confirmed language is that of the next start and of the account', async () => {
  jest.replaceProperty(languageConfig, 'supported_languages', ['de', 'en']);
  // The alert opens nothing and only records its arguments, from which the confirm button is taken
  // below.
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue(undefined);
  const send = jest.fn(async () => Response.json({}));
  globalThis.fetch = send as never;
  const restart = jest.fn();
  // Notes restart actions and passes each action on, so that the store still handles it.
  const listen: Middleware = () => (next) => (action) => {
    if ((action as { type: string }).type === RESTART_APP) restart();
    return next(action);
  };
  const store = createAppStore({
    appSettings: { client: '7' },
    token: 'a',
    user: { id: 'anna', locale: 'de' },
    middleware: [listen],
  });
  const navigation = { setOptions: () => undefined };
  render(<SelectLanguageScreen navigation={navigation} route={{ key: 'l', name: 'l' }} />, {
    wrapper: withStore(store),
  });

  fireEvent.press(screen.getByText('Englisch'));
  // Choosing only opens the question; nothing may reach the account before it is confirmed.
  expect(send).not.toHaveBeenCalled();
  const [confirm] = alert.mock.calls[0][2]!;
  await act(async () => confirm.onPress?.());
  // Leaves time for work that the button's own promise may not cover.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(send.mock.calls).toEqual([
    [
      expect.stringContaining('/users/profile/locale/'),
      expect.objectContaining({ method: 'PATCH', body: '{"locale":"en"}' }),
    ],
  ]);
  expect(await AsyncStorage.getItem('selected_locale')).toBe('en');
  expect(restart).toHaveBeenCalledTimes(1);
});
