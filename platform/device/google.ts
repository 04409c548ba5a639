import {
  GoogleSignin,
  statusCodes as packageCodes,
} from '@react-native-google-signin/google-signin';
import { afterModals } from '../device/leaving-modals';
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

export async function signIn(): Promise<{ idToken: string | null }> {
  // Google's own package would end the app.
  if (os() === 'ios' && !hasIosClient)
    throw new Error('This build has no id for Google on iPhones');
  await afterModals();
  const answer = await GoogleSignin.signIn();
  if (answer.type === 'cancelled') {
    throw Object.assign(new Error('Sign-in cancelled'), { code: statusCodes.SIGN_IN_CANCELLED });
  }
  return { idToken: answer.data.idToken };
}

export const isSignedIn = async (): Promise<boolean> => GoogleSignin.hasPreviousSignIn();
export async function signOut(): Promise<void> {
  await GoogleSignin.signOut();
}
