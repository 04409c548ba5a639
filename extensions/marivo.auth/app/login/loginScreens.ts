import { getRegisteredStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { ext } from '../const';
import { getPelnaSettings } from '../state/selectors';

let loginScreen: string | undefined;
let registerScreen: string | undefined;

/** Chooses the login route for this run, whatever the settings say. */
export function setLoginScreenForApp(route: string) {
  loginScreen = route;
}

export function setRegisterScreenForApp(route: string) {
  registerScreen = route;
}

const isInApp = (route: string) =>
  getRegisteredStacks().some(
    ({ name, stack }) => name === ext() && stack.screens.some((screen) => screen.name === route),
  );

/** The backend may name a screen that this version of the app lacks. */
function getSetting(
  state: unknown,
  key: 'login_screen_name' | 'register_screen_name',
  fallback: string,
) {
  const name = getPelnaSettings(state, 'auth')?.[key];
  return ext(name && isInApp(ext(name)) ? name : fallback);
}

/** A login that the backend defines goes before one that it only names. */
export function getLoginScreenForApp(state: unknown) {
  if (loginScreen) return loginScreen;
  const isDefined = 'custom_authentication_screen' in (getPelnaSettings(state, 'auth') ?? {});
  return isDefined
    ? ext('CustomLoginScreen')
    : getSetting(state, 'login_screen_name', 'LoginScreen');
}

export const getRegisterScreenForApp = (state: unknown) =>
  registerScreen ?? getSetting(state, 'register_screen_name', 'RegisterScreen');
