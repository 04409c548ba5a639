import { setAccountEnding } from '~/extensions/marivo.auth/app/start/createSessionWatch';
import { callBackend } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { isSuccessful } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import { hasNetwork } from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';
import { onReconnect } from '~/platform/device/network';

/**
 * What became of the account. refused: perhaps the backend no longer takes the login, which may be
 * since an earlier run of the app has deleted it; the session's check tells. unknown: nobody has
 * answered.
 */
export type Deletion = 'deleted' | 'refused' | 'failed' | 'unknown';

/** Of servers in between, which don't know what the backend has done. */
const GATEWAY_ERRORS = [502, 504];

/** Milliseconds for which the member waits for the network. */
const LONGEST_WAIT = 10_000;

/** Logins with a try that nobody has answered: the account may be gone, and then refuses them. */
const unanswered = new Set<string | null>();

async function send(accessToken: string | null): Promise<Deletion> {
  const call = { method: 'DELETE', token: accessToken } as const;
  const response = await callBackend('/users/delete/', call).catch((error) =>
    console.warn('Nobody says whether the account is deleted', error),
  );
  if (!response || GATEWAY_ERRORS.includes(response.status)) {
    unanswered.add(accessToken);
    return 'unknown';
  }
  if (isSuccessful(response)) return 'deleted';
  const mayBeGone = unanswered.has(accessToken);
  if (response.status === 401) return mayBeGone ? 'deleted' : 'refused';
  return response.status === 403 || (response.status === 404 && mayBeGone) ? 'refused' : 'failed';
}

async function waitForNetwork() {
  if (await hasNetwork()) return;
  await new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      network.remove();
      resolve();
    };
    const timer = setTimeout(end, LONGEST_WAIT);
    const network = onReconnect(end);
  });
}

/** Deletes the account of the login. Never rejects. */
export async function deleteAccount(accessToken: string | null): Promise<Deletion> {
  if (!(await hasNetwork())) return 'failed';
  setAccountEnding(true);
  let deletion = await send(accessToken);
  if (deletion === 'unknown') {
    await waitForNetwork();
    deletion = await send(accessToken);
  }
  // The logout that follows ends this run of the app.
  setAccountEnding(deletion === 'deleted');
  return deletion;
}
