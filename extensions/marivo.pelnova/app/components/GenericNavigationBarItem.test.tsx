/*
 * Checks what a press on a navigation-bar item does, with the store selector, the stack opener and
 * the current route replaced by mocks. The first test follows a "navigate" action through to
 * openStack and then through the guard against opening twice; the second covers the handler and an
 * unknown node name.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createStore } from 'redux';
import { getShortcut } from '~/extensions/trellik.application/app/state/selectors';
import { openStack } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { getCurrentRoute } from '~/extensions/trellik.navigation/app/services/navigation';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import { GenericNavigationBarItem, type NavigationBarAction } from './GenericNavigationBarItem';

jest.mock('~/extensions/trellik.application/app/state/selectors');
jest.mock('~/extensions/trellik.navigation/app/services/NavigationStacks');
jest.mock('~/extensions/trellik.navigation/app/services/navigation');

/**
 * Holds no shortcuts: the mocked getShortcut supplies them whatever the state is.
 */
const store = createStore(() => ({ 'marivo.auth': {} }));

const draw = (action: NavigationBarAction, nodeName = 'TextNode') =>
  render(<GenericNavigationBarItem nodeName={nodeName} text="Karte" action={action} />, {
    wrapper: withStore(store),
  });

const toMap = { type: 'navigate', screen: 'marivo.locations.Map', shortcutId: 's1' };

// Clears the recorded calls, which toHaveBeenCalledTimes relies on, but not the return values set
// with mockReturnValue.
beforeEach(() => jest.clearAllMocks());

// The current route is undefined on the first press, so the screen opens. Then the route carries
// the params of that call, with alreadyOpen true, and the count stays at 1.
test('opens its screen with its shortcut, but not on top of a screen opened the same way', () => {
  const shortcut = { id: 's1', canonicalName: 'map' };
  jest.mocked(getShortcut).mockReturnValue(shortcut);
  draw(toMap);
  fireEvent.press(screen.getByText('Karte'));
  const params = { alreadyOpen: true, shortcut, screenId: expect.any(String) };
  expect(openStack).toHaveBeenCalledWith('ALL_SCREENS_STACK', params, 'marivo.locations.Map');

  jest.mocked(getCurrentRoute).mockReturnValue({ key: 'k', name: 'Map', params });
  fireEvent.press(screen.getByText('Karte'));
  expect(openStack).toHaveBeenCalledTimes(1);
});

test('calls the handler of a screen, and draws nothing for an unknown node', () => {
  const handler = jest.fn();
  draw({ handler });
  fireEvent.press(screen.getByText('Karte'));
  expect(handler).toHaveBeenCalledTimes(1);
  // Every object inherits toString, so a plain lookup in the mapping would find a function; only
  // own keys may count as nodes.
  draw({ handler }, 'toString');
  expect(screen.toJSON()).toBeNull();
});
