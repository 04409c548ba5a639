import {
  type PointsEventResponse,
  showCongratsModal,
} from '~/extensions/marivo.loyalty/app/collecting/modals';
import { refreshBalance } from '~/extensions/marivo.loyalty/app/shared/account';
import { performReload } from '~/extensions/marivo.loyalty/app/shared/performReload';
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import {
  type NotDone,
  placeOrder,
} from '~/extensions/marivo.pelnova/app/services/requests/placeOrder';
import { sendOrder } from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';
import {
  showArrived,
  showUnknown,
} from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import { delayedAlert } from '~/platform/kit';
import { ext } from '../const';
import { errorMessages, errorTitles } from './errorTexts';

interface Options {
  /** Of the receipt, in Base64, when the backend has asked for it. */
  image?: string;
  /** Called when the member has read the outcome. */
  onDone(): void;
  /** In its place after a try that has not left the phone. */
  onNotSent?(): void;
  congratsDelay?: number;
  /** The backend wants to see the receipt; without it the answer is shown like any other. */
  onPhotoNeeded?(): void;
}

function showSuccess(answer: PointsEventResponse, { onDone, congratsDelay }: Options) {
  const { shop = null, rksv_bon_id: id } = answer;
  const locationIdentifier = id === undefined ? {} : { rksv_bon_id: id };
  return (dispatch: AppDispatch) => {
    dispatch(showCongratsModal(onDone, answer, locationIdentifier, shop, congratsDelay));
    afterInteractions(() => {
      // The loads report their own failures in the state.
      dispatch(performReload(Boolean(shop?.value), shop?.value, answer)).catch(() => undefined);
    });
  };
}

const NO_REFUSAL = { code: '', isRepeat: false };

function showFailure(
  placed: NotDone<PointsEventResponse>,
  { onDone, onNotSent = onDone, onPhotoNeeded }: Options,
) {
  if (placed.verdict === 'unknown') {
    showUnknown(placed.wait, { onPress: onDone });
    return;
  }
  const { failure } = placed;
  const { code, isRepeat } = placed.verdict === 'refused' ? placed : NO_REFUSAL;
  if (code === 'ALREADY_REDEEMED' && isRepeat) {
    showArrived(onDone);
  } else if (code === 'THROTTLE_LIMIT_REACHED') {
    delayedAlert(
      I18n.t(ext('rksvLimitReachedDialogTitle')),
      I18n.t(ext('rksvLimitReachedDialogText')),
      [{ text: 'OK', onPress: onDone }],
    );
  } else {
    const needsPhoto = code === 'RKSV_REQUIRE_IMAGE_VALIDATION' && onPhotoNeeded;
    const onPress = placed.verdict === 'notSent' ? onNotSent : needsPhoto || onDone;
    delayedAlert(getErrorTitle(failure, errorTitles), getErrorMessage(failure, errorMessages), [
      { text: 'OK', onPress },
    ]);
  }
}

/** Redeems the code of a cash register, and tells the outcome; never rejects. */
export const redeemFiscalCode =
  (receipt: string, options: Options) =>
  async (dispatch: AppDispatch): Promise<void> => {
    const placed = await placeOrder<PointsEventResponse>({
      key: `receipt ${receipt}`,
      isCountedOnce: true,
      send: () =>
        sendOrder<PointsEventResponse>('/clients/{clientId}/rksv-redeem/', {
          body: { image: options.image, receipt },
        }),
      find: () => dispatch(refreshBalance()),
    });
    if (placed.verdict !== 'done') showFailure(placed, options);
    else if (placed.answer.success) dispatch(showSuccess(placed.answer, options));
    else showFailure({ verdict: 'failed', failure: placed.answer }, options);
  };
