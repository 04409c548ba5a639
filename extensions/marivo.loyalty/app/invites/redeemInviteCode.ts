/*
 * Sends an invite code to the backend and tells the member how it went. `placeOrder` yields a
 * verdict: "done" leads to `showSuccess`, anything else to `showFailure`. For an answer that got
 * lost, `findAnswer` reloads the account and compares it with the earlier one to learn whether the
 * code was taken. A success found late goes through the same `showSuccess`.
 */
import type { CustomerRelationship } from '~/extensions/marivo.auth/app/services/pointsAccount';
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import {
  type InviteAnswer,
  loyaltyApi,
} from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import {
  type NotDone,
  placeOrder,
} from '~/extensions/marivo.pelnova/app/services/requests/placeOrder';
import { showUnknown } from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import { account } from '../shared/account';
import { errorMessages, errorTitles } from '../shared/errorTexts';
import { performReload } from '../shared/performReload';
import { setInviteCodeRedeemed } from '../state/actions';
import { getCustomerRelationship } from '../state/selectors';

/** Texts and whether the points are there already. */
function getSuccess({ points = 0, code }: InviteAnswer) {
  // Zero or missing points win over any code: the plain congratulation is shown. With points 50
  // and no verification code, the last line picks the text that names them.
  if (!points) return { texts: 'friendInviteCongrats', reloads: true };
  if (code === 'INVITE_NEEDS_EMAIL_VERIFICATION') {
    return { texts: 'friendInviteCongratsNeedsEmailVerification', reloads: false };
  }
  // Points that still wait for a verification aren't on the account yet, so a reload is left out
  // in both of these cases.
  if (code === 'INVITE_NEEDS_PURCHASE_VERIFICATION') {
    return { texts: 'friendInviteCongratsNeedsPurchaseVerification', reloads: false };
  }
  return { texts: 'friendInviteCongratsWithPoints', reloads: true };
}

function showFailure(placed: NotDone<InviteAnswer>, redeemTimeout: number) {
  // Handled first because this verdict brings a `wait` to show; the branches below rely on
  // `failure`.
  if (placed.verdict === 'unknown') {
    showUnknown(placed.wait);
    return;
  }
  const { verdict, failure } = placed;
  const message = getErrorMessage(failure, errorMessages);
  if (verdict !== 'refused') {
    Alert.alert('Fehler', `Es ist ein Fehler aufgetreten: ${message}`);
  } else if (placed.code === 'CANNOT_REDEEM_INVITE_CODE') {
    // The count in this text is the `redeemTimeout` given by the caller, not a value from the
    // answer.
    Alert.alert(
      getErrorTitle(failure, errorTitles),
      I18n.t(ext('friendInviteCannotRedeem'), { count: redeemTimeout }),
    );
  } else Alert.alert(getErrorTitle(failure, errorTitles), message);
}

/** Every member can redeem one code: the account tells whether they still can. */
const findAnswer =
  (before?: CustomerRelationship) =>
  async (dispatch: AppDispatch, getState: () => object): Promise<InviteAnswer | undefined> => {
    // Has to be finished before the state is read, or the comparison would see the old account.
    await dispatch(performReload());
    const now = getCustomerRelationship(getState());
    // Only the change from "can redeem" to "cannot" counts as proof. If `before` is missing or
    // already said no, the result is undefined.
    const isUsed = before?.can_redeem_invite_code && !now?.can_redeem_invite_code;
    // Carries no points, so `getSuccess` falls to the plain congratulation and a reload.
    return isUsed ? { success: true } : undefined;
  };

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
    const showSuccess = (answer: InviteAnswer) => {
      // Set as soon as the success is known, without waiting for the member to press OK.
      dispatch(setInviteCodeRedeemed());
      const { texts, reloads } = getSuccess(answer);
      const onPress = () => {
        onFinish();
        // The success is already confirmed, so a failed reload is dropped silently.
        if (reloads) dispatch(performReload()).catch(() => undefined);
      };
      Alert.alert(
        I18n.t(ext(`${texts}Title`)),
        I18n.t(ext(`${texts}Text`), { count: answer.points }),
        [{ text: 'OK', onPress }],
      );
    };
    const placed = await placeOrder<InviteAnswer, CustomerRelationship>({
      key: 'invite code',
      send: () => loyaltyApi.redeemInviteCode(inviteCode),
      list: account,
      find: (before) => dispatch(findAnswer(before)),
      // An undefined answer means nothing was found, and then nothing is shown.
      onLate: (answer) => answer && showSuccess(answer),
    });
    if (placed.verdict === 'done') showSuccess(placed.answer);
    else showFailure(placed, redeemTimeout);
  };
