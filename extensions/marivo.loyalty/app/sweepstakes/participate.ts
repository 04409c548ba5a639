import { formatNumberWithLocale } from '~/extensions/marivo.pelnova/app/services/format/formatNumberWithLocale';
import {
  askBackend,
  type Outcome,
} from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import { ANSWER_TIMEOUT } from '~/extensions/marivo.pelnova/app/services/requests/sendOnce';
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

/** An unanswered entry may have arrived: then the reward list knows of it. */
const findAnswer = (sweepstake: Bounty) => async (dispatch: AppDispatch) => {
  const { is_participating: success } = (await dispatch(reloadReward(sweepstake))) ?? {};
  if (!success) throw new Error('Not entered');
  return { success };
};

/**
 * Enters the member for a sweepstake and tells the outcome; never rejects. `onSeen` is called when
 * the member has read that they take part.
 */
export const participate =
  (sweepstake: Bounty, onSeen: () => void) =>
  async (dispatch: AppDispatch): Promise<void> => {
    try {
      const answer = await askBackend<Outcome>('/clients/{clientId}/bounties/{id}/participate/', {
        method: 'POST',
        params: { id: sweepstake.id },
        timeoutMs: ANSWER_TIMEOUT,
      }).catch(() => dispatch(findAnswer(sweepstake)));
      if (!answer.success) {
        Alert.alert(getErrorTitle(answer, errorTitles), getErrorMessage(answer, errorMessages));
        return;
      }
      dispatch(reloadAfterSpending(sweepstake));
      Alert.alert(text('contestParticipateSuccessTitle'), text('contestParticipateSuccessText'), [
        { text: 'Ok', onPress: onSeen },
      ]);
    } catch {
      console.debug('The member could not be entered for the sweepstake');
      Alert.alert('Fehler', 'Es ist ein Fehler aufgetreten.');
    }
  };
