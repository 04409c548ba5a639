import {
  type PointsEventResponse,
  showCongratsModal,
} from '~/extensions/marivo.loyalty/app/collecting/modals';
import { performReload } from '~/extensions/marivo.loyalty/app/shared/performReload';
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import {
  mayHaveArrived,
  showUnanswered,
} from '~/extensions/marivo.pelnova/app/services/requests/sendOnce';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import { delayedAlert } from '~/platform/kit';
import { ext } from '../const';
import { errorMessages, errorTitles } from './errorTexts';

interface Handlers {
  dispatch: AppDispatch;
  onDone(): void;
  congratsDelay?: number;
  /** The backend wants to see the receipt; without it the answer is shown like any other. */
  onPhotoNeeded?(): void;
}

export function showFailure(failure: unknown, onPress?: () => void) {
  delayedAlert(getErrorTitle(failure, errorTitles), getErrorMessage(failure, errorMessages), [
    { text: 'OK', onPress },
  ]);
}

/** For a code whose answer is missing or can't be read: it may have counted all the same. */
export function showLostAnswer(failure: unknown, dispatch: AppDispatch, onPress: () => void) {
  if (!mayHaveArrived(failure)) {
    showFailure(failure, onPress);
    return;
  }
  dispatch(performReload()).catch(() => undefined);
  showUnanswered(I18n.t(ext('unanswered.code')), onPress);
}

/** Shows what a fiscal code has brought. */
export function handleFiscalAnswer(
  answer: PointsEventResponse,
  { dispatch, onDone, congratsDelay = 0, onPhotoNeeded }: Handlers,
) {
  if (answer.success === true) {
    const { shop = null, rksv_bon_id: id } = answer;
    const locationIdentifier = id === undefined ? {} : { rksv_bon_id: id };
    dispatch(showCongratsModal(onDone, answer, locationIdentifier, shop, congratsDelay));
    afterInteractions(() => {
      // The loads report their own failures in the state.
      dispatch(performReload(Boolean(shop?.value), shop?.value, answer)).catch(() => undefined);
    });
  } else if (answer.code === 'THROTTLE_LIMIT_REACHED') {
    delayedAlert(
      I18n.t(ext('rksvLimitReachedDialogTitle')),
      I18n.t(ext('rksvLimitReachedDialogText')),
      [{ text: 'OK', onPress: onDone }],
    );
  } else if (answer.code === 'RKSV_REQUIRE_IMAGE_VALIDATION' && onPhotoNeeded) {
    showFailure(answer, onPhotoNeeded);
  } else {
    showFailure(answer, onDone);
  }
}
