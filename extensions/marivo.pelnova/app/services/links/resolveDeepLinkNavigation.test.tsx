/*
 * Runs actions through the real resolver and a rendered menu, then looks at the route that is
 * current afterwards. The shortcuts come from mocked selectors, and every screen is the same
 * placeholder, so only names and params matter. The tests share one set of menu items and differ
 * in the kind of menu, the action and its origin.
 */
import { act } from '@testing-library/react-native';
import { registerPointsAccount } from '~/extensions/marivo.loyalty/app/state/registerPointsAccount';
import { getAllShortcuts, getShortcut } from '~/extensions/trellik.application/app/state/selectors';
import { DRAWER, NAV_APP_SCREENS_STACK, TAB_BAR } from '~/extensions/trellik.navigation/app/const';
import { getSubject } from '~/extensions/trellik.navigation/app/services/getSubject';
import { registerModalScreens } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import { registerNavigationStack } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { getCurrentRoute, goBack } from '~/extensions/trellik.navigation/app/services/navigation';
import { createShortcut } from '~/extensions/trellik.navigation/app/testing/createShortcut';
import { NamedScreen, renderMenu } from '~/extensions/trellik.navigation/app/testing/renderMenu';
import { keepApp } from '~/extensions/trellik.state/app/getApp';
import { openURL } from '~/platform/device/links';
import type { DeepLinkAction } from './getDeepLinkAction';
import { type DeepLinkOrigin, resolveDeepLinkNavigation } from './resolveDeepLinkNavigation';

// Only the two lookups are replaced; the other selectors of the module stay real.
jest.mock('~/extensions/trellik.application/app/state/selectors', () => ({
  ...jest.requireActual('~/extensions/trellik.application/app/state/selectors'),
  getAllShortcuts: jest.fn(),
  getShortcut: jest.fn(),
}));

// Must return a promise, as callers attach a catch to it.
jest.mock('~/platform/device/links', () => ({ openURL: jest.fn(async () => undefined) }));

const WEB_VIEW = 'trellik.web-view.WebViewScreen';

/**
 * Open to one group only. The member in the state below has no status, so this child is skipped
 * and silver is taken.
 */
const gold = createShortcut('gold', {
  settings: { trellikAuth: { userGroups: [{ id: 'gold-members' }] } },
});
const silver = createShortcut('silver');
const news = createShortcut('news');
const club = createShortcut('club', { children: [gold, silver] });
const hidden = createShortcut('hidden');
/** Another list of the same screen. */
const twin = createShortcut('twin', { screens: hidden.screens });
/**
 * Does something instead of showing a screen, so it must not be found as a target even when its id
 * is named.
 */
const logout = createShortcut('logout', { screen: undefined, screens: [], action: 'test.logout' });
const shortcuts = [club, news, gold, silver, hidden, twin, logout];

// The web view is registered here and among the modals, so that a page can open either way.
registerNavigationStack({
  name: NAV_APP_SCREENS_STACK,
  screens: ['test.Any', 'test.hidden.First', WEB_VIEW].map((name) => ({
    name,
    component: NamedScreen,
  })),
  getId: getSubject,
});
registerModalScreens(['test.Modal', WEB_VIEW].map((name) => ({ name, component: NamedScreen })));

registerPointsAccount();

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(getAllShortcuts).mockReturnValue(shortcuts);
  jest
    .mocked(getShortcut)
    .mockImplementation((_, id) => shortcuts.find((shortcut) => shortcut.id === id));
  // This pattern lets shop.partner.example count as a page that may stay in the app.
  const loyalty = { link_token_whitelist: 'partner\\.example' };
  const state = {
    'marivo.loyalty': { customerRelationship: { status: [] } },
    'marivo.auth': { extensionsettings: { loyalty } },
  };
  keepApp({ getExtensions: () => ({}), getStore: () => ({ getState: () => state }) } as never);
});
afterEach(() => jest.useRealTimers());

/**
 * A second passes before each action, which sets it apart from the previous one. Pending timers
 * then run before the route is read, so the result is where the navigation has come to rest.
 */
function follow(action: DeepLinkAction, origin?: DeepLinkOrigin) {
  act(() => {
    jest.advanceTimersByTime(1000);
    resolveDeepLinkNavigation(action, origin);
  });
  act(() => jest.runOnlyPendingTimers());
  return getCurrentRoute();
}

