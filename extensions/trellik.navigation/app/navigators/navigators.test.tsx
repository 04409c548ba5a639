/*
 * Draws whole menus with renderMenu and checks where presses and service calls lead in the tab
 * bar, drawer, folder and none layouts. Tests act through step, then compare getCurrentRoute or
 * what is on the screen. A route's key tells an old instance from a new one of the same name. The
 * named stacks are registered on import and serve all the tests. The objects headerItems, fragile
 * and navigations are shared as well, so that a test can change or read what the components use.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { type ReactElement, useLayoutEffect, useState } from 'react';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { Button, Modal, Text } from '~/platform/kit';
import { isExitPoint } from '../components/withBackHandling';
import { DRAWER, LIST, NAV_APP_SCREENS_STACK, NONE, TAB_BAR } from '../const';
import { None } from '../screens/None';
import { getSubject } from '../services/getSubject';
import { leadTo } from '../services/leadTo';
import { leaveScreen } from '../services/leaveScreen';
import { closeModal, openInModal, registerModalScreens } from '../services/ModalScreens';
import { closeStack, openStack, registerNavigationStack } from '../services/NavigationStacks';
import { getCurrentRoute, goBack, navigateTo } from '../services/navigation';
import { setNavigationAdditions } from '../services/navigationAdditions';
import { openShortcut } from '../services/openShortcut';
import { createShortcut } from '../testing/createShortcut';
import { NamedScreen, renderMenu } from '../testing/renderMenu';
import { step } from '../testing/step';
import type { ScreenProps } from '../types';

/**
 * The hook hands out this one object, so a test can add an item before it draws a menu. It has to
 * take the item out again, or later tests would draw it too.
 */
const headerItems: { headerLeft?: () => ReactElement } = {};
setNavigationAdditions({ useHeaderItems: () => headerItems });

const news = createShortcut('news');
const shop = createShortcut('shop');
const BACK = 'button.header.back';

registerNavigationStack({
  name: 'everything',
  screens: [
    { name: 'test.Any', component: NamedScreen },
    { name: 'test.Other', component: NamedScreen },
  ],
});
registerNavigationStack({
  name: NAV_APP_SCREENS_STACK,
  screens: [{ name: 'test.Any', component: NamedScreen }],
  getId: getSubject,
});
// With rootStack false this stack stands among the tabs, so the tab bar can still be pressed while
// it is open.
registerNavigationStack({
  name: 'login',
  rootStack: false,
  screens: [{ name: 'login.Start', component: NamedScreen }],
});

/**
 * The count lives in the component alone: a screen that was mounted anew would show "count 0".
 */
function Counter() {
  const [count, setCount] = useState(0);
  return (
    <Button testID="counter" onPress={() => setCount(count + 1)}>
      <Text>{`count ${count}`}</Text>
    </Button>
  );
}

/**
 * Lies outside React, so changing it draws nothing by itself; a screen sees the new value when it
 * is next drawn.
 */
const fragile = { isBroken: false };
const throwError = () => {
  throw new Error('Broken');
};

/** Fails while it is broken; the button in its header fails always. */
function Fragile({ navigation }: ScreenProps) {
  // React runs no effect of a component that threw while drawing, so the failing header item is
  // set once the body is whole.
  useLayoutEffect(() => navigation.setOptions({ headerRight: throwError }), [navigation]);
  return fragile.isBroken ? throwError() : <Text>whole</Text>;
}

function Searchable({ navigation }: ScreenProps) {
  useLayoutEffect(
    () => navigation.setOptions({ headerLeftAddition: () => <Text>search</Text> }),
    [navigation],
  );
  return null;
}

/**
 * Kept by route key, because two instances of a screen share a name. Entries outlive their
 * screens, which lets a test act for a screen that is already gone.
 */
const navigations: Record<string, any> = {};

/**
 * Records while drawing, so the entry is there as soon as its screen has been drawn.
 */
