import {
  getAppSettings,
  getPelnaSettings,
  selectScreenConfig,
} from '~/extensions/marivo.auth/app/state/selectors';
import type { RatingSettings } from '../../collecting/askForReview';

/** What the client's settings can say of this screen alone, in place of whole groups of settings. */
interface ScreenProps {
  bountyId?: string;
  appSettings?: { show_promo_codes?: boolean };
  appStoreRatingsExtensionSettings?: RatingSettings;
}

/** How the client wants a reward's screen; the screen's own configuration wins. */
export function getDetailsSettings(state: unknown) {
  const loyalty = getPelnaSettings(state, 'loyalty');
  const configured: ScreenProps = selectScreenConfig(state, 'bountyDetailsScreen')?.props ?? {};
  const {
    appSettings = getAppSettings(state),
    appStoreRatingsExtensionSettings,
    ...own
  } = configured;
  return {
    useStickyFooterLayout: loyalty?.bounty_details_sticky_footer_layout === true,
    shouldSkipInShopRedeemScreen: loyalty?.skip_redeem_in_shop_bounty_screen === true,
    favouriteRewardsEnabled: loyalty?.favourite_rewards === true,
    showPromoCodes: appSettings?.show_promo_codes === true,
    ratings: appStoreRatingsExtensionSettings,
    ...own,
  };
}

export type DetailsSettings = ReturnType<typeof getDetailsSettings>;
