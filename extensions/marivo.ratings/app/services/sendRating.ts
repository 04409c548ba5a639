import type { LocationIdentifier } from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { resolveResponse } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import { sendOnce } from '~/extensions/marivo.pelnova/app/services/requests/sendOnce';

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
  const response = await sendOnce('/customer-relationships/{clientId}/ratings/', {
    method: 'POST',
    body: { comment, score, ...locationIdentifier, shop: shopId },
  });
  const { responseJson } = await resolveResponse<{ referral?: Referral }>(response, true);
  return responseJson.referral ?? {};
}
