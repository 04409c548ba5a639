/*
 * Checks that signIn on iPhones refuses until configure has been given an iosClientId. The second
 * configure replaces what the first one left, so their order matters.
 */
import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { configure, signIn } from './google';
import { device } from './simulated-device';

jest.mock('@react-native-google-signin/google-signin', () => ({
  statusCodes: {},
  GoogleSignin: {
    configure: jest.fn(),
    signIn: jest.fn(async () => ({ type: 'success', data: { idToken: 'gina' } })),
  },
}));

test('without an id of its own, an iPhone app never opens the login that would end it', async () => {
  device.set({ os: 'ios' });
  configure({ webClientId: 'web' });
  await expect(signIn()).rejects.toThrow();
  // The rejection alone would not show that the package was left untouched.
  expect(GoogleSignin.signIn).not.toHaveBeenCalled();

  configure({ webClientId: 'web', iosClientId: 'phones.apps.googleusercontent.com' });
  expect(await signIn()).toEqual({ idToken: 'gina' });
});
