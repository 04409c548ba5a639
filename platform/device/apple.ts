import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';
import { afterModals } from '../device/leaving-modals';

export interface AppleSignIn {
  /** Apple's own id of the account. */
  user: string;
  identityToken: string | null;
  fullName: { givenName: string | null; familyName: string | null } | null;
}

/** Apple's own numbers for the failures of the system's sheet. */
const codes: Record<string, string> = {
  ERR_REQUEST_CANCELED: '1001',
  ERR_INVALID_RESPONSE: '1002',
  ERR_REQUEST_NOT_HANDLED: '1003',
  ERR_REQUEST_FAILED: '1004',
};

/** Asks for e-mail address and name. A failure carries Apple's error number as `code`. */
export async function signIn(): Promise<AppleSignIn> {
  try {
    await afterModals();
    const { user, identityToken, fullName } = await signInAsync({
      requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
    });
    return { user, identityToken, fullName };
  } catch (error) {
    const { code, message } = error as { code?: string; message?: string };
    throw Object.assign(new Error(message), { code: codes[code ?? ''] ?? '1000' });
  }
}