function Recorder({ navigation, route }: ScreenProps) {
  navigations[route.key] = navigation;
  return null;
}

/**
 * Open from the first drawing on, and closed from outside through onClosePress.
 */
function Layered() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <Modal visible={isOpen} onClosePress={() => setIsOpen(false)}>
      <Text>layer</Text>
    </Modal>
  );
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * getByTestId throws unless exactly one element matches, so a press also checks that there are no
 * two such buttons.
 */
const press = (testID: string) => step(() => fireEvent.press(screen.getByTestId(testID)));
const pressTab = ({ title }: Shortcut) => press(`tabBarItem.${title}`);
const isShown = (testID: string) => screen.queryByTestId(testID) !== null;
const currentName = () => getCurrentRoute()?.name;

// One press takes away two screens, Third and Second. The equal key and screenId show that First
// was gone back to and not opened anew.
test('pressing the open tab goes back to its first screen, the same instance', () => {
  renderMenu(TAB_BAR, [news, shop]);
  const first = getCurrentRoute()!;
  expect(isShown(BACK)).toBe(false);
  step(() => navigateTo('test.news.Second'));
  expect(isShown(BACK)).toBe(true);
  step(() => navigateTo('test.news.Third'));

  pressTab(news);
  expect(getCurrentRoute()).toMatchObject({ key: first.key, name: 'test.news.First' });
  expect(getCurrentRoute()!.params!.screenId).toBe(first.params!.screenId);
});

// Hiding jobs changes the set of tabs while news is out of sight; "count 1" shows that its screen
// stayed mounted through that.
test('a tab keeps its screens and their state while others are open and the menu changes', () => {
  const jobs = createShortcut('jobs');
  const { hide } = renderMenu(TAB_BAR, [news, shop, jobs], {
    screens: { 'test.news.First': Counter },
  });
  press('counter');
  pressTab(shop);
  step(() => hide(jobs.id));
  expect(isShown('tabBarItem.jobs')).toBe(false);
  pressTab(news);
  expect(screen.getByText('count 1')).toBeTruthy();
});

test('a tab that is left and pressed again draws no screen for it, and knows where one came from', () => {
  const draw = jest.fn(() => null);
  renderMenu(TAB_BAR, [news, shop], { screens: { 'test.news.First': () => draw() } });
  // Opens both tabs before the count starts, so that their first drawing does not matter. It ends
  // on shop, which makes the next press a real change of tab.
  for (const tab of [shop, news, shop]) pressTab(tab);
  draw.mockClear();
  pressTab(news);
  // The second press hits the tab that is now open. It must neither draw the screen nor overwrite
  // previousRoute, which still names test.shop.First.
  pressTab(news);
  expect(getCurrentRoute()).toMatchObject({
    name: 'test.news.First',
    params: { previousRoute: { name: 'test.shop.First' } },
  });
  expect(draw).not.toHaveBeenCalled();
});

// Seven shortcuts give five tabs, and "c" is the third of them, so the start is not simply the
// first tab.
test('the tab bar has five tabs at most and opens the one that the settings name', () => {
  const children = ['a', 'b', 'c', 'd', 'e', 'f', 'g'].map((id) => createShortcut(id));
  renderMenu(TAB_BAR, children, { settings: { startingScreen: 'c' } });
  expect(currentName()).toBe('test.c.First');
  expect(screen.getAllByTestId(/^tabBarItem\./)).toHaveLength(5);
});

// No child has the id "gone", a case in which getStartingRoute finds no route name to give.
test('a starting screen without a tab opens the first one', () => {
  renderMenu(TAB_BAR, [news, shop], { settings: { startingScreen: 'gone' } });
  expect(currentName()).toBe('test.news.First');
});

