import { callBackend } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import type { LocationIdentifier } from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { isReviewAvailable, requestReview } from '~/platform/device/review';

const PATH = '/customer-relationships/app-ratings';

/** Once a member has answered, the app asks no more until its next start. */
let isBlocked = false;

/** Whether the member has been asked often enough; without an answer the app doesn't ask. */
export async function isQuotaReached(locationIdentifier: LocationIdentifier = {}) {
  if (isBlocked) return true;
  try {
    const query = { ...locationIdentifier };
    const response = await callBackend(`${PATH}/status/`, { query });
    // Null is an answer too: only without the field nobody knows.
    const { quota_reached: isReached = true } = await response.json();
    return Boolean(isReached);
  } catch (error) {
    console.warn('The rating quota could not be read', error);
    return true;
  }
}

async function track(type: string, locationIdentifier: LocationIdentifier, comment?: string) {
  isBlocked = true;
  const body = { type, comment, ...locationIdentifier };
  try {
    await callBackend(`${PATH}/review/`, { method: 'POST', body });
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
