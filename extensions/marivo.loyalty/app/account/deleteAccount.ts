import { API_ENDPOINT } from '~/extensions/marivo.auth/app/const';
import { getJsonHeaders } from '~/extensions/marivo.pelnova/app/services/requests/getJsonHeaders';
import { isSuccessful } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import { request } from '~/platform/http';

/** Whether the backend has deleted the account of the login. */
export async function deleteAccount(accessToken: string | null): Promise<boolean> {
  try {
    const response = await request(`${API_ENDPOINT}/users/delete/`, {
      method: 'DELETE',
      headers: getJsonHeaders(accessToken),
    });
    return isSuccessful(response);
  } catch (error) {
    console.warn('The account could not be deleted', error);
    return false;
  }
}
