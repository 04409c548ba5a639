/*
 * Decides whether the member is asked before a reward is activated or redeemed, and puts the
 * question. The two functions don't call each other: the caller checks first and then passes its
 * action as onConfirm, which cancelling leaves uncalled.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Alert } from '~/platform/kit';
import { ext } from '../../const';
import type { Bounty } from '../../state/types';
import { getBountyActivateAlertText, getBountyActivateAlertTitle } from '../rewardTexts';

/** Whether the member has to confirm that a reward is activated or redeemed. */
export function shouldShowConfirmationDialog(reward?: Bounty | null) {
  if (!reward || Object.keys(reward).length === 0 || reward.is_activated) return false;
  // A missing setting asks, whereas an unknown value falls to the default and doesn't.
  switch (reward.show_confirmation_dialog ?? 'always') {
    case 'always':
      return true;
    case 'points_consumed':
      // Both conditions count: 5 needed points without consume_points ask nothing.
      return reward.consume_points === true && (reward.needed_points ?? 0) > 0;
    default:
      return false;
  }
}

export function showActivateAlert(reward: Bounty, onConfirm: () => void) {
  Alert.alert(getBountyActivateAlertTitle(reward), getBountyActivateAlertText(reward), [
    { text: I18n.t(ext('bountyDetailsScreen.cancelActivateButtonText')), style: 'cancel' },
    { text: I18n.t(ext('bountyDetailsScreen.confirmActivateButtonText')), onPress: onConfirm },
  ]);
}
