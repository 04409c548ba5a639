import { openInBottomModal } from '~/extensions/marivo.pelnova/app/services/globalModals';
import type { LocationIdentifier } from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { getStore } from '~/extensions/trellik.state/app/store';
import { isQuotaReached } from './ratingRequests';

interface PromptParams {
  locationIdentifier?: LocationIdentifier;
  /** Starts with the feedback text, without the question. */
  showInternalFeedback?: boolean;
}

/** Asks the member how they like the app, unless they have been asked often enough. */
export async function triggerAppReviewPrompt(params: PromptParams = {}) {
  if (await isQuotaReached(params.locationIdentifier)) return;
  getStore()!.dispatch(openInBottomModal('RatingPicker', { ...params }));
}
