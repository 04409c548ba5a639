import { getQueryParams } from '~/extensions/marivo.pelnova/app/services/format/text';
import { isSuccessful } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { getStore } from '~/extensions/trellik.state/app/store';
import { untilState } from '~/extensions/trellik.state/app/untilState';
import { request } from '~/platform/http';
import { isBusy } from '~/platform/resource-store';
import { API_ENDPOINT } from '../../const';
import { fetchAppSettings } from '../../services/loads';
import { getAccessToken, getClientId, getSettingsResources } from '../../state/selectors';

const JSON_HEADERS = { Accept: 'application/json', 'Content-Type': 'application/json' };

/** The settings that name the client may still be on their way, or have failed. */
async function loadClientId() {
  const { dispatch, getState } = getStore()!;
  await untilState((state) => !isBusy(getSettingsResources(state).appSettings));
  if (!getClientId(getState())) await (dispatch as AppDispatch)(fetchAppSettings());
  return getClientId(getState());
}

/** Never rejects: a request without an answer gives its error. */
async function send(path: string, query: object, options: RequestInit = {}) {
  try {
    const client = { client_id: await loadClientId() };
    return await request(`${API_ENDPOINT}${path}?${getQueryParams({ ...client, ...query })}`, {
      ...options,
      headers: { ...JSON_HEADERS, ...options.headers },
    });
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
    const body = JSON.stringify({ email });
    return { success: isSuccess(await send('/users/request-otp/', {}, { method: 'POST', body })) };
  },

  /** The code travels in the address, so no cache may keep the request. */
  async verifyOTP(email: string, otp: string): Promise<{ success: boolean; token?: string }> {
    const answer = await send('/users/verify-otp/', { email, otp }, { cache: 'no-store' });
    if (!isSuccess(answer)) return { success: false };
    try {
      return { success: true, token: (await answer.json()).pelnova_auth_token };
    } catch {
      return { success: false };
    }
  },

  updateLocale: (locale: string) =>
    send(
      '/users/profile/locale/',
      {},
      {
        method: 'PATCH',
        headers: { Authorization: `Token ${getAccessToken(getStore()?.getState())}` },
        body: JSON.stringify({ locale }),
      },
    ),
};
