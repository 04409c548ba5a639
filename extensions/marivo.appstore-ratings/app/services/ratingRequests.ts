import { API_ENDPOINT } from '~/extensions/marivo.auth/app/const';
import { getAccessToken } from '~/extensions/marivo.auth/app/state/selectors';
import { getQueryParams } from '~/extensions/marivo.pelnova/app/services/format/text';
import { getJsonHeaders } from '~/extensions/marivo.pelnova/app/services/requests/getJsonHeaders';
import type { LocationIdentifier } from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { getStore } from '~/extensions/trellik.state/app/store';
import { isReviewAvailable, requestReview } from '~/platform/device/review';
import { request } from '~/platform/http';

const URL = `${API_ENDPOINT}/customer-relationships/app-ratings`;

/** Once a member has answered, the app asks no more until its next start. */
let isBlocked = false;

const getHeaders = () => getJsonHeaders(getAccessToken(getStore()!.getState()));

/** Whether the member has been asked often enough; without an answer the app doesn't ask. */
export async function isQuotaReached(locationIdentifier: LocationIdentifier = {}) {
  if (isBlocked) return true;
  try {
    const query = getQueryParams({ ...locationIdentifier });
    const url = `${URL}/status/${query && `?${query}`}`;
    const { quota_reached: isReached = true } = await (
      await request(url, { headers: getHeaders() })
    ).json();
    return Boolean(isReached);
  } catch (error) {
    console.warn('The rating quota could not be read', error);
    return true;
  }
}

async function track(type: string, locationIdentifier: LocationIdentifier, comment?: string) {
  isBlocked = true;
  const body = JSON.stringify({ type, comment, ...locationIdentifier });
  try {
    await request(`${URL}/review/`, { method: 'POST', headers: getHeaders(), body });
  } catch (error) {
    console.warn('The rating could not be reported', error);
  }
}

/** Asks for a review in the store's own dialog. */
export async function triggerAppRating(locationIdentifier: LocationIdentifier = {}) {
  if (await isQuotaReached(locationIdentifier)) return;
  try {
    if ((await isReviewAvailable()) && (await requestReview()))
      await track('appstore_rating', locationIdentifier);
  } catch (error) {
    console.warn('The store took no review', error);
  }
}

/** Sends the member's words to the client; null: the question itself was skipped. */
export const trackInternalFeedback = (
  comment: string | null = null,
  locationIdentifier: LocationIdentifier = {},
) =>
  comment === null
    ? track('skipped_internal_feedback', locationIdentifier)
    : track('internal_feedback', locationIdentifier, comment);
