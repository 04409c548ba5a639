/*
 * Draws the button with various configurations, presses it and checks which screen the navigation
 * was asked to open. The settings come from a store whose state is fixed for each drawing, and the
 * installed extensions from a mock. Together the tests settle the order of precedence: a given
 * handler, then a usable link in the configuration, then the button's key.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { applyMiddleware, createStore } from 'redux';
import { thunk } from 'redux-thunk';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { hasExtension } from '~/extensions/trellik.state/app/getExtension';
import { de } from '../translations/de';
import { ButtonComponent } from './ButtonComponent';

jest.mock('~/extensions/trellik.state/app/getExtension');

/**
 * Records the calls without navigating; the third argument is the screen's name, which most checks
 * here read.
 */
const openStack = jest.spyOn(NavigationStacks, 'openStack').mockImplementation();

interface Settings {
  loyalty?: object;
  receipt?: object;
}

/**
 * The reducer returns the same settings for every action, so a press can't change them. The thunk
 * middleware lets the button dispatch functions.
 */
const draw = (props: object, extensionsettings: Settings = {}, appsettings = {}) =>
  render(
    <Provider
      store={createStore(
        () => ({ 'marivo.auth': { extensionsettings, appsettings } }),
        applyMiddleware(thunk),
      )}
    >
      <ButtonComponent {...props} />
    </Provider>,
  );
const press = () => fireEvent.press(screen.getByTestId('generic.button'));

beforeAll(() => {
  I18n.store({ de });
  I18n.locale = 'de';
});
beforeEach(() => {
  openStack.mockClear();
  // Only the invoice extension counts as installed. Set anew before each test, because the
  // check-in test replaces it.
  jest.mocked(hasExtension).mockImplementation((name) => name === 'marivo.invoice');
});

test('a key brings its label and its action', () => {
  draw({ buttonKey: 'friend_invite_screen' });
  expect(screen.getByText('Freunde einladen')).toBeOnTheScreen();
  press();
  const screenName = 'marivo.loyalty.FriendInviteScreen';
  expect(openStack).toHaveBeenCalledWith('ALL_SCREENS_STACK', { shortcut: {} }, screenName);
});

const photo = { take_invoice_photo: true };
// The first two rows share their settings, so there the key alone makes the difference. The last
// two show that the app's `rksv_enabled` leads to the scan screen unless the loyalty settings
// switch it off.
test.each<[string, Settings, object, string]>([
  [
    'invoice_rksv_scan',
    { receipt: { choose_invoice_from_library: true } },
    {},
    'InvoiceStartScreen',
  ],
  ['scan_coupon', { receipt: { choose_invoice_from_library: true } }, {}, 'RksvScanScreen'],
  ['invoice_rksv_scan', { receipt: photo }, { rksv_enabled: true }, 'RksvScanScreen'],
  [
    'invoice_rksv_scan',
    { receipt: photo, loyalty: { rksv: { enabled: false } } },
    { rksv_enabled: true },
    'ScanInvoiceScreen',
  ],
])('%s with %j and %j opens the %s', (buttonKey, settings, appSettings, screenName) => {
  draw({ buttonKey }, settings, appSettings);
  press();
  expect(openStack.mock.lastCall?.[2]).toBe(`marivo.invoice.${screenName}`);
});

test('a link in the configuration comes before the key, and a given handler before both', () => {
  const action = { open_type: 'app_screen', screen: 'marivo.page.PagesListScreen' };
  draw({ buttonKey: 'send_points', action });
  press();
  expect(openStack.mock.lastCall?.[2]).toBe('marivo.page.PagesListScreen');

  // A link of an unknown type can't be opened, so the key decides again.
  draw({ buttonKey: 'send_points', action: { open_type: 'unknown' } });
  press();
  expect(openStack.mock.lastCall?.[2]).toBe('marivo.loyalty.SendPointsScreen');

  const onPress = jest.fn();
  draw({ text: 'Aktivieren', onPress });
  press();
  expect(onPress).toHaveBeenCalledTimes(1);
  // Two calls from the presses before; the handler's press must not add a third.
  expect(openStack).toHaveBeenCalledTimes(2);
  // With its own text and handler the button needs no key, so the message about an invalid one
  // must not appear.
  expect(screen.queryByText('Button key not valid')).toBeNull();
});

test('a check-in without its extension stays away', () => {
  draw({ buttonKey: 'check_in' });
  expect(screen.queryByTestId('generic.button')).toBeNull();
  // From here on every extension counts as installed, and the same key now draws a button that
  // opens the check-in.
  jest.mocked(hasExtension).mockReturnValue(true);
  draw({ buttonKey: 'check_in' });
  press();
  expect(openStack.mock.lastCall?.[2]).toBe('marivo.ibeacon.CheckinScreen');
});
