import { API_ENDPOINT } from '~/extensions/marivo.auth/app/const';
import { getAccessToken, getClientId } from '~/extensions/marivo.auth/app/state/selectors';
import { getJsonHeaders } from '~/extensions/marivo.pelnova/app/services/requests/getJsonHeaders';
import { resolveResponse } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import { request } from '~/platform/http';

export interface ExpiringPoints {
  sum?: number;
  activities?: { uuid: string; remaining_points: number; expiration_date: string }[];
}

/** A refusal must not read as "nothing expires", so it rejects. */
export const fetchExpiringPoints =
  () =>
  async (_dispatch: unknown, getState: () => object): Promise<ExpiringPoints> => {
    const url = `${API_ENDPOINT}/customer-relationships/${getClientId(getState())}/points-expiring/`;
    const response = await request(url, {
      headers: getJsonHeaders(getAccessToken(getState())),
    });
    return (await resolveResponse<ExpiringPoints>(response, true)).responseJson;
  };
