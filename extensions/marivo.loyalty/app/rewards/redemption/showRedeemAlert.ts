import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Alert, type AlertButton } from '~/platform/kit';
import { ext } from '../../const';
import type { Bounty } from '../../state/types';
import { getBountyRedeemAlertText, getBountyRedeemAlertTitle } from '../rewardTexts';

const text = (key: string): string => I18n.t(ext(`redeemInShopBountyScreen.${key}`));

/** Asks before points are spent. */
export function showRedeemAlert(reward: Bounty, onConfirm: () => void) {
  const buttons: AlertButton[] = [
    { text: text('cancelRedeemButtonText'), style: 'cancel' },
    { text: text('confirmRedeemButtonText'), onPress: onConfirm },
  ];
  Alert.alert(getBountyRedeemAlertTitle(reward), getBountyRedeemAlertText(reward), buttons, {
    cancelable: false,
  });
}
