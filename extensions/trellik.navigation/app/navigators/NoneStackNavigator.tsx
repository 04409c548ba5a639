/*
 * Draws a main layout without any menu: one child of the root shortcut fills it, through the same
 * ShortcutStack that the other layouts use for their entries. When the root has no children, a
 * small stack with a single empty screen stands in, so that a header is still drawn.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { HeaderTitle } from '../components/header/HeaderTitle';
import { ext } from '../const';
import { NoContent } from '../screens/NoContent';
import { HeaderStyles } from '../services/HeaderStyles';
import { ShortcutStack } from './createChildNavigators';
import { createCustomStackNavigators } from './customStacks';
import { getLayoutSettings, type LayoutProps } from './layout';
import { Stack } from './Stack';
import { plainRule } from './screenOptions';

/** Shows one child of the root directly, without a menu. */
export function NoneStackNavigator({ parentShortcut, hiddenShortcuts, screens }: LayoutProps) {
  const { startingScreen } = getLayoutSettings(parentShortcut);
  const { children = [] } = parentShortcut;
  // With children a and b, a starting screen of b picks b; an unknown or missing id picks a. Only
  // an empty list leaves this undefined.
  const shortcut = children.find(({ id }) => id === startingScreen) ?? children[0];
  if (!shortcut) {
    return (
      <Stack.Navigator
        screenOptions={{
          ...HeaderStyles.default,
          headerTitleAlign: 'center',
          // These children are the title text that the library passes in, not the shortcuts above.
          // No title is set, so it is the route's name, which is why that name is translated.
          headerTitle: ({ style, children }) => <HeaderTitle style={style} title={children} />,
        }}
      >
        <Stack.Screen name={I18n.t(ext('noContentScreenName'))} component={NoContent} />
      </Stack.Navigator>
    );
  }
  // The named stacks go in as further routes of the shortcut's own stack, so they open above its
  // screens. Their outer header is off because each draws its own.
  return (
    <ShortcutStack
      shortcut={shortcut}
      screenOptions={plainRule}
      hiddenShortcuts={hiddenShortcuts}
      screens={screens}
    >
      {createCustomStackNavigators(Stack, undefined, { headerShown: false })}
    </ShortcutStack>
  );
}
