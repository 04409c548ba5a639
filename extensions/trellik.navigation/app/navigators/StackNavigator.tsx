/*
 * Draws the main layout used when the root shortcut asks for neither tabs, drawer nor a bare
 * child. The root's first screen is the folder and the stack's first route; the root's children
 * and the inner named stacks are declared after it and slide in above. Only the folder shows this
 * navigator's header, as the other stacks bring their own.
 */
import { TransitionPresets } from '@react-navigation/stack';
import { transitionListeners } from '~/platform/device/interactions';
import { NoContent } from '../screens/NoContent';
import { HeaderStyles } from '../services/HeaderStyles';
import { createChildNavigators } from './createChildNavigators';
import { createCustomStackNavigators } from './customStacks';
import { keepInitialParams } from './initialParams';
import { getLayoutSettings, type LayoutProps } from './layout';
import { Stack } from './Stack';
import { drawShortcutTitle, nestedRule } from './screenOptions';

/**
 * Name of the folder's route and also the key under which its initial parameters are kept for the
 * root shortcut.
 */
const ROOT_LAYOUT = 'root_layout';

/** Starts with a folder; the folder's items open above it. */
export function StackNavigator({ parentShortcut, hiddenShortcuts, screens }: LayoutProps) {
  // A folder whose screen isn't among the given screens shows NoContent.
  const folderScreen = parentShortcut.screens?.[0]?.canonicalName ?? '';
  // The folder is the initial route because it is declared first. Its own options turn the header
  // back on, as a screen's options win over the navigator's. For the children, false alone would
  // show a header, but the extra options passed last hide it again.
  return (
    <Stack.Navigator
      screenListeners={transitionListeners}
      screenOptions={{
        headerShown: false,
        ...HeaderStyles.default,
        ...TransitionPresets.SlideFromRightIOS,
        headerTitleAlign: 'center',
      }}
    >
      <Stack.Screen
        name={ROOT_LAYOUT}
        component={screens[folderScreen] ?? NoContent}
        options={{ headerShown: true, headerTitle: drawShortcutTitle(parentShortcut) }}
        initialParams={keepInitialParams(parentShortcut, ROOT_LAYOUT, () => ({
          shortcut: parentShortcut,
          screenSettings: getLayoutSettings(parentShortcut),
          isRootScreen: true,
        }))}
      />
      {createChildNavigators(parentShortcut, Stack, nestedRule, false, hiddenShortcuts, screens, {
        headerShown: false,
      })}
      {createCustomStackNavigators(Stack)}
    </Stack.Navigator>
  );
}
