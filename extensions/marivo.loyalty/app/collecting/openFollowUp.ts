/*
 * Decides what comes after the congratulation, by the action key from the backend. Either a modal
 * takes over and calls onCongratsDone as it closes, or the callback runs right here.
 */
import type { LocationIdentifier } from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { modalQueueAdd } from '~/extensions/marivo.pelnova/app/state/actions';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { askForReview } from './askForReview';
import { openFlexibleModal, type PointsEventResponse } from './modals';

interface PointsEvent {
  locationIdentifier: LocationIdentifier;
  shop?: PointsEventResponse['shop'] | null;
  onCongratsDone: () => void;
  hasReceiptArchive: boolean;
}

/** Queues what the backend offers after a points event, and the archive for a fiscal receipt. */
export const openFollowUp =
  (key: string, { locationIdentifier, shop, onCongratsDone, hasReceiptArchive }: PointsEvent) =>
  (dispatch: AppDispatch) => {
    const componentProps = { locationIdentifier, shop, onClose: onCongratsDone };
    if (key === 'LOCATION_RATING') {
      const modalProps = { shouldShowNavBar: false };
      dispatch(modalQueueAdd({ componentName: 'RatingInlineView', componentProps, modalProps }));
    } else if (key === 'FACEBOOK_POSTING') {
      dispatch(openFlexibleModal('FacebookPostingModal', componentProps));
    } else {
      // Nothing is queued that could call back later, so the caller goes on now, before a rating
      // prompt is triggered.
      onCongratsDone();
      if (key === 'APP_RATING') askForReview(locationIdentifier);
    }
    // Independent of the key, and queued after any offer above. It gets no onClose, as
    // onCongratsDone would otherwise run twice.
    if (hasReceiptArchive && locationIdentifier.rksv_bon_id) {
      dispatch(openFlexibleModal('ReceiptArchiveModal'));
    }
  };
