/*
 * Checks which ways out a guest has from the login in the different layouts. A helper builds a
 * store and a menu with one shortcut, walks to its second screen and opens the login over it. The
 * tests then press the header arrow or the device's back button and compare the name of the
 * current route. Presses of the back button run the handlers caught by a mocked `BackHandler`,
 * which are kept in one list for the whole run.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import { DRAWER, LIST, NONE, TAB_BAR } from '~/extensions/trellik.navigation/app/const';
import { registerNavigationStack } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import {
  getCurrentRoute,
  navigateTo,
} from '~/extensions/trellik.navigation/app/services/navigation';
import { createShortcut } from '~/extensions/trellik.navigation/app/testing/createShortcut';
import { NamedScreen, renderMenu } from '~/extensions/trellik.navigation/app/testing/renderMenu';
import { step } from '~/extensions/trellik.navigation/app/testing/step';
import { BackHandler } from '~/platform/device/system';
import { withDisabledBackButton } from '../components/withDisabledBackButton';
import { ext } from '../const';
import { openLogin } from './openLogin';

const LOGIN = ext('LoginScreen');
const BACK = 'button.header.back';

// A plain named screen takes the place of the real login, but inside the real wrapper, so that the
// tests run the wrapper's handling of back presses.
registerNavigationStack({
  name: ext(),
  rootStack: false,
  screens: [{ name: LOGIN, component: withDisabledBackButton(NamedScreen) }],
});

const backHandlers: Parameters<typeof BackHandler.addEventListener>[1][] = [];

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    // Newest first: `some` asks the handler registered last before the others and stops at the
    // first one that returns true, which is how the platform does it.
    backHandlers.unshift(handler);
    return { remove: () => backHandlers.splice(backHandlers.indexOf(handler), 1) };
  });
});
afterEach(() => jest.useRealTimers());

const currentName = () => getCurrentRoute()?.name;
const pressBack = {
  arrow: () => fireEvent.press(screen.getByTestId(BACK)),
  'back button': () => backHandlers.some((handle) => handle({} as never)),
};

/** A guest has gone from the first screen of a shortcut to one that needs a login. */
function meetLogin(layout: string, configuration = {}) {
  createAppStore({ configuration });
  renderMenu(layout, [createShortcut('news')], { screens: { [LIST]: NamedScreen } });
  // With `NONE` the first screen is there without this step, as the test below lands on it after
  // going back.
  if (layout === LIST) {
    step(() => navigateTo('test.news.open.news', { screen: 'test.news.First', params: {} }));
  }
  step(() => navigateTo('test.news.Second'));
  step(() => openLogin(LOGIN));
  expect(currentName()).toBe(LOGIN);
}

test.each([
  [LIST, 'arrow'],
  [LIST, 'back button'],
  [NONE, 'arrow'],
] as const)('in %s the %s leads past the screen that asks for the login', (layout, way) => {
  meetLogin(layout);
  step(pressBack[way]);
  expect(currentName()).toBe('test.news.First');
});

test.each([
  ['a drawer keeps its button', DRAWER, {}, true],
  ['tabs are in reach anyway', TAB_BAR, {}, false],
  ['nothing leads past the login of a closed app', LIST, { allScreensProtected: true }, false],
])('%s', (_, layout, configuration, hasDrawerButton) => {
  // For the drawer `getWayOut` gives `needsHeader` without `onBack`; in the other two cases it
  // gives nothing at all.
  meetLogin(layout, configuration);
  expect(screen.queryByTestId(BACK)).toBeNull();
  expect(screen.queryByTestId('button.header.sidebar') !== null).toBe(hasDrawerButton);
  step(pressBack['back button']);
  expect(currentName()).toBe(LOGIN);
});
