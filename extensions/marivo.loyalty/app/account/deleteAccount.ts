import { setAccountEnding } from '~/extensions/marivo.auth/app/start/createSessionWatch';
import { callBackend } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { isSuccessful } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import { hasNetwork } from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';

/** Of servers in between, which don't know what the backend has done. */
const GATEWAY_ERRORS = [502, 504];

/** Logins with a try that nobody has answered: the account may be gone, and then refuses them. */
const unanswered = new Set<string | null>();

async function send(accessToken: string | null): Promise<boolean> {
  const call = { method: 'DELETE', token: accessToken } as const;
  const response = await callBackend('/users/delete/', call).catch((error) => {
    unanswered.add(accessToken);
    throw error;
  });
  if (GATEWAY_ERRORS.includes(response.status)) unanswered.add(accessToken);
  return isSuccessful(response) || (response.status === 401 && unanswered.has(accessToken));
}

/** Whether the backend has deleted the account of the login. */
export async function deleteAccount(accessToken: string | null): Promise<boolean> {
  let isDeleted = false;
  try {
    if (!(await hasNetwork())) return false;
    setAccountEnding(true);
    isDeleted = await send(accessToken).catch(() => send(accessToken));
  } catch (error) {
    console.warn('The account could not be deleted', error);
  }
  // The logout that follows ends this run of the app.
  setAccountEnding(isDeleted);
  return isDeleted;
}