// The route keeps the name from the shortcut although no component is registered for it, so the
// tab can be pressed like the others.
test('a shortcut whose extension has no screens yet opens an empty screen', () => {
  const missing = createShortcut('missing', {
    canonicalName: 'unknown.extension.open',
    screens: [{ canonicalType: 'unknown.extension.Any', canonicalName: 'unknown.extension.Any' }],
  });
  renderMenu(TAB_BAR, [news, missing]);
  pressTab(missing);
  expect(currentName()).toBe('unknown.extension.Any');
});

// Login stands among the tabs and is opened from "everything", which lies outside them. Closing it
// has to lead back out to test.Other with reward 7, not to the tab beside login; closing
// "everything" then uncovers the tab.
test('a named stack inside the tab bar, opened from beside it, closes to where it was opened', () => {
  renderMenu(TAB_BAR, [news, shop]);
  step(() => openStack('everything', { reward: 7 }, 'test.Other'));
  expect(getCurrentRoute()).toMatchObject({ name: 'test.Other', params: { reward: 7 } });
  step(() => openStack('login'));
  expect(currentName()).toBe('login.Start');

  step(() => closeStack('login'));
  expect(getCurrentRoute()).toMatchObject({ name: 'test.Other', params: { reward: 7 } });
  step(() => closeStack('everything'));
  expect(currentName()).toBe('test.news.First');
});

// The stack exists but the screen does not: the call warns once and leaves the member on the same
// route.
test('a screen that a named stack does not have opens nothing', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  renderMenu(TAB_BAR, [news, shop]);
  step(() => openStack('everything', {}, 'test.Misspelt'));
  expect(currentName()).toBe('test.news.First');
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});

test('a failing screen and header item leave the rest alone, and a return tries again', () => {
  // React reports caught errors to the console, which would fill the test output.
  const error = jest.spyOn(console, 'error').mockImplementation();
  fragile.isBroken = true;
  renderMenu(TAB_BAR, [news, shop], { screens: { 'test.news.Second': Fragile } });
  step(() => navigateTo('test.news.Second'));
  expect(isShown('screen.unavailable')).toBe(true);
  step(() => openStack('everything'));
  expect(currentName()).toBe('test.Any');
  // Must change before the stack closes, since the return is what makes the screen draw again.
  fragile.isBroken = false;
  step(() => closeStack('everything'));
  expect(screen.getByText('whole')).toBeTruthy();
  // The header item at the right is failing by now, and the back button at the left has to work
  // all the same.
  press(BACK);
  expect(currentName()).toBe('test.news.First');
  error.mockRestore();
});

test('a named stack that was left without closing it forgets where it was opened', () => {
  renderMenu(TAB_BAR, [news, shop]);
  step(() => openStack('login'));
  // Leaves login by a tab instead of closeStack, so the later closeStack finds nothing to close:
  // it warns and stays on shop.
  pressTab(shop);
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  step(() => closeStack('login'));
  expect(warn).toHaveBeenCalled();
  warn.mockRestore();
  expect(currentName()).toBe('test.shop.First');

  // Opens login from test.shop.First and leaves it again by the tabs. The next opening comes from
  // test.shop.Second, and closing must lead there, not to the place remembered from before.
  step(() => openStack('login'));
  pressTab(news);
  pressTab(shop);
  step(() => navigateTo('test.shop.Second'));
  step(() => openStack('login'));
  // The screen it was opened from is no tab's entry screen, so isOpenedFromTop is false and the
  // rule draws a way back.
  expect(isShown(BACK)).toBe(true);
  step(() => closeStack('login'));
  expect(currentName()).toBe('test.shop.Second');
});

test('the first modal screen closes, the ones above it go back', () => {
  registerModalScreens([
    { name: 'modal.First', component: NamedScreen },
    { name: 'modal.Second', component: NamedScreen },
  ]);
  renderMenu(TAB_BAR, [news, shop]);
  step(() => navigateTo('test.news.Second'));
  step(() => openInModal('modal.First'));
  step(() => openInModal('modal.Second'));
  // test.news.Second below the modal screens has a back button too, so the query finds several;
  // the last belongs to the screen on top.
  step(() => fireEvent.press(screen.getAllByTestId(BACK).at(-1)!));
  expect(currentName()).toBe('modal.First');
  press('button.header.close');
  expect(currentName()).toBe('test.news.Second');
});

