/*
 * Draws the main layout as a side menu. The root shortcut's children become routes through
 * createChildNavigators, each with its own stack, and the named stacks registered for the inside
 * of the layout follow them. The menu itself is drawn by Drawer, which gets the same shortcut and
 * hidden ids as the routes.
 */
import { createDrawerNavigator } from '@react-navigation/drawer';
import { connectStyle, describeIcon, type Style } from '~/platform/kit';
import { Drawer } from '../components/menu/Drawer';
import { DRAWER, NO_SCREENS } from '../const';
import { NoScreens } from '../screens/NoScreens';
import { createChildNavigators } from './createChildNavigators';
import { createCustomStackNavigators } from './customStacks';
import { getStartingRoute, type LayoutProps } from './layout';
import { drawerRule, drawerStackRule } from './screenOptions';

/**
 * Made once at module level: made during rendering, it would be a new component each time and its
 * screens would lose their state.
 */
const Menu = createDrawerNavigator();

export const DrawerNavigator = connectStyle(DRAWER)(
  ({ parentShortcut, hiddenShortcuts, screens, style }: LayoutProps & { style: Style }) => {
    // The true hides the header of the drawer's own route, because the stack inside each entry
    // draws one by drawerRule.
    const entries = createChildNavigators(
      parentShortcut,
      Menu,
      drawerRule,
      true,
      hiddenShortcuts,
      screens,
    );
    // NO_SCREENS is declared last and unconditionally, so the navigator has a route even when
    // there are no entries and no named stacks; the library throws when it finds none.
    return (
      <Menu.Navigator
        backBehavior="firstRoute"
        initialRouteName={getStartingRoute(parentShortcut, entries)}
        screenOptions={{
          headerShown: false,
          drawerType: 'slide',
          drawerStyle: style.menu,
          overlayAccessibilityLabel: describeIcon('close'),
        }}
        drawerContent={(props) => (
          <Drawer {...props} parentShortcut={parentShortcut} hiddenShortcuts={hiddenShortcuts} />
        )}
      >
        {entries}
        {createCustomStackNavigators(Menu, { screenOptions: drawerStackRule })}
        <Menu.Screen name={NO_SCREENS} component={NoScreens} />
      </Menu.Navigator>
    );
  },
);
