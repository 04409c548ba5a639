/*
 * Sends a coupon code to the backend and shows the member what became of it. `redeemCoupon` places
 * the order and hands the verdict to one of two functions: `showSuccess` congratulates or shows
 * the messages of actions and then reloads, `showFailure` picks the fitting alert. The caller's
 * `onPress` travels along to whichever dialog is shown. An empty code gets its alert without any
 * request.
 */
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import {
  type NotDone,
  placeOrder,
} from '~/extensions/marivo.pelnova/app/services/requests/placeOrder';
import { dispatchOrder } from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';
import {
  showArrived,
  showUnknown,
} from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import { showAlertWithTime } from '~/extensions/marivo.pelnova/app/services/showAlertWithTime';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import { Alert, delayedAlert } from '~/platform/kit';
import { create } from '~/platform/resource-store';
import { ext } from '../const';
import { REDEEM_COUPON_SCHEMA } from '../schemas';
import { refreshBalance } from '../shared/account';
import { errorMessages, errorTitles } from '../shared/errorTexts';
import { performReload } from '../shared/performReload';
import { getActionMessage, type PointsEventResponse, showCongratsModal } from './modals';

const CONGRATS_DELAY = 1000;

function showSuccess(body: PointsEventResponse, onPress: () => void, dispatch: AppDispatch) {
  const shop = body.shop ?? null;
  const message = getActionMessage(body.actions);
  // Looks at the actions and not at the message: as soon as there is one action, the alert takes
  // the place of the congratulation.
  if (Object.keys(body.actions ?? {}).length === 0) {
    // A coupon id of 55 gives { coupon: 55 }; without an id the congratulation gets an empty
    // identifier.
    const locationIdentifier = body.coupon_id ? { coupon: body.coupon_id } : {};
    dispatch(showCongratsModal(onPress, body, locationIdentifier, shop, CONGRATS_DELAY));
  } else {
    Alert.alert(I18n.t(ext('redeemCouponActionTitle')), message, [{ text: 'OK', onPress }]);
  }
  // Reloads after the alert as well as after the congratulation. A shop with the value 12 leads to
  // performReload(true, 12), an answer without a shop to performReload(false, undefined).
  afterInteractions(() => {
    // The loads report their own failures in the state.
    dispatch(performReload(Boolean(shop?.value), shop?.value)).catch(() => undefined);
  });
}

function showFailure(placed: NotDone<PointsEventResponse>, onPress: () => void) {
  // Comes first because an unknown outcome brings a wait instead of a failure to read the texts
  // from.
  if (placed.verdict === 'unknown') {
    showUnknown(placed.wait, { onPress });
    return;
  }
  const { failure } = placed;
  // "Already redeemed" means that an earlier attempt got through only if this order is a repeat.
  // On a first attempt the same code falls through to the ordinary alert at the end.
  const isRepeat = placed.verdict === 'refused' && placed.isRepeat;
  if (isRepeat && placed.code === 'COUPON_ALREADY_REDEEMED') {
    showArrived(onPress);
    return;
  }
  if (failure.code === 'COUPON_THROTTLE_LIMIT_REACHED') {
    const texts = {
      noTimeWait: ext('couponLimitReachedDialogText'),
      withTimeWait: ext('couponLimitReachedWithTimeWaitDialogText'),
    };
    // The wait may be missing, which is why a text without a time goes along too.
    const { wait } = failure as PointsEventResponse;
    showAlertWithTime(wait, ext('couponLimitReachedDialogTitle'), texts, onPress);
    return;
  }
  delayedAlert(getErrorTitle(failure, errorTitles), getErrorMessage(failure, errorMessages), [
    { text: 'OK', onPress },
  ]);
}

/**
 * Redeems a coupon code. The promise resolves as soon as the request has ended, before the member
 * sees the outcome, and never rejects: every outcome is shown.
 */
export const redeemCoupon =
  (code: string | undefined, clientId: string | undefined, onPress: () => void = () => undefined) =>
  async (dispatch: AppDispatch): Promise<void> => {
    if (!code) {
      // Title and text come from different keys: the general error title with the request to enter
      // a code.
      delayedAlert(
        getErrorTitle('UNEXPECTED_ERROR', errorTitles),
        getErrorMessage('COUPON_NOT_GIVEN', errorMessages),
        [{ text: 'OK', onPress }],
      );
      return;
    }
    // The answer can do without the bounties, since the reload after a success fetches their list.
    const params = { clientId, query: { without_bounties: true } };
    // The code is part of the key, so orders for two different codes don't share one.
    const placed = await placeOrder<PointsEventResponse>({
      key: `coupon ${code}`,
      isCountedOnce: true,
      send: () => dispatchOrder(() => dispatch(create(REDEEM_COUPON_SCHEMA, { code }, params))),
      find: () => dispatch(refreshBalance()),
    });
    // The timer lets the promise resolve first, so that a caller waiting for it can end its busy
    // state before a dialog opens.
    setTimeout(() => {
      // "Done" says that the backend has answered, not that it accepted the code. An answer
      // without `success` is therefore wrapped as a failure and takes the same path as the others.
      if (placed.verdict !== 'done') showFailure(placed, onPress);
      else if (placed.answer.success) showSuccess(placed.answer, onPress, dispatch);
      else showFailure({ verdict: 'failed', failure: placed.answer }, onPress);
    });
  };