// Builds modal.First, then the app screens stack, then modal.Second, and takes them off one at a
// time. The equal key shows that modal.First waited below and was not opened again. With canGoBack
// false it does not wait: one step back from the stack leads straight to test.news.First.
test('modal screens stay open below what opens above them, unless there is no way back', () => {
  registerModalScreens([
    { name: 'modal.First', component: NamedScreen },
    { name: 'modal.Second', component: NamedScreen },
  ]);
  renderMenu(TAB_BAR, [news, shop]);
  step(() => openInModal('modal.First'));
  const first = getCurrentRoute()!;
  step(() => openStack(NAV_APP_SCREENS_STACK));
  step(() => openInModal('modal.Second'));
  step(() => closeModal());
  expect(currentName()).toBe('test.Any');
  step(() => closeStack(NAV_APP_SCREENS_STACK));
  expect(getCurrentRoute()!.key).toBe(first.key);
  step(() => closeModal());
  expect(currentName()).toBe('test.news.First');

  step(() => openInModal('modal.First', { canGoBack: false }));
  step(() => openStack(NAV_APP_SCREENS_STACK));
  step(() => goBack());
  expect(currentName()).toBe('test.news.First');
});

// The answer arrives while "everything" covers the screen, and arrives twice. Third has to vanish
// from below without closing what is on top, and the second call must not take Second away as
// well.
test('a late answer leaves its own screen only, once the member has come back to it', () => {
  renderMenu(TAB_BAR, [news, shop], { screens: { 'test.news.Third': Recorder } });
  step(() => navigateTo('test.news.Second'));
  step(() => navigateTo('test.news.Third'));
  const navigation = navigations[getCurrentRoute()!.key];
  const leave = () => step(() => leaveScreen(navigation));

  step(() => openStack('everything'));
  leave();
  leave();
  expect(currentName()).toBe('test.Any');
  step(() => closeStack('everything'));
  expect(currentName()).toBe('test.news.Second');
  // Its answer comes once more, when the screen is long gone.
  leave();
  step(() => navigateTo('test.news.Third'));
  expect(currentName()).toBe('test.news.Third');
});

// A tab or drawer entry cannot be left without a screen, so its first one is replaced: the name
// stays the same while the key changes. The last row covers the tab that is open from the start.
test.each([
  ['a tab', TAB_BAR, 'test.shop.First'],
  ['a drawer entry', DRAWER, 'test.shop.First'],
  ['the first tab', TAB_BAR, 'test.news.First'],
])('a late answer empties the first screen of %s, which stays', (_, layout, name) => {
  // Picks the entry whose first screen is recorded, and the other one to stand on when the answer
  // comes: for test.news.First these are news and shop.
  const [tab, other] = name === 'test.shop.First' ? [shop, news] : [news, shop];
  renderMenu(layout, [news, shop], { screens: { [name]: Recorder } });
  // Names the entry's stack and the screen inside it, for example test.shop.open.shop with
  // test.shop.First.
  const open = ({ id }: Shortcut) =>
    step(() => navigateTo(`test.${id}.open.${id}`, { screen: `test.${id}.First`, params: {} }));
  open(tab);
  const sent = getCurrentRoute()!;
  open(other);
  step(() => leaveScreen(navigations[sent.key]));
  expect(currentName()).toBe(`test.${other.id}.First`);
  open(tab);
  expect(currentName()).toBe(name);
  expect(getCurrentRoute()!.key).not.toBe(sent.key);
});

