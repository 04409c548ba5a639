/*
 * Checks which login and register routes the settings lead to, down to the defaults for names that
 * the app has no screen for.
 */
import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import { registerAuthNavigator } from '../navigator';
import { getLoginScreenForApp, getRegisterScreenForApp } from './loginScreens';

// The lookup accepts a name only if a registered stack holds it, so this has to run before the
// cases.
registerAuthNavigator();

test.each([
  [{}, 'LoginScreen', 'RegisterScreen'],
  [
    { login_screen_name: 'EmailLoginScreen', register_screen_name: 'GroupedRegisterScreen' },
    'EmailLoginScreen',
    'GroupedRegisterScreen',
  ],
  [
    { login_screen_name: 'FaceLoginScreen', register_screen_name: 'FaceRegisterScreen' },
    'LoginScreen',
    'RegisterScreen',
  ],
])('with %j members log in at %s and sign up at %s', (auth, login, register) => {
  const state = createAppStore({ settings: { auth } }).getState();
  expect(getLoginScreenForApp(state)).toBe(`marivo.auth.${login}`);
  expect(getRegisterScreenForApp(state)).toBe(`marivo.auth.${register}`);
});
