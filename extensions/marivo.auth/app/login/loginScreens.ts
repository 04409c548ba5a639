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

const getSetting = (
  state: object,
  key: 'login_screen_name' | 'register_screen_name',
  fallback: string,
) => ext(getPelnaSettings(state, 'auth')?.[key] || fallback);

export const getLoginScreenForApp = (state: object) =>
  loginScreen ?? getSetting(state, 'login_screen_name', 'LoginScreen');

export const getRegisterScreenForApp = (state: object) =>
  registerScreen ?? getSetting(state, 'register_screen_name', 'RegisterScreen');