// "everything" is already open at test.Other when leadTo opens it again. The new test.Any has to
// lie above, so that one step back reaches the begun screen with its old key.
test('what is led to from outside opens above what the member has begun, and below no layer', () => {
  renderMenu(TAB_BAR, [news, shop], { screens: { 'test.news.First': Layered } });
  step(() => openStack('everything'));
  step(() => openStack('everything', {}, 'test.Other'));
  const begun = getCurrentRoute()!;
  step(() => leadTo(() => openStack('everything')));
  expect(currentName()).toBe('test.Any');
  step(() => goBack());
  expect(getCurrentRoute()!.key).toBe(begun.key);

  step(() => closeStack('everything'));
  expect(screen.getByText('layer')).toBeTruthy();
  // Nothing has opened: the layer stays.
  step(() => leadTo(() => {}));
  expect(screen.getByText('layer')).toBeTruthy();
  const first = { screen: 'test.news.First', params: {} };
  // Leads to the screen that holds the layer; now that there is a real target, the layer has to
  // go.
  step(() => leadTo(() => navigateTo('test.news.open.news', first)));
  expect(screen.queryByText('layer')).toBeNull();
});

test('the drawer opens from the first screens only and leads to its entries', () => {
  renderMenu(DRAWER, [news, shop]);
  expect(isShown('button.header.sidebar')).toBe(true);
  press('button.header.sidebar');
  // Goes by the text of the drawer entry, so the press follows the same way a member would take.
  step(() => fireEvent.press(screen.getByText('shop')));
  expect(currentName()).toBe('test.shop.First');
  step(() => navigateTo('test.shop.Second'));
  step(() => goBack());
  expect(currentName()).toBe('test.shop.First');
});

// An item from the settings takes the left side of the header, where the drawer button stands;
// both have to be found.
test('the drawer keeps its button beside an item of the settings', () => {
  headerItems.headerLeft = () => <Text>1240 points</Text>;
  renderMenu(DRAWER, [news]);
  expect(isShown('button.header.sidebar')).toBe(true);
  expect(screen.getByText('1240 points')).toBeTruthy();
  delete headerItems.headerLeft;
});

test.each([
  [DRAWER, true, 'test.news.Second'],
  [TAB_BAR, false, 'test.news.Third'],
])('what a screen adds at the left keeps what %s draws there', (layout, hasButton, next) => {
  // The same addition is put on the first screen and on the one above it. The first shows the
  // drawer button or none, by layout; the next must have a back button that can be pressed.
  renderMenu(layout, [news], { screens: { 'test.news.First': Searchable, [next]: Searchable } });
  expect(screen.getByText('search')).toBeTruthy();
  expect(isShown('button.header.sidebar')).toBe(hasButton);
  expect(isShown(BACK)).toBe(false);
  step(() => navigateTo(next));
  press(BACK);
  expect(currentName()).toBe('test.news.First');
});

// The folder layout starts on its own menu, whose route is root_layout although its component is
// registered under LIST; the none layout starts in the first child.
test.each([
  ['a folder layout', LIST, 'root_layout', { [LIST]: NamedScreen }],
  ['the none layout', NONE, 'test.news.First', {}],
])('%s opens the stacks of its children and the named stacks', (_, layout, first, screens) => {
  // shop occurs twice, inside the folder and beside it, and still has to open by its one route
  // name.
  const folder = createShortcut('news', { children: [shop] });
  renderMenu(layout, [folder, shop], { screens });
  expect(currentName()).toBe(first);
  step(() => navigateTo('test.shop.open.shop', { screen: 'test.shop.First', params: {} }));
  expect(currentName()).toBe('test.shop.First');
  step(() => openStack('login'));
  expect(currentName()).toBe('login.Start');
  step(() => closeStack('login'));
  expect(currentName()).toBe('test.shop.First');
  press(BACK);
  expect(currentName()).toBe(first);
});

