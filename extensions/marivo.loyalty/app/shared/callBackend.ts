import { API_ENDPOINT } from '~/extensions/marivo.auth/app/const';
import { getAccessToken, getClientId } from '~/extensions/marivo.auth/app/state/selectors';
import { getJsonHeaders } from '~/extensions/marivo.pelnova/app/services/requests/getJsonHeaders';
import { request } from '~/platform/http';

/**
 * A call whose answer only its caller wants. It is judged by its body, whatever the status;
 * rejects without an answer, or with one that is no JSON. "{client}" in the path stands for the
 * loyalty client.
 */
export const callBackend =
  <Answer = any>(method: 'GET' | 'POST' | 'PATCH', path: string, body?: object) =>
  async (_dispatch: unknown, getState: () => object): Promise<Answer> => {
    const clientId = encodeURIComponent(getClientId(getState()) ?? '');
    const response = await request(`${API_ENDPOINT}${path.replace('{client}', clientId)}`, {
      method,
      headers: getJsonHeaders(getAccessToken(getState())),
      body: body && JSON.stringify(body),
    });
    return response.json();
  };