// The tabs are news and club, in this order, which is why the first row ends at news although club
// is named first. The hidden item lies outside the tabs and hands its own shortcut to the screen.
test.each<[string, DeepLinkAction, string, object]>([
  ['the first tab of several', { shortcutIds: ['club', 'news'] }, 'test.news.First', {}],
  [
    'a child by its screen',
    { shortcutIds: ['club'], childName: 'test.silver.First', childProps: { id: 2 } },
    'test.silver.First',
    { id: 2 },
  ],
  [
    'the first child that is open to the member',
    { shortcutIds: ['club'], childShortcutIds: ['gold', 'silver'] },
    'test.silver.First',
    {},
  ],
  [
    'a menu item outside of the tabs',
    { shortcutIds: ['hidden'], props: { id: 3 } },
    'test.hidden.First',
    { id: 3, shortcut: hidden },
  ],
  [
    'the screen where no shortcut fits',
    { shortcutIds: ['gone'], screen: 'test.Any', props: { id: 4 } },
    'test.Any',
    { id: 4 },
  ],
  [
    'the screen in place of a menu item that has none',
    { shortcutIds: ['logout'], screen: 'test.hidden.First', props: { id: 5 } },
    'test.hidden.First',
    { id: 5 },
  ],
  [
    'a page in the browser of the app',
    { screen: 'trellik.web-view.WebViewWithShareScreen', props: { url: 'https://a.example' } },
    WEB_VIEW,
    { url: 'https://a.example' },
  ],
  [
    'a modal screen, whatever shortcuts are named',
    { screen: 'test.Modal', openInModal: true, shortcutIds: ['club'] },
    'test.Modal',
    {},
  ],
])('opens %s', (_, action, name, params) => {
  // The rows with an unknown id or the logout warn that no shortcut fits before they fall back to
  // the screen.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  renderMenu(TAB_BAR, [news, club], {
    screens: { 'test.gold.First': NamedScreen, 'test.silver.First': NamedScreen },
  });
  // Starts each row from the club tab, so that reaching news is a real move.
  follow({ shortcutIds: ['club'] });
  // Compares only the named params; others, such as screenId, may be present as well.
  expect(follow(action)).toMatchObject({ name, params });
});

// Both items show the same screen but must get different ids, or a choice made in one list would
// appear in the other. Going back restores the first route with its old id, and asking for the
// first item again finds that same id instead of a new one.
test('menu items of one screen keep apart what was chosen there, and lead back to each other', () => {
  renderMenu(TAB_BAR, [news, club]);
  const getId = () => getCurrentRoute()?.params?.screenId;
  const first = follow({ shortcutIds: ['hidden'] })?.params?.screenId;
  expect(follow({ shortcutIds: ['twin'] })).toMatchObject({ params: { shortcut: twin } });
  expect(getId()).not.toBe(first);
  act(goBack);
  expect(getCurrentRoute()).toMatchObject({ params: { shortcut: hidden, screenId: first } });
  follow({ shortcutIds: ['twin'] });
  expect(follow({ shortcutIds: ['hidden'] })?.params?.screenId).toBe(first);
});

test('needs a tab bar for shortcuts, and a web address for a page', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  // With a drawer the state has no tab bar, so the shortcut is refused and the route stays as it
  // was.
  renderMenu(DRAWER, [news, club]);
  const { name } = getCurrentRoute()!;
  expect(follow({ shortcutIds: ['club'] })?.name).toBe(name);
  // The second refusal concerns the address: it is not a web address, and the warning says so.
  expect(follow({ screen: 'a.web-view', props: { url: 'javascript:1' } })?.name).toBe(name);
  expect(warn).toHaveBeenCalledWith('Only web addresses open in the in-app browser.');
});

// Whole hosts count. In the fourth row the text before the @ is a user name and the host is
// anywhere.example; in the fifth the familiar name is merely the beginning of a longer host.
test.each([
  ['https://www.tesmar.example/angebote', true],
  ['https://shop.partner.example/', true],
  ['www.anywhere.example', false],
  ['https://www.tesmar.example@anywhere.example/', false],
  ['https://www.tesmar.example.anywhere.example/', false],
])('a link opens %s inside the app: %s', (url, isInside) => {
  renderMenu(TAB_BAR, [news, club]);
  for (const openInModal of [false, true]) {
    // Leaves the web view of the previous pass; otherwise its name could pass for a page that has
    // just opened.
    follow({ shortcutIds: ['club'] });
    jest.mocked(openURL).mockClear();
    const { name } = follow({ screen: WEB_VIEW, props: { url }, openInModal }, 'link')!;
    expect(name === WEB_VIEW).toBe(isInside);
    // Each address goes to exactly one place: the page in the app, or a single call to the phone's
    // browser.
    expect(openURL).toHaveBeenCalledTimes(isInside ? 0 : 1);
  }
});
