/*
 * Gathers what the screen of one reward needs: flags for what is running, listed or missing, and
 * the actions behind its buttons. On opening, it reports the view and loads the lists those flags
 * depend on. Redeeming leads to the shipping screen, the in-shop screen or straight to the order,
 * by the kind of reward and the settings. Direct redemptions and activations go through the same
 * run, so isBusy covers both, and they share finish as the way out once there is something to
 * leave for.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { dispatchRewardViewEvent } from '~/extensions/marivo.pelnova/app/services/optionalAnalytics';
import type { LocationIdentifier } from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { useOrderList } from '~/extensions/marivo.pelnova/app/services/requests/orderLists';
import { useLoadWhenDue } from '~/extensions/marivo.pelnova/app/services/requests/useLoadWhenDue';
import { useSingleRun } from '~/extensions/marivo.pelnova/app/services/useSingleRun';
import { leaveScreen } from '~/extensions/trellik.navigation/app/services/leaveScreen';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import type { Navigation } from '~/extensions/trellik.navigation/app/types';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { getListState } from '~/platform/resource-store';
import { askForReviewAfterRedemption } from '../../collecting/askForReview';
import { ext } from '../../const';
import {
  fetchActivatedPromoBounties,
  fetchFavouriteRewards,
  fetchFilteredBounties,
} from '../../state/actions';
import {
  getActivatedPromoBounties,
  getFavouriteRewards,
  getFilteredBounties,
  selectRewardById,
} from '../../state/selectors';
import type { Bounty } from '../../state/types';
import { goBackToFirst, isOpenBelow } from '../redemption/goBackToFirst';
import { redeemReward } from '../redemption/redeemReward';
import { showRedeemAlert } from '../redemption/showRedeemAlert';
import { rewardList } from '../rewardList';
import { isApiRedemption, rewardTypes } from '../rewardRecord';
import { showPaidReward } from '../vouchers/paidReward';
import { findPromoRecord } from '../vouchers/promoRecord';
import { useRunningVoucher } from '../vouchers/useRunningVoucher';
import { activateReward } from './activateReward';
import { shouldShowConfirmationDialog, showActivateAlert } from './confirmation';
import type { DetailsSettings } from './detailsSettings';
import { isFavourite } from './favouriteReward';

const LIST_SCREEN = ext('BountyListScreen');

/** What a reward's screen can do with it. */
export function useRewardDetails(
  reward: Bounty,
  settings: DetailsSettings,
  navigation: Navigation,
) {
  const dispatch = useAppDispatch();
  const hasVoucher = useRunningVoucher(reward, navigation);
  const favourites = useSelector(getFavouriteRewards);
  // Undefined unless the activated promo rewards hold a record for this reward; showActivatedCodes
  // depends on it.
  const activated = findPromoRecord(useSelector(getActivatedPromoBounties), reward);
  const listed = useSelector((state) => getFilteredBounties(state));
  const isListed = useSelector((state) => selectRewardById(state, reward.id) !== undefined);
  const { isRunning: isBusy, run } = useSingleRun();

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opened reward
  useEffect(() => {
    dispatchRewardViewEvent(reward.id, reward.name);
    // An activated promo code reward has codes to show, and this request brings the list in which
    // activated is looked up. Other rewards do without it.
    if (reward.is_activated && reward.reward_type === rewardTypes.PROMO_CODE) {
      dispatch(fetchActivatedPromoBounties());
    }
  }, []);

  // Only the filtered lists tell whether such a reward can be activated.
  const needsListing = isApiRedemption(reward);
  useLoadWhenDue(getFilteredBounties, fetchFilteredBounties, needsListing);
  useLoadWhenDue(getFavouriteRewards, fetchFavouriteRewards, settings.favouriteRewardsEnabled);
  // Must choose by the same condition as isMissing below, or a retry would load a list other than
  // the one that failed.
  const loadMissing = () =>
    dispatch(needsListing ? fetchFilteredBounties() : fetchFavouriteRewards());
  // A listed reward is not missing even if a later load of the lists failed; an unlisted one is
  // missing only after a failure, not while loading. Where the listing is needed, failed
  // favourites are not reported. Otherwise they count if favourites are enabled.
  const isMissing = needsListing
    ? !isListed && getListState(listed) === 'failed'
    : settings.favouriteRewardsEnabled && getListState(favourites) === 'failed';

  // The review is asked for only when the reward list is not open below this screen. Going back
  // happens either way, and comes last.
  const finish = (event: LocationIdentifier) => {
    if (!isOpenBelow(navigation, LIST_SCREEN)) {
      dispatch(askForReviewAfterRedemption(event, settings.ratings));
    }
    goBackToFirst(navigation, [LIST_SCREEN]);
  };

  const isDelivered = reward.shipping || reward.instant;
  // Shipping and instant rewards keep their own screen whatever the setting says: with
  // shouldSkipInShopRedeemScreen on, a shipping reward still opens RedeemShippingRewardScreen.
  const isRedeemedHere = !isDelivered && settings.shouldSkipInShopRedeemScreen;
  // Called on every render, with undefined where it is not wanted, because a hook must not be
  // called conditionally.
  useOrderList(isRedeemedHere ? rewardList : undefined);
  const redeemNow = () => run(() => dispatch(redeemReward({ reward, way: 'direct' }, finish)));

  // The order of the branches matters: delivery is ruled out first, then the in-shop screen, and
  // only a reward redeemed right here can ask for confirmation.
  const redeem = () => {
    if (isDelivered) {
      navigateTo(ext('RedeemShippingRewardScreen'), { bounty: reward });
    } else if (!isRedeemedHere) {
      navigateTo(ext('RedeemInShopBountyScreen'), { bounty: reward });
    } else if (shouldShowConfirmationDialog(reward)) {
      showRedeemAlert(reward, redeemNow);
    } else {
      redeemNow();
    }
  };

  // Codes end in finish, with the id of the activated record, so a review may be asked for. A mere
  // message just leaves the screen. The confirmation comes before this call, so run starts only
  // after the member has agreed.
  const activateNow = () =>
    run(() =>
      dispatch(
        activateReward(reward, {
          codes: (recordId) => finish({ activated_bounty_id: recordId }),
          message: () => leaveScreen(navigation),
        }),
      ),
    );

  return {
    isListed,
    /** Loads again what the action depends on; nothing while that is there. */
    loadMissing: isMissing ? loadMissing : undefined,
    hasVoucher,
    isBusy,
    isFavourite: settings.favouriteRewardsEnabled ? isFavourite(favourites, reward) : undefined,
    activated,
    redeem,
    activate() {
      if (shouldShowConfirmationDialog(reward)) showActivateAlert(reward, activateNow);
      else activateNow();
    },
    // Does nothing while no activated record is known.
    showActivatedCodes: () => activated && dispatch(showPaidReward({ reward, codes: activated })),
    // Closing the voucher also leaves the details screen, unlike closing the activated codes
    // above, which passes no onClose.
    showVoucher: () => dispatch(showPaidReward({ reward, onClose: () => leaveScreen(navigation) })),
  };
}
