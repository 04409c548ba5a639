/*
 * Plays Google's login with the answer of the simulated device. Storage holds only a mark that
 * someone is signed in, never the token.
 */
import { answerSignIn, record } from '../device/simulated-device';
import AsyncStorage from '../device/storage';

const SIGNED_IN_KEY = 'device:google';

export const statusCodes = { SIGN_IN_CANCELLED: 'SIGN_IN_CANCELLED' };

export function configure(options: { webClientId: string; iosClientId?: string }) {
  record('google', 'configure', options);
}
export const hasPlayServices = async () => true;

export async function signIn() {
  // Comes before the mark, so an answer that throws leaves none. A missing token becomes null, and
  // the login still counts.
  const { idToken = null } = answerSignIn<{ idToken?: string }>('google');
  await AsyncStorage.setItem(SIGNED_IN_KEY, '1');
  return { idToken };
}

export const isSignedIn = async () => (await AsyncStorage.getItem(SIGNED_IN_KEY)) === '1';

export async function signOut() {
  record('google', 'signOut');
  await AsyncStorage.removeItem(SIGNED_IN_KEY);
}
