import {
  GoogleSignin,
  statusCodes as packageCodes,
} from '@react-native-google-signin/google-signin';
import { inTime } from '../device/in-time';
import { afterModals } from '../device/leaving-modals';
import AsyncStorage from '../device/storage';
import { os } from '../device/system';

/** The `code` of a failure that the member caused by closing the account choice. */
export const statusCodes: { SIGN_IN_CANCELLED: string } = packageCodes;

interface Clients {
  webClientId: string;
  /** Of iPhones; Android finds its own by the app's signature. */
  iosClientId?: string;
}

let hasIosClient = false;

export function configure(clients: Clients): void {
  hasIosClient = Boolean(clients.iosClientId);
  GoogleSignin.configure(clients);
}

/** Rejects when the phone lacks the Google services. */
export const hasPlayServices = (): Promise<boolean> => GoogleSignin.hasPlayServices();

/** Is there while the account has to go: Google's services may answer late, or not at all. */
const UNWANTED_KEY = 'device:google-account-unwanted';

async function removeAccount() {
  await AsyncStorage.setItem(UNWANTED_KEY, '1').catch(() => undefined);
  await GoogleSignin.signOut();
  await AsyncStorage.removeItem(UNWANTED_KEY);
}

export const signOut = (): Promise<void> => inTime(removeAccount());

export async function signIn(): Promise<{ idToken: string | null }> {
  // Google's own package would end the app.
  if (os() === 'ios' && !hasIosClient)
    throw new Error('This build has no id for Google on iPhones');
  // Android takes the account that is still signed in, whoever asks.
  if (await AsyncStorage.getItem(UNWANTED_KEY).catch(() => null)) await signOut();
  await afterModals();
  const answer = await GoogleSignin.signIn();
  if (answer.type === 'cancelled') {
    throw Object.assign(new Error('Sign-in cancelled'), { code: statusCodes.SIGN_IN_CANCELLED });
  }
  return { idToken: answer.data.idToken };
}

export const isSignedIn = async (): Promise<boolean> => GoogleSignin.hasPreviousSignIn();
