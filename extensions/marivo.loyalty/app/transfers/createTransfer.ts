/*
 * Sends one request for a link and, when its answer is lost, compares the list from before with a
 * fresh one.
 */
import {
  mayHaveArrived,
  requireNetwork,
} from '~/extensions/marivo.pelnova/app/services/requests/sendOnce';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { isValid } from '~/platform/resource-store';
import { createSendPointsLink, fetchSendPointsList } from '../state/actions';
import { getSentPoints } from '../state/selectors';

/** Turns points into a link. Without an answer the list of links tells whether there is a new one. */
export const createTransfer =
  (points: number) => async (dispatch: AppDispatch, getState: () => object) => {
    // Must be read before the request, or the new link would count as known.
    const known = getSentPoints(getState());
    try {
      await requireNetwork();
      const answer = await dispatch(createSendPointsLink(points));
      return { answer, ...answer?.payload?.data?.attributes };
    } catch (failure) {
      // Without a valid list from before, an old link over the same points could pass for the new
      // one.
      if (!mayHaveArrived(failure) || !isValid(known)) throw failure;
      await dispatch(fetchSendPointsList()).catch(() => undefined);
      const found = getSentPoints(getState()).find(
        (transfer) => transfer.points === points && !known.some(({ id }) => id === transfer.id),
      );
      // The first failure goes on to the caller, also when the list couldn't be fetched.
      if (!found) throw failure;
      return { answer: undefined, ...found };
    }
  };
