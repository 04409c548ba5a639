import { NavigationContainer } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { Text } from '~/platform/kit';
import { ext } from '../const';
import { NavigationTree } from '../navigators/NavigationTree';
import { NoContent } from '../screens/NoContent';
import { createNavigatonStyles } from '../services/HeaderStyles';
import { navigationRef } from '../services/navigation';
import { normalizeShortcuts } from '../services/normalizeShortcuts';
import { addMissingScreens } from '../services/shortcuts';
import type { ScreenProps, Screens } from '../types';
import { createShortcut } from './createShortcut';

/**
 * The reducer returns this object for each action, so dispatching changes nothing; hiding
 * therefore works through the hiddenShortcuts property and not through the store.
 */
const state = {
  'trellik.application': { hiddenShortcuts: [] },
  'trellik.navigation': { navigationInitialized: true },
};

/** A screen that shows its route's name. */
export const NamedScreen = ({ route }: ScreenProps) => <Text>{route.name}</Text>;

/** The menu of a root shortcut with the given layout; every extension has three screens. */
export function renderMenu(
  layout: string,
  children: Shortcut[],
  { settings = {}, screens = {} }: { settings?: object; screens?: Screens } = {},
) {
  // These fields replace the defaults of createShortcut, so the root's only screen is the layout,
  // not test.root.First.
  const root = createShortcut('root', {
    screens: [{ canonicalType: layout, canonicalName: layout, settings }],
    children,
  });
  // A child with the id "a" gets test.a.First, test.a.Second and test.a.Third. The caller's
  // screens are spread after these and win under the same name.
  const allScreens = Object.fromEntries(
    children.flatMap(({ id }) =>
      ['First', 'Second', 'Third'].map((name) => [`test.${id}.${name}`, NamedScreen]),
    ),
  );
  // Supplies the minimal header theme ahead of the first render.
  createNavigatonStyles({
    theme: { [ext('NavigationBar')]: { container: {}, title: {}, icon: { color: 'black' } } },
    navBarSettings: {},
  });
  const shortcuts = normalizeShortcuts([root, ...children]);
  // Only the hidden list differs between calls; root, shortcuts and child screens are the same
  // objects, so a rerender is an update for the same menu.
  const draw = (hiddenShortcuts: string[]) => (
    <Provider store={createStore(() => state)}>
      <NavigationContainer ref={navigationRef} navigationInChildEnabled>
        <NavigationTree
          firstShortcut={root}
          shortcuts={shortcuts}
          screens={addMissingScreens({ ...allScreens, ...screens }, shortcuts, NoContent)}
          hiddenShortcuts={hiddenShortcuts}
        />
      </NavigationContainer>
    </Provider>
  );
  const view = render(draw([]));
  // Each call replaces the list: hide('a') and then hide('b') leaves only b hidden, and hide()
  // shows all again.
  return { ...view, hide: (...ids: string[]) => view.rerender(draw(ids)) };
}
