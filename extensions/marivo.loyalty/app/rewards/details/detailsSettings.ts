import {
  getAppSettings,
  getPelnaSettings,
  selectScreenConfig,
} from '~/extensions/marivo.auth/app/state/selectors';

/** How the client wants a reward's screen; the screen's own configuration wins. */
export function getDetailsSettings(state: unknown) {
  const loyalty = getPelnaSettings(state, 'loyalty');
  return {
    useStickyFooterLayout: loyalty?.bounty_details_sticky_footer_layout === true,
    shouldSkipInShopRedeemScreen: loyalty?.skip_redeem_in_shop_bounty_screen === true,
    favouriteRewardsEnabled: loyalty?.favourite_rewards === true,
    showPromoCodes: getAppSettings(state)?.show_promo_codes === true,
    ...(selectScreenConfig(state, 'bountyDetailsScreen')?.props as
      | { bountyId?: string }
      | undefined),
  };
}

export type DetailsSettings = ReturnType<typeof getDetailsSettings>;
