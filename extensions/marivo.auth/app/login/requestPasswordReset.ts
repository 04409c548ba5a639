import {
  isSuccessful,
  resolveResponse,
} from '~/extensions/marivo.pelnova/app/services/requests/responses';
import { request } from '~/platform/http';
import { API_ENDPOINT } from '../const';

/** `unknown`: no account has the address. */
export type PasswordResetResult = 'sent' | 'unknown' | 'failed';

export async function requestPasswordReset(
  email: string,
  clientId = '',
): Promise<PasswordResetResult> {
  try {
    const response = await request(`${API_ENDPOINT}/clients/${clientId}/request-password-reset/`, {
      method: 'POST',
      headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
      body: JSON.stringify({ email }),
    });
    if (!isSuccessful(response)) return 'failed';
    // An accepted request need not have a body.
    const answer = await resolveResponse(response).catch(() => undefined);
    return answer?.responseJson?.code === 'NO_EMAIL_FOUND' ? 'unknown' : 'sent';
  } catch (error) {
    console.warn('Attempt to send password reset email failed: ', error);
    return 'failed';
  }
}
