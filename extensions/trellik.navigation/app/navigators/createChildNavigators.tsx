/*
 * Turns a tree of shortcuts into nested navigators. createChildNavigators declares one route for
 * each usable child, and that route draws a ShortcutStack, which declares the shortcut's own
 * screens and calls createChildNavigators again for the next level. The layouts start this
 * recursion with a rule for the first level; deeper levels use nestedRule. On the way,
 * ShortcutStack lays the app-wide header items over the rule it was given and tells the stacks
 * below whether they stand above another.
 */
import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { Fragment, type ReactNode } from 'react';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { LocalizationContext } from '~/extensions/trellik.i18n/app/services/LocalizationContext';
import { transitionListeners } from '~/platform/device/interactions';
import { TextLimit } from '~/platform/kit';
import { TabBarItem } from '../components/menu/TabBarItem';
import { NoContent } from '../screens/NoContent';
import { HeaderStyles } from '../services/HeaderStyles';
import { additions } from '../services/navigationAdditions';
import { openShortcut } from '../services/openShortcut';
import { collectShortcutScreens, getScreenSettings } from '../services/shortcuts';
import type { HeaderItemProps, ScreenRule, Screens } from '../types';
import { keepInitialParams } from './initialParams';
import { type RouteDeclarer, Stack } from './Stack';
import { drawBackButton, drawShortcutTitle, nestedRule } from './screenOptions';
import { AboveAnotherContext, useIsAboveAnother } from './useIsAboveAnother';

/** A header outlasts a change of the language; what stands in it has to be drawn anew. */
const inLanguage = (draw: (props: HeaderItemProps) => ReactNode) => (props: HeaderItemProps) => (
  <LocalizationContext.Consumer>
    {(locale) => <Fragment key={locale}>{draw(props)}</Fragment>}
  </LocalizationContext.Consumer>
);

/** Puts the app-wide items of the backend's settings into the header. */
function withGlobalItems(
  rule: ScreenRule,
  { headerLeft, headerRight }: ReturnType<typeof additions.useHeaderItems>,
  isAboveAnother: boolean,
): ScreenRule {
  // Without app-wide items the rule is returned untouched, and with it the rule's own left side.
  if (!headerLeft && !headerRight) return rule;
  // canGoBack covers screens further up in this stack; isAboveAnother covers the first screen of a
  // stack that was itself opened above something.
  const isBelow = ({ canGoBack }: HeaderItemProps) => canGoBack || isAboveAnother;
  // The left side depends on the position: at the bottom, the rule's item and the app-wide one
  // stand together; further up, a back button replaces both. An app-wide right item replaces the
  // rule's at either place.
  return (screen) => {
    const options = rule(screen);
    return {
      ...options,
      headerLeft: (props) => (isBelow(props) ? drawBackButton(props) : options.headerLeft?.(props)),
      headerLeftAddition: (props) => (isBelow(props) ? null : headerLeft?.(props)),
      ...(headerRight && { headerRight: inLanguage(headerRight) }),
    };
  };
}

interface ShortcutStackProps {
  shortcut: Shortcut;
  /**
   * Applies to this shortcut's own screens; the stacks of its children get nestedRule.
   */
  screenOptions: ScreenRule;
  hiddenShortcuts: string[];
  screens: Screens;
  /** Further routes of the stack. */
  children?: ReactNode;
}

/** A shortcut's own stack: its extension's screens and a stack for each of its children. */
export function ShortcutStack({
  shortcut,
  screenOptions,
  hiddenShortcuts,
  screens,
  children,
}: ShortcutStackProps) {
  // May be undefined, in which case the library starts with the first declared route.
  const firstScreen = shortcut.screens?.[0]?.canonicalName;
  const declared = collectShortcutScreens(shortcut, screens);
  // Both hooks have to run before the early return below, so that their order is the same at every
  // render.
  const isAboveAnother = useIsAboveAnother();
  const globalItems = additions.useHeaderItems();
  // A shortcut without drawable screens shows NoContent alone; neither its children's stacks nor
  // the further routes are declared then.
  if (declared.length === 0) return <NoContent />;

  return (
    <AboveAnotherContext value={isAboveAnother}>
      <Stack.Navigator
        initialRouteName={firstScreen}
        screenOptions={withGlobalItems(screenOptions, globalItems, isAboveAnother)}
        screenListeners={transitionListeners}
      >
        {declared.map((name) => (
          <Stack.Screen
            key={name}
            name={name}
            getComponent={() => screens[name]}
            options={{ headerTitle: drawShortcutTitle(shortcut), ...HeaderStyles.default }}
            initialParams={keepInitialParams(shortcut, name, () => ({
              screenSettings: getScreenSettings(shortcut, name),
              isFirstScreen: name === firstScreen,
              ...(name === firstScreen && { shortcut }),
            }))}
          />
        ))}
        {createChildNavigators(shortcut, Stack, nestedRule, true, hiddenShortcuts, screens)}
        {children}
      </Stack.Navigator>
    </AboveAnotherContext>
  );
}

/**
 * The declarations of a shortcut's children for its navigator: each child has a stack of its own,
 * and its tab where the navigator is a tab bar.
 */
export function createChildNavigators(
  shortcut: Shortcut,
  Navigator: RouteDeclarer,
  screenOptions: ScreenRule,
  nested: boolean,
  hiddenShortcuts: string[],
  screens: Screens,
  extraOptions: object = {},
) {
  // Settings of the parent's first screen, that is of the layout, shared by all its tabs. They are
  // spread first, so the props set by name win.
  const layoutSettings = shortcut.screens?.[0]?.settings;
  // A plain function and not a component, because navigators accept only screens, groups and
  // fragments as direct children. An array also lets the tab bar count and cut the routes. Of one
  // child with screens, one with only an action, one with neither and one hidden, the first two
  // remain.
  return (shortcut.children ?? [])
    .filter((child) => child.screens?.length || child.action)
    .filter((child) => !hiddenShortcuts.includes(child.id))
    .map((child) => {
      // Serves as route name and key, so it has to be present and unique among the routes of one
      // navigator.
      const name = child.navigationCanonicalName!;
      // extraOptions come last and can override headerShown. nested is true where the stack inside
      // draws the header, which avoids a second one above it.
      const options = {
        headerTitle: drawShortcutTitle(shortcut),
        headerShown: !nested,
        tabBarAccessibilityLabel: name,
        // Takes the place of the library's whole button. Label and selection are read from the
        // props it would have received, while a press goes to openShortcut, so a child with only
        // an action can have a tab too.
        tabBarButton: (button: BottomTabBarButtonProps) => (
          <TextLimit value={1}>
            <TabBarItem
              {...layoutSettings}
              accessibilityLabel={button['aria-label']}
              selected={button['aria-selected']}
              shortcut={child}
              onPress={openShortcut}
            />
          </TextLimit>
        ),
        ...extraOptions,
      };
      // The content is a function, so a child's stack is built when its route is drawn and not for
      // the whole tree at once.
      return (
        <Navigator.Screen key={name} name={name} options={options}>
          {() => (
            <ShortcutStack
              shortcut={child}
              screenOptions={screenOptions}
              hiddenShortcuts={hiddenShortcuts}
              screens={screens}
            />
          )}
        </Navigator.Screen>
      );
    });
}
