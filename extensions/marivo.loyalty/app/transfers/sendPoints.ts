import {
  loadOrderList,
  type OrderList,
} from '~/extensions/marivo.pelnova/app/services/requests/orderLists';
import { placeOrder } from '~/extensions/marivo.pelnova/app/services/requests/placeOrder';
import { dispatchOrder } from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';
import {
  showArrived,
  showUnknown,
} from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import { performReload } from '../shared/performReload';
import { wasSharingCancelled } from '../shared/wasSharingCancelled';
import { createSendPointsLink, fetchSendPointsList } from '../state/actions';
import { getSentPoints } from '../state/selectors';
import type { PointTransfer } from '../state/types';
import { getFailureText, type SendPointsLimits } from './sendPointsErrors';
import { shareSendPointsLink } from './shareSendPointsLink';

interface Answer {
  data?: { attributes?: Partial<PointTransfer> };
}

/** Without the link in its answer, a success is looked for in the list, which has it, too. */
const hasLink = (answer?: Answer) => Boolean(answer?.data?.attributes?.link);

export const showSendPointsError = (message: string) =>
  Alert.alert(I18n.t(ext('sendPointsScreen.error.title')), message);

export const sentLinks: OrderList<PointTransfer[]> = {
  name: 'sent links',
  async load(dispatch, getState) {
    await dispatch(fetchSendPointsList());
    return getSentPoints(getState());
  },
};

/** Looks for a link over so many points that the list didn't have before. */
const findLink =
  (points: number, before: PointTransfer[] = []) =>
  async (dispatch: AppDispatch): Promise<Answer | undefined> => {
    dispatch(performReload()).catch(() => undefined);
    const attributes = (await dispatch(sentLinks.load)).find(
      (transfer) => transfer.points === points && !before.some(({ id }) => id === transfer.id),
    );
    return attributes && { data: { attributes } };
  };

/** Turns points into a link and shares it, or tells why not; never rejects. */
export const sendPoints =
  (amount: number, limits: SendPointsLimits) => async (dispatch: AppDispatch) => {
    const placed = await placeOrder<Answer, PointTransfer[]>({
      key: `link over ${amount} points`,
      send: () => dispatchOrder(() => dispatch(createSendPointsLink(amount)), hasLink),
      list: sentLinks,
      costsPoints: true,
      find: (before) => dispatch(findLink(amount, before)),
      // Who doesn't hear of it sends the points once more.
      onLate: (answer) => answer && showArrived(),
    });
    if (placed.isTold) return;
    if (placed.verdict === 'unknown') {
      showUnknown(placed.wait, { lookAt: 'list' });
      return;
    }
    const isDone = placed.verdict === 'done';
    const { link, points } = (isDone && placed.answer.data?.attributes) || {};
    try {
      if (link && points) await shareSendPointsLink(link, points);
      else showSendPointsError(getFailureText(isDone ? undefined : placed.failure, limits));
    } catch (failure) {
      if (!wasSharingCancelled(failure)) showSendPointsError(getFailureText(failure, limits));
    }
    // Shared or not, the points have gone into the link.
    dispatch(performReload()).catch(() => undefined);
    await dispatch(loadOrderList(sentLinks)).catch(() => undefined);
  };
