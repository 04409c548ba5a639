/*
 * Signs out of Google if a session is open, after handing over the current client ids. A failure
 * ends as a warning, so the promise still resolves and the logout that waits for it goes on.
 */
import type { SettingsGroup } from '~/extensions/marivo.auth/app/state/settings';
import { isSignedIn, signOut } from '~/platform/device/google';
import { configureGoogleSignIn } from './configureGoogleSignIn';

/** The next login with Google asks for the account again. */
export async function closeGoogleSession(authSettings?: SettingsGroup<'auth'>) {
  try {
    const isMemberSignedIn = await isSignedIn();
    configureGoogleSignIn(authSettings);
    if (isMemberSignedIn) await signOut();
  } catch (error) {
    console.warn('The Google session could not be closed', error);
  }
}