// With news hidden, shop is the first visible child and takes the place of gate. Back must reach
// root_layout: if gate's own screen were still below, it would lead to shop again.
test('a folder entry that gives its place to its first visible child can be left by the back button', () => {
  const screens = [{ canonicalType: NONE, canonicalName: NONE }];
  const gate = createShortcut('gate', { screens, children: [news, shop] });
  const { hide } = renderMenu(LIST, [gate], {
    screens: { [LIST]: NamedScreen, [NONE]: None, 'test.shop.First': NamedScreen },
  });
  hide(news.id);
  step(() => navigateTo('test.gate.open.gate', { screen: NONE, params: {} }));
  expect(currentName()).toBe('test.shop.First');
  press(BACK);
  expect(currentName()).toBe('root_layout');
});

// entry is not among the children given to renderMenu, so its screen is found by the name
// test.Any. The settings of that screen, cols 3, arrive as screenSettings.
test('an entry without a place in the open menu opens above it, as its settings say', () => {
  renderMenu(TAB_BAR, [news]);
  const look = { canonicalType: 'test.Any', canonicalName: 'test.Any', settings: { cols: 3 } };
  const entry = createShortcut('entry', { screens: [look] });
  step(() => openShortcut(entry));
  expect(getCurrentRoute()).toMatchObject({
    name: 'test.Any',
    params: { shortcut: entry, screenSettings: look.settings },
  });
});

// The second press must return to the shop screen that took door's place, hence the same key. One
// step back then reaches news, which shows that neither door's own screen nor a second copy lies
// between.
test('a tab that gives its place to its child opens one copy of it, however often it is pressed', () => {
  const screens = [{ canonicalType: NONE, canonicalName: NONE }];
  const door = createShortcut('door', { screens, children: [shop] });
  renderMenu(TAB_BAR, [news, door], {
    screens: { [NONE]: None, 'test.shop.First': NamedScreen, 'test.shop.Second': NamedScreen },
  });
  pressTab(door);
  const first = getCurrentRoute();
  step(() => navigateTo('test.shop.Second'));
  pressTab(door);
  expect(getCurrentRoute()?.key).toBe(first?.key);
  step(() => goBack());
  expect(currentName()).toBe('test.news.First');
});

// Both shortcuts use the route name test.Any, so the shortcut tells them apart. Opening folder,
// entry, folder makes three screens; going back to the first folder instead would have dropped
// entry.
test('an entry that is already open further below takes nothing away that lies above it', () => {
  renderMenu(TAB_BAR, [news]);
  const screens = [{ canonicalType: 'test.Any', canonicalName: 'test.Any' }];
  const [folder, entry] = ['folder', 'entry'].map((id) => createShortcut(id, { screens }));
  for (const shortcut of [folder, entry, folder]) step(() => openShortcut(shortcut));
  expect(getCurrentRoute()?.params?.shortcut).toBe(folder);
  step(() => goBack());
  expect(getCurrentRoute()?.params?.shortcut).toBe(entry);
});

// Each row gives a starting layout, what the member does there, and whether the app may then be
// left.
test.each<[string, string, () => void, boolean]>([
  ['the first screen of the first tab', TAB_BAR, () => {}, true],
  ['a screen above it', TAB_BAR, () => navigateTo('test.news.Second'), false],
  ['the first screen of another tab', TAB_BAR, () => pressTab(shop), false],
  ['a root stack', TAB_BAR, () => openStack('everything'), false],
  ['the first drawer entry', DRAWER, () => {}, true],
  ['the root folder', LIST, () => {}, true],
  ['the only child', NONE, () => {}, true],
  ['a screen above the only child', NONE, () => navigateTo('test.news.Second'), false],
])('the app can be left from %s: %s', (_, layout, action, expected) => {
  const names = ['test.news.First', 'test.news.Second', 'test.shop.First', LIST];
  renderMenu(layout, [news, shop], {
    screens: Object.fromEntries(names.map((name) => [name, Recorder])),
  });
  step(action);
  const navigation = navigations[getCurrentRoute()!.key];
  // A screen that Recorder does not draw has no entry here and counts as no exit point.
  expect(navigation ? isExitPoint(navigation) : false).toBe(expected);
});
