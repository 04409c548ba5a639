import {
  type Call,
  callBackend,
  readJson,
} from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { isSuccessful } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { getStore } from '~/extensions/trellik.state/app/store';
import { untilState } from '~/extensions/trellik.state/app/untilState';
import { isBusy } from '~/platform/resource-store';
import { fetchAppSettings } from '../../services/loads';
import { getClientId, getSettingsResources } from '../../state/selectors';

/** The settings that name the client may still be on their way, or have failed. */
async function loadClientId() {
  const { dispatch, getState } = getStore()!;
  const isKnown = (state: unknown) => getClientId(state) !== undefined;
  await untilState((state) => isKnown(state) || !isBusy(getSettingsResources(state).appSettings));
  if (!getClientId(getState())) await (dispatch as AppDispatch)(fetchAppSettings());
  return getClientId(getState());
}

/** Never rejects: a request without an answer gives its error. */
async function send(path: string, { query, ...call }: Call) {
  try {
    const client_id = await loadClientId();
    return await callBackend(path, { ...call, query: { client_id, ...query } });
  } catch (error) {
    console.warn(`${path} got no answer`, error instanceof Error ? error.message : '');
    return error as Error;
  }
}

const isSuccess = (answer: Response | Error): answer is Response =>
  !(answer instanceof Error) && isSuccessful(answer);

/** Direct calls for the one-time code and the language of the account. */
export const otpApi = {
  async requestOTP(email: string) {
    const call: Call = { method: 'POST', token: null, body: { email } };
    return { success: isSuccess(await send('/users/request-otp/', call)) };
  },

  /** The code travels in the address, so no cache may keep the request. */
  async verifyOTP(email: string, otp: string): Promise<{ success: boolean; token?: string }> {
    const answer = await send('/users/verify-otp/', {
      query: { email, otp },
      token: null,
      cache: 'no-store',
    });
    if (!isSuccess(answer)) return { success: false };
    try {
      const { pelnova_auth_token: token } = await readJson<{ pelnova_auth_token?: string }>(answer);
      return { success: true, token };
    } catch {
      return { success: false };
    }
  },

  updateLocale: (locale: string) =>
    send('/users/profile/locale/', { method: 'PATCH', body: { locale } }),
};
