/*
 * Asks the backend for a password reset e-mail and reduces every outcome to one of three results,
 * so that callers need no error handling of their own.
 */
import { callBackend } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import {
  isSuccessful,
  resolveResponse,
} from '~/extensions/marivo.pelnova/app/services/requests/responses';

/** `unknown`: no account has the address. */
export type PasswordResetResult = 'sent' | 'unknown' | 'failed';

export async function requestPasswordReset(email: string): Promise<PasswordResetResult> {
  try {
    const response = await callBackend('/clients/{clientId}/request-password-reset/', {
      method: 'POST',
      token: null,
      body: { email },
    });
    if (!isSuccessful(response)) return 'failed';
    // An accepted request need not have a body.
    const answer = await resolveResponse<{ code?: string }>(response).catch(() => undefined);
    // Only this code means an unknown address. An accepted answer with another code, or with no
    // readable body, counts as sent.
    return answer?.responseJson?.code === 'NO_EMAIL_FOUND' ? 'unknown' : 'sent';
  } catch (error) {
    console.warn('Attempt to send password reset email failed: ', error);
    return 'failed';
  }
}
