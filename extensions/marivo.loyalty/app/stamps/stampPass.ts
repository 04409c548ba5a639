import {
  askBackend,
  type Outcome,
} from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import {
  ANSWER_TIMEOUT,
  mayHaveArrived,
  requireNetwork,
  showUnanswered,
} from '~/extensions/marivo.pelnova/app/services/requests/sendOnce';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { delayedAlert } from '~/platform/kit';
import { ext } from '../const';
import { performReload } from '../shared/performReload';

const text = textsOf(ext('stampPassScanScreen'));

const LINK_PARTS = 8;
const CODE_PART = 6;

/** The code of a stamp coupon, whose link is made of scheme, host, three segments and the code. */
export function getStampCode(link: string) {
  const parts = link.split('/');
  return parts.length === LINK_PARTS ? parts[CODE_PART] : undefined;
}

const REFUSALS: Record<string, string> = {
  COUPON_ALREADY_REDEEMED: 'couponAlreadyRedeemedMessage',
  COUPON_DOES_NOT_EXIST: 'couponDoesNotExistMessage',
  COUPON_NOT_ACTIVE: 'couponNotActiveMessage',
  COUPON_NOT_VALID: 'couponNotValidMessage',
  COUPON_THROTTLE_LIMIT_REACHED: 'couponLimitReachedMessage',
};

function showRefusal(code = '') {
  if (Object.hasOwn(REFUSALS, code)) {
    delayedAlert(text('couponAlertGenericTitle'), text(REFUSALS[code]));
  } else {
    delayedAlert(text('unexpectedErrorTitle'), text('unexpectedError'));
  }
}

/** Redeems a stamp coupon and tells the outcome; never rejects. */
export const redeemStamp =
  (code: string, onRedeemed?: () => void) => async (dispatch: AppDispatch) => {
    try {
      await requireNetwork();
      const answer = await askBackend<Outcome>('/clients/{clientId}/redeem/{code}/', {
        method: 'POST',
        params: { code },
        timeoutMs: ANSWER_TIMEOUT,
      });
      if (!answer.success) {
        showRefusal(answer.code);
        return;
      }
      onRedeemed?.();
      dispatch(performReload()).catch(() => undefined);
      delayedAlert(text('couponRedeemedTitle'), text('couponRedeemedMessage'));
    } catch (failure) {
      console.debug('The stamp coupon could not be redeemed');
      if (!mayHaveArrived(failure)) {
        showRefusal();
        return;
      }
      // The stamp may be on the pass, and a coupon that is scanned again counts once.
      dispatch(performReload()).catch(() => undefined);
      showUnanswered();
    }
  };
