import { callBackend } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { isSuccessful } from '~/extensions/marivo.pelnova/app/services/requests/responses';

/** Whether the backend has deleted the account of the login. */
export async function deleteAccount(accessToken: string | null): Promise<boolean> {
  try {
    const response = await callBackend('/users/delete/', { method: 'DELETE', token: accessToken });
    return isSuccessful(response);
  } catch (error) {
    console.warn('The account could not be deleted', error);
    return false;
  }
}
