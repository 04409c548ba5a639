import { API_ENDPOINT } from '~/extensions/marivo.auth/app/const';
import { getAccessToken, getClientId } from '~/extensions/marivo.auth/app/state/selectors';
import { getJsonHeaders } from '~/extensions/marivo.pelnova/app/services/requests/getJsonHeaders';
import type { LocationIdentifier } from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { resolveResponse } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import { getStore } from '~/extensions/trellik.state/app/store';
import { request } from '~/platform/http';

export interface Rating {
  comment?: string;
  score: number;
  locationIdentifier: LocationIdentifier;
  shopId?: string | number;
}

/** Addresses of the client's pages on other review sites. */
export interface Referral {
  google?: string;
  facebook?: string;
}

/** Sends a rating; rejects with the answer when the backend refuses it. */
export async function sendRating({
  comment,
  score,
  locationIdentifier,
  shopId,
}: Rating): Promise<Referral> {
  const state = getStore()!.getState();
  const response = await request(
    `${API_ENDPOINT}/customer-relationships/${getClientId(state)}/ratings/`,
    {
      method: 'POST',
      headers: getJsonHeaders(getAccessToken(state)),
      body: JSON.stringify({ comment, score, ...locationIdentifier, shop: shopId }),
    },
  );
  return (await resolveResponse(response, true)).responseJson.referral ?? {};
}
