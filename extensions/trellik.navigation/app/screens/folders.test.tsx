/*
 * Renders `IconGrid` and `List` as folders and checks what a user would find in them: names,
 * pages, rows and what a press does. `openFolder` puts a shortcut and screen settings into the
 * route's parameters, and `measure` then reports a size, without which no items appear. Settings
 * and hidden shortcuts come from mocked selectors. `mockHidden` is shared, so a test that fills it
 * empties it again at its end.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { createStore } from 'redux';
import { appActions } from '~/extensions/trellik.application/app/services/appActions';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import { PageIndicators, View } from '~/platform/kit';
import { navigateTo } from '../services/navigation';
import { setNavigationAdditions } from '../services/navigationAdditions';
import { createShortcut } from '../testing/createShortcut';
import { IconGrid } from './IconGrid';
import { List } from './List';

const mockRoot = { id: 'root' };
/**
 * Jest lets the factory of a mock refer only to outside variables whose names begin with `mock`.
 * The selector reads the variable at each call, so a test can assign a new list before it renders.
 */
let mockHidden: string[] = [];
jest.mock('~/extensions/trellik.application/app/state/selectors', () => ({
  getExtensionSettings: () => ({}),
  getFirstShortcut: () => mockRoot,
  getHiddenShortcuts: () => mockHidden,
}));
// The rest of the module stays real; only `navigateTo` is replaced, so that presses can be counted
// without a navigator.
jest.mock('../services/navigation', () => ({
  ...jest.requireActual('../services/navigation'),
  navigateTo: jest.fn(),
}));

const store = createStore(() => ({}));
const children = Array.from({ length: 10 }, (_, i) => createShortcut(`id${i}`));

/**
 * Without `fields` the folder gets the ten shared children. Passing `{}` leaves them out, which
 * the case of the empty folder needs.
 */
function openFolder(
  Folder: ComponentType<any>,
  screenSettings: object,
  fields: Partial<Shortcut> = { children },
) {
  const shortcut = createShortcut('folder', fields);
  const route = { key: 'k', name: 'folder', params: { shortcut, screenSettings } };
  render(<Folder route={route} navigation={{}} />, { wrapper: withStore(store) });
}

/**
 * No layout happens in a test, so the first view that listens for one is told a size by hand.
 * `act` applies the state change before the next check.
 */
const measure = () =>
  act(() => {
    screen
      .UNSAFE_getAllByType(View)
      .find(({ props }) => props.onLayout)
      ?.props.onLayout({ nativeEvent: { layout: { width: 375, height: 667 } } });
  });

/**
 * A missing page indicator counts as one page.
 */
const countPages = () => screen.UNSAFE_queryByType(PageIndicators)?.props.count ?? 1;

test.each([
  ['ios', 'button'],
  ['android', 'link'],
] as const)('icons without a text have a name: %s', (os, role) => {
  device?.set({ os });
  openFolder(IconGrid, { rows: 3, cols: 3, showText: false });
  measure();
  const named = screen.getAllByLabelText('id0');
  // The label may be found on several nested elements; it is enough that one of them has the role.
  expect(named.some(({ props }) => props.accessibilityRole === role)).toBe(true);
  device?.set({ os: 'android' });
});

// A page holds 3 × 3 = 9 icons, so ten need two pages. With `id4` hidden nine are left and fit on
// one, and continuous scrolling has no pages at all.
test.each([
  ['ten icons on pages of nine', 'paged', [], 2],
  ['a hidden one does not count', 'paged', ['id4'], 1],
  ['one sheet', 'continuous', [], 1],
])('icon grid: %s', (_, scrolling, hidden, pages) => {
  mockHidden = hidden;
  openFolder(IconGrid, { rows: 3, cols: 3, scrolling, gridAlignment: 'middleCenter' });
  expect(screen.queryByText('id0')).toBeNull();
  measure();
  expect(screen.getByText('id0')).toBeTruthy();
  expect(countPages()).toBe(pages);
  mockHidden = [];
});

test('a list row shows what an extension says about it, and opens its shortcut', () => {
  const config = { hasBadge: true, title: 'Neu' };
  setNavigationAdditions({
    // The addition renames `id3` alone, so its row must be found as "Neu" and no longer by its own
    // title.
    getMenuItem: (_, shortcut) => (shortcut?.id === 'id3' ? { navigationItemConfig: config } : {}),
  });
  const action = createShortcut('action', { action: 'test.run' });
  appActions['test.run'] = jest.fn();
  openFolder(List, {}, { children: [...children, action] });
  measure();
  expect(screen.queryByText('id3')).toBeNull();
  fireEvent.press(screen.getByText('Neu'));
  expect(navigateTo).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('action'));
  expect(appActions['test.run']).toHaveBeenCalledWith(expect.objectContaining({ id: 'action' }));
  // Still one call: a shortcut with an action runs it from `appActions` and does not navigate.
  expect(navigateTo).toHaveBeenCalledTimes(1);
});

// Only the folder with neither children nor a parent category goes without the sub-navigation
// screen. Hiding every child does not make a folder count as empty.
test.each([
  ['an empty folder', {}, false],
  ['a folder of a content category', { settings: { parentCategory: { id: '1' } } }, true],
  ['a folder whose items are all hidden', { children: [createShortcut('id0')] }, true],
])('%s', (_, fields, isShown) => {
  mockHidden = ['id0'];
  openFolder(List, {}, fields);
  expect(screen.queryByTestId('screen.subNavigation') !== null).toBe(isShown);
  mockHidden = [];
});
