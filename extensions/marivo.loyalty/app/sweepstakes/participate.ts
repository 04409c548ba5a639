/*
 * Handles a member's entry into a sweepstake, from the question beforehand to the message at the
 * end. confirmParticipation decides whether to ask and then calls back; participate builds the
 * thunk that sends the order through placeOrder and turns its verdict into an alert. Success and
 * refusal both reload the sweepstake's data, because either can mean that the shown state is out
 * of date.
 */
import { formatNumberWithLocale } from '~/extensions/marivo.pelnova/app/services/format/formatNumberWithLocale';
import type { Outcome } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import { placeOrder } from '~/extensions/marivo.pelnova/app/services/requests/placeOrder';
import { isSuccess, sendOrder } from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';
import { showUnknown } from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import { reloadAfterSpending } from '../rewards/reloadAfterSpending';
import { reloadReward } from '../rewards/reloadReward';
import { errorMessages, errorTitles } from '../shared/errorTexts';
import type { Bounty } from '../state/types';

const text = textsOf(ext());

/** Asks first where taking part costs points. */
export function confirmParticipation(sweepstake: Bounty, onConfirm: () => void) {
  const { needed_points: needed = 0, consume_points: consumes } = sweepstake;
  // Both conditions are needed for the question: 50 needed points that are not consumed lead
  // straight to onConfirm.
  if (needed <= 0 || !consumes) {
    onConfirm();
    return;
  }
  Alert.alert(
    text('contestTitleAlertBox'),
    text('contestTextAlertBox', { neededPoints: formatNumberWithLocale(needed) }),
    [
      { text: text('contestCancelAlertBox'), style: 'cancel' },
      { text: text('contestSubmitAlertBox'), onPress: onConfirm },
    ],
    { cancelable: false },
  );
}

/**
 * Enters the member for a sweepstake and tells the outcome; never rejects. `onSeen` is called when
 * the member has read that they take part.
 */
export const participate =
  (sweepstake: Bounty, onSeen: () => void) =>
  async (dispatch: AppDispatch): Promise<void> => {
    // Shared by the immediate and the late success. The reload starts before the alert, and onSeen
    // waits for the press on its button.
    const showEntered = () => {
      dispatch(reloadAfterSpending(sweepstake));
      Alert.alert(text('contestParticipateSuccessTitle'), text('contestParticipateSuccessText'), [
        { text: 'Ok', onPress: onSeen },
      ]);
    };
    const placed = await placeOrder<Outcome>({
      key: `participation ${sweepstake.id}`,
      send: () =>
        sendOrder(
          '/clients/{clientId}/bounties/{id}/participate/',
          { params: { id: sweepstake.id } },
          isSuccess,
        ),
      // Looks up whether the entry was booked, by reloading the sweepstake. No record, or one
      // without participation, gives undefined, which means "nothing found" and not a refusal.
      async find() {
        const { is_participating: success } = (await dispatch(reloadReward(sweepstake))) ?? {};
        return success ? { success } : undefined;
      },
      // An empty answer is passed over without a message.
      onLate: (answer) => answer && showEntered(),
    });
    // Stops here when the member already knows the outcome, so that no second alert follows.
    if (placed.isTold) return;
    if (placed.verdict === 'done') showEntered();
    else if (placed.verdict === 'unknown') showUnknown(placed.wait);
    else if (placed.verdict === 'refused') {
      dispatch(reloadAfterSpending(sweepstake));
      const { failure } = placed;
      Alert.alert(getErrorTitle(failure, errorTitles), getErrorMessage(failure, errorMessages));
    } else Alert.alert('Fehler', 'Es ist ein Fehler aufgetreten.');
  };
