import {
  GoogleSignin,
  statusCodes as packageCodes,
} from '@react-native-google-signin/google-signin';
import { afterModals } from '../device/leaving-modals';

/** The `code` of a failure that the member caused by closing the account choice. */
export const statusCodes: { SIGN_IN_CANCELLED: string } = packageCodes;

export const configure = (options: { webClientId: string }): void =>
  GoogleSignin.configure(options);

/** Rejects when the phone lacks the Google services. */
export const hasPlayServices = (): Promise<boolean> => GoogleSignin.hasPlayServices();

export async function signIn(): Promise<{ idToken: string | null }> {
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
