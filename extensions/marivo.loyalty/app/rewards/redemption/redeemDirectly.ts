/*
 * Redeems a reward with one request that carries nothing but its id, and tells the outcome in an
 * alert. The question beforehand is a separate step: redeemDirectly sends at once, so a caller
 * that wants a confirmation passes the dispatch to showRedeemAlert as onConfirm. After a success
 * the alert is opened first and the reload of points and rewards is dispatched behind it. A
 * refusal or an error ends with an alert alone, without a reload or a call of onFinish.
 */
import {
  type LocationIdentifier,
  loyaltyApi,
} from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import { Alert, type AlertButton } from '~/platform/kit';
import { ext } from '../../const';
import {
  fetchBounties,
  fetchCustomerRelationship,
  fetchFilteredBounties,
} from '../../state/actions';
import type { Bounty } from '../../state/types';
import { getBountyRedeemAlertText, getBountyRedeemAlertTitle } from '../rewardTexts';

const details = (key: string): string => I18n.t(ext(`bountyDetailsScreen.${key}`));
const inShop = (key: string): string => I18n.t(ext(`redeemInShopBountyScreen.${key}`));

export function showRedeemAlert(reward: Bounty, onConfirm: () => void) {
  const buttons: AlertButton[] = [
    { text: inShop('cancelRedeemButtonText'), style: 'cancel' },
    { text: inShop('confirmRedeemButtonText'), onPress: onConfirm },
  ];
  Alert.alert(getBountyRedeemAlertTitle(reward), getBountyRedeemAlertText(reward), buttons, {
    cancelable: false,
  });
}

/** Loads what a redemption changes. */
export const reloadAfterRedemption = () => (dispatch: AppDispatch) => {
  afterInteractions(() => {
    dispatch(fetchCustomerRelationship());
    dispatch(fetchFilteredBounties());
    dispatch(fetchBounties());
  });
};

/** Redeems a reward without asking for shop, options or quantity, and tells the outcome. */
export const redeemDirectly =
  (reward: Bounty, onFinish: (event: LocationIdentifier) => void) =>
  async (dispatch: AppDispatch) => {
    try {
      const answer = await loyaltyApi.redeemBounty({ bounty_id: reward.id });
      if (answer.success) {
        // An answer without a fetched_bounty is still a success; the event then carries an empty
        // id.
        const event = { fetched_bounty_id: answer.fetched_bounty?.id ?? '' };
        const button = { text: 'OK', onPress: () => onFinish(event) };
        Alert.alert(
          details('alertBountyRedeemedTitle'),
          details('alertBountyRedeemedMessage'),
          [button],
          {
            cancelable: false,
          },
        );
        // Does not wait for the OK button, as Alert.alert returns at once.
        dispatch(reloadAfterRedemption());
        return;
      }
      // Only this code has a text of its own; other unsuccessful answers share the general one.
      const isRefused = answer.code === 'BOUNTY_NOT_REDEEMABLE';
      Alert.alert(
        inShop('alertErrorTitle'),
        inShop(isRefused ? 'alertBountyNotRedeemable' : 'alertBountyNotValid'),
      );
    } catch {
      // The error is swallowed here, so the promise resolves after a failed request too.
      console.debug('The reward could not be redeemed');
      Alert.alert(inShop('alertErrorTitle'), inShop('alertErrorMessage'));
    }
  };
