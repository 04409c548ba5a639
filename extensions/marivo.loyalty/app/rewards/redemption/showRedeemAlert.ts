/*
 * Puts a question with two buttons before a redemption: onConfirm runs when the member confirms,
 * and cancelling calls nothing.
 */
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { Alert, type AlertButton } from '~/platform/kit';
import { ext } from '../../const';
import type { Bounty } from '../../state/types';
import { getBountyRedeemAlertText, getBountyRedeemAlertTitle } from '../rewardTexts';

const text = textsOf(ext('redeemInShopBountyScreen'));

/** Asks before points are spent. */
export function showRedeemAlert(reward: Bounty, onConfirm: () => void) {
  const buttons: AlertButton[] = [
    { text: text('cancelRedeemButtonText'), style: 'cancel' },
    { text: text('confirmRedeemButtonText'), onPress: onConfirm },
  ];
  // With cancelable off, Android's back button or a tap outside does not dismiss the question.
  Alert.alert(getBountyRedeemAlertTitle(reward), getBountyRedeemAlertText(reward), buttons, {
    cancelable: false,
  });
}
