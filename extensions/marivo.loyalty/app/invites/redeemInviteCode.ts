import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import {
  type InviteAnswer,
  loyaltyApi,
} from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import {
  mayHaveArrived,
  showUnanswered,
} from '~/extensions/marivo.pelnova/app/services/requests/sendOnce';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import { errorMessages, errorTitles } from '../shared/errorTexts';
import { performReload } from '../shared/performReload';
import { setInviteCodeRedeemed } from '../state/actions';

/** Texts and whether the points are there already. */
function getSuccess({ points = 0, code }: InviteAnswer) {
  if (!points) return { texts: 'friendInviteCongrats', reloads: true };
  if (code === 'INVITE_NEEDS_EMAIL_VERIFICATION') {
    return { texts: 'friendInviteCongratsNeedsEmailVerification', reloads: false };
  }
  if (code === 'INVITE_NEEDS_PURCHASE_VERIFICATION') {
    return { texts: 'friendInviteCongratsNeedsPurchaseVerification', reloads: false };
  }
  return { texts: 'friendInviteCongratsWithPoints', reloads: true };
}

/**
 * Redeems a received invite code and shows the outcome. `onFinish` runs when the member has
 * confirmed the success; after a failure the code can be corrected.
 */
export const redeemInviteCode =
  (inviteCode: string, redeemTimeout: number, onFinish: () => void) =>
  async (dispatch: AppDispatch) => {
    if (!inviteCode) {
      Alert.alert('Hinweis', 'Bitte Einladungscode eingeben!');
      return;
    }
    try {
      const answer = await loyaltyApi.redeemInviteCode(inviteCode);
      if (!answer.success) {
        const message =
          answer.code === 'CANNOT_REDEEM_INVITE_CODE'
            ? I18n.t(ext('friendInviteCannotRedeem'), { count: redeemTimeout })
            : getErrorMessage(answer, errorMessages);
        Alert.alert(getErrorTitle(answer, errorTitles), message);
        return;
      }
      dispatch(setInviteCodeRedeemed());
      const { texts, reloads } = getSuccess(answer);
      const onPress = () => {
        onFinish();
        if (reloads) dispatch(performReload()).catch(() => undefined);
      };
      Alert.alert(
        I18n.t(ext(`${texts}Title`)),
        I18n.t(ext(`${texts}Text`), { count: answer.points }),
        [{ text: 'OK', onPress }],
      );
    } catch (error) {
      if (mayHaveArrived(error)) {
        dispatch(performReload()).catch(() => undefined);
        showUnanswered(I18n.t(ext('couponUnanswered')));
        return;
      }
      Alert.alert('Fehler', `Es ist ein Fehler aufgetreten: ${(error as Error).message}`);
    }
  };
