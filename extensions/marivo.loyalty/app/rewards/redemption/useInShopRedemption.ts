import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { getPelnaSettings, getUser } from '~/extensions/marivo.auth/app/state/selectors';
import {
  type LocationIdentifier,
  loyaltyApi,
} from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { useSingleRun } from '~/extensions/marivo.pelnova/app/services/useSingleRun';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import { Alert } from '~/platform/kit';
import { askForReviewAfterRedemption } from '../../collecting/askForReview';
import { ext } from '../../const';
import { performReload } from '../../shared/performReload';
import { addPreferredShop } from '../../state/actions';
import type { Bounty, PromoRecord } from '../../state/types';
import { startVoucher } from '../codes/voucher';
import { shouldShowConfirmationDialog } from '../details/confirmation';
import { goBackToFirst } from './goBackToFirst';
import { showRedeemAlert } from './redeemDirectly';
import {
  formatVariations,
  getBountyVariations,
  initVariationsState,
  isSelectionComplete,
} from './variations';

/** A shop as the picker gives it. */
interface ChosenShop {
  id: string | number;
  name?: string;
}

/** Where the member may have come from, the likeliest first. */
const ORIGINS = [
  ext('BountyListScreen'),
  'marivo.locations.LoyaltyPlaceDetails',
  ext('LoyaltyScreen'),
];

const text = (key: string): string => I18n.t(ext(`redeemInShopBountyScreen.${key}`));
const alert = (title: string, message: string) => Alert.alert(text(title), text(message));

/** What the member chooses for a redemption in a shop, and the redemption itself. */
export function useInShopRedemption(bounty: Bounty, navigation: any) {
  const dispatch = useAppDispatch();
  const settings = useSelector((state) => getPelnaSettings(state, 'loyalty')) ?? {};
  const user = useSelector(getUser);
  const [groups] = useState(() => getBountyVariations(bounty).filter(({ random }) => !random));
  const [variations, setVariations] = useState(() => initVariationsState(groups));
  const [quantity, setQuantity] = useState(1);
  const [shop, setShop] = useState<ChosenShop>();
  const [isRedeemed, setIsRedeemed] = useState(false);
  const { isRunning, run } = useSingleRun();
  const [event, setEvent] = useState<LocationIdentifier>({});
  const [result, setResult] = useState<{ codes?: PromoRecord; isVoucher?: boolean }>({});

  // The voucher's time runs from the answer on: a member who has left would not see it.
  useEffect(() => {
    if (!isRunning) return;
    return navigation.addListener('beforeRemove', (removal: any) => removal.preventDefault());
  }, [isRunning, navigation]);

  const needsShop = bounty.require_shop_when_redeemed === true && !bounty.shop;
  const hasQuantities = settings.enable_reward_quantities === true;

  const showResult = async (answer: any) => {
    setEvent({ fetched_bounty_id: answer.fetched_bounty?.id ?? '' });
    setIsRedeemed(true);
    if (answer.promo_code && answer.fetched_bounty) {
      setResult({ codes: answer.fetched_bounty });
    } else {
      await startVoucher(bounty, answer.fetched_bounty, shop?.name);
      setResult({ isVoucher: true });
    }
    afterInteractions(() => {
      const hasShopPoints = settings.location_point_pool_enabled ?? false;
      // The loads report their own failures in the state.
      dispatch(performReload(hasShopPoints, bounty.shop?.id)).catch(() => undefined);
    });
  };

  const redeemNow = async () => {
    if (needsShop && shop && user) dispatch(addPreferredShop(shop, user));
    if (!isSelectionComplete(variations)) {
      alert('missingVariationTitle', 'missingVariationMessage');
      return;
    }
    const chosen = formatVariations(variations);
    try {
      const answer = await loyaltyApi.redeemBounty({
        bounty_id: bounty.id,
        ...(hasQuantities && { quantity }),
        ...(needsShop && { shop: shop?.id }),
        ...(chosen.length > 0 && { variations: chosen }),
      });
      if (answer.success) {
        await showResult(answer);
        return;
      }
      const isRefused = answer.code === 'BOUNTY_NOT_REDEEMABLE';
      alert('alertErrorTitle', isRefused ? 'alertBountyNotRedeemable' : 'alertBountyNotValid');
    } catch {
      console.debug('Error redeeming bounty: no readable answer');
      alert('alertErrorTitle', 'alertErrorMessage');
    }
  };

  return {
    settings,
    groups,
    variations,
    setVariations,
    quantity,
    setQuantity,
    shop,
    setShop,
    needsShop,
    hasQuantities,
    isRunning,
    isRedeemed,
    result,
    redeem() {
      if (needsShop && !shop) alert('alertShopRequired.title', 'alertShopRequired.text');
      else if (shouldShowConfirmationDialog(bounty)) showRedeemAlert(bounty, () => run(redeemNow));
      else run(redeemNow);
    },
    finish() {
      setResult({});
      dispatch(askForReviewAfterRedemption(event));
      goBackToFirst(navigation, ORIGINS);
    },
  };
}
