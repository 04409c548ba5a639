/*
 * Builds the whole tree of navigators. The outer stack has two routes: the app itself and, above
 * it, the modal screens. Inside the first, RootStack picks the main layout by the first screen of
 * the root shortcut and puts the fallback screens and the named root stacks beside it. The same
 * screens and hidden ids are handed down unchanged, so each layout works from the same data.
 */
import { TransitionPresets } from '@react-navigation/stack';
import { type ComponentType, Fragment } from 'react';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { transitionListeners } from '~/platform/device/interactions';
import { StatusBar } from '~/platform/kit';
import { AboveSystemBar } from '../components/AboveSystemBar';
import {
  DRAWER,
  GRID_STACK,
  MODAL,
  NO_CONTENT,
  NO_SCREENS,
  NONE,
  ROOT_STACK,
  TAB_BAR,
} from '../const';
import { NoContent } from '../screens/NoContent';
import { NoScreens } from '../screens/NoScreens';
import { HeaderStyles } from '../services/HeaderStyles';
import type { Screens } from '../types';
import { createRootCustomStackNavigators } from './customStacks';
import { DrawerNavigator } from './DrawerNavigator';
import type { LayoutProps } from './layout';
import { ModalNavigator } from './ModalNavigator';
import { NoneStackNavigator } from './NoneStackNavigator';
import { LayoutStack } from './Stack';
import { StackNavigator } from './StackNavigator';
import { TabBarNavigator } from './TabBarNavigator';

/**
 * Keyed by the canonical name of the root shortcut's first screen, which also serves as the
 * route's name. Any other name falls back to StackNavigator.
 */
const LAYOUTS: Record<string, ComponentType<LayoutProps>> = {
  [TAB_BAR]: TabBarNavigator,
  [DRAWER]: DrawerNavigator,
  [NONE]: NoneStackNavigator,
};

interface NavigationTreeProps {
  /**
   * Only its id is used; the shortcut that gets drawn is looked up in shortcuts.
   */
  firstShortcut?: Shortcut;
  shortcuts: Shortcut[];
  screens: Screens;
  hiddenShortcuts: string[];
}

/** The main layout that the root shortcut asks for, with the root stacks beside it. */
function RootStack({ firstShortcut, shortcuts, ...menu }: NavigationTreeProps) {
  // Undefined when there is no first shortcut or its id isn't in the list. The layout's route is
  // then left out, and NO_SCREENS becomes the first route and so the one shown.
  const root = shortcuts.find(({ id }) => id === firstShortcut?.id);
  const layout = root?.screens?.[0]?.canonicalName;
  // An undefined layout finds no entry either, which the type assertion only hides from the
  // compiler. Such a fallback is registered as GRID_STACK below, not under the screen's own name.
  const Layout = LAYOUTS[layout!] ?? StackNavigator;
  // The tab bar adds the bottom inset to its own height, so a frame around it would keep that room
  // free twice. The other layouts leave it to AboveSystemBar.
  const Frame = Layout === TabBarNavigator ? Fragment : AboveSystemBar;
  return (
    <LayoutStack.Navigator
      screenOptions={{ headerShown: false }}
      screenListeners={transitionListeners}
    >
      {root && layout ? (
        <LayoutStack.Screen name={LAYOUTS[layout] ? layout : GRID_STACK}>
          {() => (
            <Frame>
              <Layout {...menu} parentShortcut={root} />
            </Frame>
          )}
        </LayoutStack.Screen>
      ) : null}
      <LayoutStack.Screen name={NO_SCREENS} component={NoScreens} />
      <LayoutStack.Screen name={NO_CONTENT} component={NoContent} />
      {createRootCustomStackNavigators(LayoutStack)}
    </LayoutStack.Navigator>
  );
}

/** Everything that navigation can show. */
export function NavigationTree(props: NavigationTreeProps) {
  // ROOT_STACK is declared first and is therefore the initial route. The preset comes after
  // presentation, so modals slide in from the right instead of using the modal animation.
  return (
    <>
      <StatusBar
        animated
        barStyle={HeaderStyles.statusBarStyle}
        backgroundColor={HeaderStyles.default?.headerStyle?.backgroundColor}
      />
      <LayoutStack.Navigator
        screenListeners={transitionListeners}
        screenOptions={{
          headerShown: false,
          presentation: 'modal',
          ...TransitionPresets.SlideFromRightIOS,
        }}
      >
        <LayoutStack.Screen name={ROOT_STACK}>{() => <RootStack {...props} />}</LayoutStack.Screen>
        <LayoutStack.Screen name={MODAL}>
          {() => (
            <AboveSystemBar>
              <ModalNavigator screens={props.screens} />
            </AboveSystemBar>
          )}
        </LayoutStack.Screen>
      </LayoutStack.Navigator>
    </>
  );
}
