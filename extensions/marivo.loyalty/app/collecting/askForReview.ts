import type * as ratings from '~/extensions/marivo.appstore-ratings/app/services/triggerAppReviewPrompt';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import type { SettingsGroups } from '~/extensions/marivo.auth/app/state/settings';
import type { LocationIdentifier } from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';

/** Long enough for the member to be back where they came from. */
const DELAY = 1000;

export type RatingSettings = Partial<SettingsGroups['appstore-ratings']>;

/** Asks how the member likes the app, unless that was asked often enough. */
export function askForReview(locationIdentifier: LocationIdentifier) {
  const { triggerAppReviewPrompt } = (getExtension('marivo.appstore-ratings') ?? {}) as Partial<
    typeof ratings
  >;
  triggerAppReviewPrompt?.({ locationIdentifier });
}

/** The same after a redemption, where the client wants that. */
export const askForReviewAfterRedemption =
  (locationIdentifier: LocationIdentifier, settings?: RatingSettings) =>
  (_dispatch: unknown, getState: () => object) => {
    const ratings = settings ?? getPelnaSettings(getState(), 'appstore-ratings');
    if (ratings?.prompt_after_reward_redeem !== true) return;
    setTimeout(() => askForReview(locationIdentifier), DELAY);
  };
