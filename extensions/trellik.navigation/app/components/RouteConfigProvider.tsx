/*
 * Prepares screens and shortcuts, then draws the navigation container with the tree inside.
 * Screens are decorated once at the first render; shortcuts are registered and normalized in the
 * useOnOpen callback, and the tree waits for them, the start-up queue and the scroll driver. When
 * the container is ready, a short timer reports it to the store. Route changes raise the press
 * shield, and the hardware back button goes through navigationRef.
 */
import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { Animated } from 'react-native';
import { useSelector } from 'react-redux';
import {
  getAppInitQueueComplete,
  getHiddenShortcuts,
} from '~/extensions/trellik.application/app/state/selectors';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { shieldFromPresses } from '~/platform/device/press-shield';
import { ScrollDriverProvider, ToastHost, useOnOpen } from '~/platform/kit';
import { NavigationTree } from '../navigators/NavigationTree';
import { NoContent } from '../screens/NoContent';
import { BackHandlerAndroid } from '../services/BackHandlerAndroid';
import { createGlobalDecorator, decorateScreens } from '../services/Decorators';
import { getCurrentRoute, navigationRef } from '../services/navigation';
import { normalizeShortcuts } from '../services/normalizeShortcuts';
import { registerShortcutScreens } from '../services/registerShortcutScreens';
import { addMissingScreens } from '../services/shortcuts';
import { useNavigationTheme } from '../services/useNavigationTheme';
import { setNavigationInitialized } from '../state/actions';
import type { Screens } from '../types';
import type { NavBarSettings } from './header/HeaderBackground';
import { NavigationStylesProvider } from './NavigationStylesProvider';
import { StatusBarSpacer } from './StatusBarSpacer';

/** The first tab is drawn before the work begins that waits for navigation. */
const TWO_FRAMES = 32;

interface RouteConfigProviderProps {
  screens: Screens;
  /** All shortcuts of the configuration in one list. */
  shortcuts: Shortcut[];
  firstShortcut?: Shortcut;
  navBarSettings: NavBarSettings;
}

/** The library's own report would write out the parameters, which may hold anything. */
function reportUnhandledMove({ payload }: { payload?: object }) {
  // An action without a name in its payload, such as going back, gives "There is no screen to go
  // back to"; a move to an unknown "Foo" gives "There is no screen Foo".
  const name = payload && 'name' in payload ? payload.name : undefined;
  console.warn(`There is no screen ${name ?? 'to go back to'}`);
}

function goBackOnHardwareButton() {
  // isReady comes first, since the ref can be asked only once the container is mounted. False
  // tells that the press was not used here.
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

/** Decorated screens and named shortcuts, made once; they also become modal screens. */
function useRoutes({ screens, shortcuts, firstShortcut }: RouteConfigProviderProps) {
  // The initializer runs only once, so later changes of screens or shortcuts don't reach the
  // decorated set. The global decorator is created before the screens are decorated.
  const [decoratedScreens] = useState(() => {
    createGlobalDecorator();
    return decorateScreens(addMissingScreens(screens, shortcuts, NoContent));
  });
  // Undefined until the shortcuts are registered, which holds back the whole tree.
  const [namedShortcuts, setNamedShortcuts] = useState<Shortcut[]>();
  useOnOpen(() => {
    // The first shortcut is left out here: of a, b and c with a first, only b and c are
    // registered. The normalized list below still has all three.
    registerShortcutScreens(
      shortcuts.filter(({ id }) => id !== firstShortcut?.id),
      decoratedScreens,
    );
    setNamedShortcuts(normalizeShortcuts(shortcuts));
  });
  return { decoratedScreens, namedShortcuts };
}

/** What the last press opened may lie where a second one would hit it. */
function useShieldAfterMoves() {
  // A ref, because the returned function is made anew at each render while the last key must
  // outlast them, and a change of it needs no drawing.
  const shown = useRef(getCurrentRoute()?.key);
  return () => {
    const key = getCurrentRoute()?.key;
    // State changes that leave the same route in front, such as new parameters, keep its key and
    // raise no shield.
    if (key === shown.current) return;
    shown.current = key;
    shieldFromPresses();
  };
}

/** Turns the configuration's menu into the navigator tree, once the start-up queue is complete. */
export function RouteConfigProvider(props: RouteConfigProviderProps) {
  const { decoratedScreens, namedShortcuts } = useRoutes(props);
  // Comes from ScrollDriverProvider through onDriverChange, so that provider must be drawn even
  // while its content is still missing.
  const [animationDriver, setAnimationDriver] = useState<Animated.Value>();
  const hiddenShortcuts = useSelector(getHiddenShortcuts);
  const isQueueComplete = useSelector(getAppInitQueueComplete);
  const theme = useNavigationTheme();
  const dispatch = useAppDispatch();

  const shieldAfterMove = useShieldAfterMoves();

  // Asked last: screens and open menus have added theirs later.
  useEffect(() => {
    // The handler lives outside the component, so adding and removing get the same function.
    BackHandlerAndroid.addListener(goBackOnHardwareButton);
    return () => BackHandlerAndroid.removeListener(goBackOnHardwareButton);
  }, []);

  return (
    <ScrollDriverProvider onDriverChange={setAnimationDriver}>
      {namedShortcuts && isQueueComplete && animationDriver && (
        <NavigationStylesProvider
          animationDriver={animationDriver}
          navBarSettings={props.navBarSettings}
        >
          <StatusBarSpacer />
          <NavigationContainer
            ref={navigationRef}
            theme={theme}
            navigationInChildEnabled
            documentTitle={{ enabled: false }}
            onUnhandledAction={reportUnhandledMove}
            onStateChange={shieldAfterMove}
            onReady={() => setTimeout(() => dispatch(setNavigationInitialized()), TWO_FRAMES)}
          >
            <NavigationTree
              firstShortcut={props.firstShortcut}
              shortcuts={namedShortcuts}
              screens={decoratedScreens}
              hiddenShortcuts={hiddenShortcuts}
            />
          </NavigationContainer>
          <ToastHost />
        </NavigationStylesProvider>
      )}
    </ScrollDriverProvider>
  );
}
