import type * as ratings from '~/extensions/marivo.appstore-ratings/app/services/triggerAppReviewPrompt';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import type { LocationIdentifier } from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';

/** Long enough for the member to be back where they came from. */
const DELAY = 1000;

/** Asks how the member likes the app, unless that was asked often enough. */
export function askForReview(locationIdentifier: LocationIdentifier) {
  const { triggerAppReviewPrompt } = (getExtension('marivo.appstore-ratings') ?? {}) as Partial<
    typeof ratings
  >;
  triggerAppReviewPrompt?.({ locationIdentifier });
}

/** The same after a redemption, where the client wants that. */
export const askForReviewAfterRedemption =
  (locationIdentifier: LocationIdentifier) => (_dispatch: unknown, getState: () => object) => {
    const settings = getPelnaSettings(getState(), 'appstore-ratings');
    if (settings?.prompt_after_reward_redeem !== true) return;
    setTimeout(() => askForReview(locationIdentifier), DELAY);
  };
