import { TransitionPresets } from '@react-navigation/stack';
import { ModalScreens } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import type { ScreenComponent, Screens } from '~/extensions/trellik.navigation/app/types';
import { withDisabledBackButton } from './components/withDisabledBackButton';
import { ext, NAV_APP_SCREENS_STACK } from './const';
import { modalScreens, screens } from './screens';

/** In the order of the stack; the first one opens when none is named. */
const STACK_SCREENS: (keyof typeof screens)[] = [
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
/** These two handle the way back themselves. */
const UNWRAPPED_SCREENS = ['EmailVerificationScreen', 'FraudScreen'];

const addedLoginScreens: { name: string; component: ScreenComponent }[] = [];

/** Puts a login screen of another extension in front of the stack, before the app has mounted. */
export function registerLoginScreen(name: string, component: ScreenComponent) {
  addedLoginScreens.push({ name, component: withDisabledBackButton(component) });
}

export function registerAuthNavigator(rootStack = false) {
  const ownScreens = STACK_SCREENS.map((name) => ({
    name: ext(name),
    component: UNWRAPPED_SCREENS.includes(name)
      ? screens[name]
      : withDisabledBackButton(screens[name]),
  }));
  NavigationStacks.registerNavigationStack({
    name: ext(),
    rootStack,
    screens: [...addedLoginScreens, ...ownScreens],
    screenOptions: { ...TransitionPresets.SlideFromRightIOS },
  });
}

export function registerAuthModalScreens() {
  const { SetupScreen, ...others } = modalScreens;
  ModalScreens.registerModalScreens([
    ...Object.entries(others).map(([name, component]) => ({ name: ext(name), component })),
    { name: ext('SetupScreen'), component: withDisabledBackButton(SetupScreen) },
  ]);
}

/** Any screen of the app can be opened in this stack by its name, without the decorators. */
export function registerAllScreensNavigatorStack(allScreens: Screens) {
  NavigationStacks.registerNavigationStack({
    name: NAV_APP_SCREENS_STACK,
    screens: Object.entries(allScreens).map(([name, component]) => ({ name, component })),
  });
}
