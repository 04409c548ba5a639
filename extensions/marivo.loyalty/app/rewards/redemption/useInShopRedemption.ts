/*
 * Holds the state of the screen on which a reward is redeemed in a shop, and runs the redemption.
 * redeem checks the shop, asks for confirmation where the reward calls for it, and passes
 * redeemNow to run; redeemNow checks the options, builds the order and leaves the telling of the
 * outcome to redeemReward. The member is taken back to an earlier screen only when they close what
 * was shown.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { getUser } from '~/extensions/marivo.auth/app/state/selectors';
import { useOrderList } from '~/extensions/marivo.pelnova/app/services/requests/orderLists';
import { useSingleRun } from '~/extensions/marivo.pelnova/app/services/useSingleRun';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import type { Navigation } from '~/extensions/trellik.navigation/app/types';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Alert } from '~/platform/kit';
import { askForReviewAfterRedemption } from '../../collecting/askForReview';
import { ext } from '../../const';
import { addPreferredShop } from '../../state/actions';
import type { Bounty } from '../../state/types';
import { shouldShowConfirmationDialog } from '../details/confirmation';
import { rewardList } from '../rewardList';
import { getCustomerRelationshipPoints } from '../rewardRecord';
import { showPaidReward } from '../vouchers/paidReward';
import { useRunningVoucher } from '../vouchers/useRunningVoucher';
import { goBackToFirst } from './goBackToFirst';
import type { Order } from './order';
import { redeemReward } from './redeemReward';
import { showRedeemAlert } from './showRedeemAlert';
import { useRewardOptions } from './useRewardOptions';

/** Where the member may have come from, the likeliest first. */
const ORIGINS = [
  ext('BountyListScreen'),
  'marivo.locations.LoyaltyPlaceDetails',
  ext('LoyaltyScreen'),
];

const alert = (title: string, message: string) => {
  const text = textsOf(ext('redeemInShopBountyScreen'));
  Alert.alert(text(title), text(message));
};

/** What the member chooses for a redemption in a shop, and the redemption itself. */
export function useInShopRedemption(reward: Bounty, navigation: Navigation) {
  const dispatch = useAppDispatch();
  const user = useSelector(getUser);
  // Random groups are filtered out, so they neither hold up isComplete nor get sent. The points
  // cap the quantity: 250 points at a price of 100 allow floor(2.5) = 2.
  const options = useRewardOptions(
    reward,
    ({ random }) => !random,
    getCustomerRelationshipPoints(reward),
  );
  const [shop, setShop] = useState<Order['shop']>();
  const [isRedeemed, setIsRedeemed] = useState(false);
  const { isRunning, run } = useSingleRun();
  const hasVoucher = useRunningVoucher(reward, navigation);
  useOrderList(rewardList);

  // Whoever goes back would find the reward as if it had not been redeemed.
  useEffect(() => {
    // Blocks the removal of the screen only during a run; the returned function unsubscribes the
    // listener as soon as isRunning changes.
    if (!isRunning) return;
    return navigation.addListener('beforeRemove', (removal) => removal.preventDefault());
  }, [isRunning, navigation]);

  const leave = () => goBackToFirst(navigation, ORIGINS);
  // A reward that comes with its own shop does not ask for one.
  const needsShop = reward.require_shop_when_redeemed === true && !reward.shop;

  const redeemNow = async () => {
    if (needsShop && shop && user) dispatch(addPreferredShop(shop, user));
    if (!options.isComplete) {
      alert('missingVariationTitle', 'missingVariationMessage');
      return;
    }
    // getOrderFields leaves out a quantity or shop that is undefined, so the request names them
    // only where the member had that choice.
    const order: Order = {
      reward,
      way: 'inShop',
      quantity: options.hasQuantities ? options.quantity : undefined,
      variations: options.variations,
      shop: needsShop ? shop : undefined,
    };
    // Called when the member closes the paid reward, not when the answer arrives.
    const finish = (event: object) => {
      dispatch(askForReviewAfterRedemption(event));
      leave();
    };
    // redeemReward gives false for a refused, failed or unclear redemption, and does not reject.
    setIsRedeemed(await dispatch(redeemReward(order, finish)));
  };

  return {
    options,
    shop,
    setShop,
    needsShop,
    isRunning,
    isRedeemed,
    /** One that was paid for since this screen was opened, perhaps on another one. */
    hasVoucher,
    // Passes no codes, and closing it leaves without asking for a review, since no new redemption
    // has taken place.
    showVoucher: () => dispatch(showPaidReward({ reward, onClose: leave })),
    // A missing shop is reported before the confirmation. In the dialog case run is called from
    // onConfirm, so a cancelled question starts nothing.
    redeem() {
      if (needsShop && !shop) alert('alertShopRequired.title', 'alertShopRequired.text');
      else if (shouldShowConfirmationDialog(reward)) showRedeemAlert(reward, () => run(redeemNow));
      else run(redeemNow);
    },
  };
}
