import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import {
  mayHaveArrived,
  requireNetwork,
  showUnanswered,
} from '~/extensions/marivo.pelnova/app/services/requests/sendOnce';
import { showAlertWithTime } from '~/extensions/marivo.pelnova/app/services/showAlertWithTime';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import { Alert, delayedAlert } from '~/platform/kit';
import { create } from '~/platform/resource-store';
import { ext } from '../const';
import { REDEEM_COUPON_SCHEMA } from '../schemas';
import { errorMessages, errorTitles } from '../shared/errorTexts';
import { performReload } from '../shared/performReload';
import { getActionMessage, type PointsEventResponse, showCongratsModal } from './modals';

const CONGRATS_DELAY = 1000;

function showSuccess(body: PointsEventResponse, onPress: () => void, dispatch: AppDispatch) {
  const shop = body.shop ?? null;
  const message = getActionMessage(body.actions);
  if (Object.keys(body.actions ?? {}).length === 0) {
    const locationIdentifier = body.coupon_id ? { coupon: body.coupon_id } : {};
    dispatch(showCongratsModal(onPress, body, locationIdentifier, shop, CONGRATS_DELAY));
  } else {
    Alert.alert(I18n.t(ext('redeemCouponActionTitle')), message, [{ text: 'OK', onPress }]);
  }
  afterInteractions(() => {
    // The loads report their own failures in the state.
    dispatch(performReload(Boolean(shop?.value), shop?.value)).catch(() => undefined);
  });
}

function showFailure(failure: unknown, onPress: () => void) {
  delayedAlert(getErrorTitle(failure, errorTitles), getErrorMessage(failure, errorMessages), [
    { text: 'OK', onPress },
  ]);
}

/** Without an answer the code may have counted: the balance must be the one of now. */
function showLost(failure: unknown, onPress: () => void, dispatch: AppDispatch) {
  if (!mayHaveArrived(failure)) {
    showFailure(failure, onPress);
    return;
  }
  dispatch(performReload()).catch(() => undefined);
  showUnanswered(I18n.t(ext('couponUnanswered')), onPress);
}

function handleAnswer(body: PointsEventResponse, onPress: () => void, dispatch: AppDispatch) {
  if (body.success) {
    showSuccess(body, onPress, dispatch);
  } else if (body.code === 'COUPON_THROTTLE_LIMIT_REACHED') {
    const texts = {
      noTimeWait: ext('couponLimitReachedDialogText'),
      withTimeWait: ext('couponLimitReachedWithTimeWaitDialogText'),
    };
    showAlertWithTime(body.wait, ext('couponLimitReachedDialogTitle'), texts, onPress);
  } else {
    showFailure(body, onPress);
  }
}

/**
 * Redeems a coupon code. The promise resolves as soon as the request has ended, before the member
 * sees the outcome, and never rejects: every outcome is shown.
 */
export const redeemCoupon =
  (code: string | undefined, clientId: string | undefined, onPress: () => void = () => undefined) =>
  async (dispatch: AppDispatch): Promise<void> => {
    if (!code) {
      delayedAlert(
        getErrorTitle('UNEXPECTED_ERROR', errorTitles),
        getErrorMessage('COUPON_NOT_GIVEN', errorMessages),
        [{ text: 'OK', onPress }],
      );
      return;
    }
    const params = { clientId, query: { without_bounties: true } };
    let showOutcome: () => void;
    try {
      await requireNetwork();
      const { payload } = await dispatch(create(REDEEM_COUPON_SCHEMA, { code }, params));
      showOutcome = () => handleAnswer(payload, onPress, dispatch);
    } catch (failure) {
      showOutcome = () => showLost(failure, onPress, dispatch);
    }
    setTimeout(showOutcome);
  };
