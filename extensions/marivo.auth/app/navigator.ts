import { TransitionPresets } from '@react-navigation/stack';
import { NAV_APP_SCREENS_STACK } from '~/extensions/trellik.navigation/app/const';
import { getSubject } from '~/extensions/trellik.navigation/app/services/getSubject';
import { ModalScreens } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { listScreens } from '~/extensions/trellik.navigation/app/services/shortcuts';
import type { ScreenComponent, Screens } from '~/extensions/trellik.navigation/app/types';
import { lazyRecord } from '~/platform/app-builder';
import { withDisabledBackButton } from './components/withDisabledBackButton';
import { ext } from './const';
import { layOutGuarded } from './guard/loginRequired';
import * as screens from './screens';
import * as modalScreens from './screens/modalScreens';

/** In the order of the stack; the first one opens when none is named. */
const STACK_SCREENS = [
  'LoginScreen',
  'CardLoginScreen',
  'EmailLoginScreen',
  'CustomLoginScreen',
  'RegisterScreen',
  'GroupedRegisterScreen',
  'EmailVerificationScreen',
  'FraudScreen',
  'SelectLanguageScreen',
  'UserMergeScreen',
  'PasswordResetScreen',
  'TOSScreen',
  'OTPScreen',
];

const wrapScreens = (from: Screens, names: string[]) =>
  lazyRecord(names, (name) => withDisabledBackButton(from[name]));

const addedLoginScreens: { name: string; component: ScreenComponent }[] = [];

/** Puts a login screen of another extension in front of the stack, before the app has mounted. */
export function registerLoginScreen(name: string, component: ScreenComponent) {
  addedLoginScreens.push({ name, component: withDisabledBackButton(component) });
}

export function registerAuthNavigator(rootStack = false) {
  const ownScreens = wrapScreens(screens, STACK_SCREENS);
  NavigationStacks.registerNavigationStack({
    name: ext(),
    rootStack,
    screens: [...addedLoginScreens, ...listScreens(ownScreens, ext)],
    navigatorOptions: { screenLayout: layOutGuarded },
    screenOptions: { ...TransitionPresets.SlideFromRightIOS },
  });
}

export function registerAuthModalScreens() {
  const screens = wrapScreens(modalScreens, Object.keys(modalScreens));
  ModalScreens.registerModalScreens(listScreens(screens, ext));
}

/** Any screen of the app can be opened in this stack by its name, without the decorators. */
export function registerAllScreensNavigatorStack(allScreens: Screens) {
  NavigationStacks.registerNavigationStack({
    name: NAV_APP_SCREENS_STACK,
    screens: listScreens(allScreens),
    getId: getSubject,
  });
}
