/*
 * Gives a form a send function and a flag for its progress. Sending creates the link through
 * createTransfer, opens the share sheet and then refreshes the account and the list, whatever came
 * of the first two steps. Errors end in alerts here.
 */
import {
  mayHaveArrived,
  showUnanswered,
} from '~/extensions/marivo.pelnova/app/services/requests/sendOnce';
import { useSingleRun } from '~/extensions/marivo.pelnova/app/services/useSingleRun';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import { performReload } from '../shared/performReload';
import { wasSharingCancelled } from '../shared/wasSharingCancelled';
import { fetchSendPointsList } from '../state/actions';
import { createTransfer } from './createTransfer';
import { getFailureText, type SendPointsLimits } from './sendPointsErrors';
import { shareSendPointsLink } from './shareSendPointsLink';

export const showSendPointsError = (message: string) =>
  Alert.alert(I18n.t(ext('sendPointsScreen.error.title')), message);

/** Turns points into a link and shares it. */
export function useSendPoints(limits: SendPointsLimits) {
  const dispatch = useAppDispatch();
  const { isRunning: isSending, run } = useSingleRun();

  const createAndShare = async (amount: number) => {
    // The points are those of the created transfer, not the amount asked for. If they or the link
    // are missing, the answer is searched for an error code instead.
    const { answer, link, points } = await dispatch(createTransfer(amount));
    if (link && points) await shareSendPointsLink(link, points);
    else showSendPointsError(getFailureText(answer, limits));
  };

  const send = async (amount: number) => {
    try {
      await createAndShare(amount);
    } catch (error) {
      // Closing the share sheet is the member's choice and needs no alert.
      if (!wasSharingCancelled(error)) {
        console.debug('Failed to send points', (error as Error | undefined)?.message);
        // A request that may have reached the backend mustn't be reported as failed, since the
        // points may be gone.
        if (mayHaveArrived(error)) showUnanswered(I18n.t(ext('sendPointsScreen.error.unanswered')));
        else showSendPointsError(getFailureText(error, limits));
      }
    }
    // Shared or not, the points have gone into the link.
    dispatch(performReload()).catch(() => undefined);
    // Awaited, unlike the reload, so the run isn't over until the list has been fetched or has
    // failed.
    await dispatch(fetchSendPointsList()).catch(() => undefined);
  };
  // Goes through run, which also supplies the isRunning flag handed out as isSending.
  return { isSending, send: (amount: number) => run(() => send(amount)) };
}
