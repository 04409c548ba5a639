import { setAccountEnding } from '~/extensions/marivo.auth/app/start/createSessionWatch';
import { callBackend } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { isSuccessful } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import { hasNetwork } from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';

/** Whether the backend has deleted the account of the login. */
export async function deleteAccount(accessToken: string | null): Promise<boolean> {
  const send = () => callBackend('/users/delete/', { method: 'DELETE', token: accessToken });
  let isDeleted = false;
  try {
    if (!(await hasNetwork())) return false;
    setAccountEnding(true);
    // Without an answer the account may be gone: then its login is refused.
    const response = await send().catch(async () => {
      const answer = await send();
      return answer.status === 401 ? { status: 204 } : answer;
    });
    isDeleted = isSuccessful(response);
  } catch (error) {
    console.warn('The account could not be deleted', error);
  }
  // The logout that follows ends this run of the app.
  setAccountEnding(isDeleted);
  return isDeleted;
}
