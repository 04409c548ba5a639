/*
 * Turns the link of a scanned coupon into a redeemed stamp and tells the member how it went. The
 * request goes through placeOrder, which also receives a way to read the stamp count, so that a
 * request without an answer can be settled by comparing counts. The verdict then selects the
 * message.
 */
import type { Outcome } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import type { OrderList } from '~/extensions/marivo.pelnova/app/services/requests/orderLists';
import { placeOrder } from '~/extensions/marivo.pelnova/app/services/requests/placeOrder';
import { isSuccess, sendOrder } from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';
import { showUnknown } from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { delayedAlert } from '~/platform/kit';
import { ext } from '../const';
import { performReload } from '../shared/performReload';
import { fetchPointPool } from './fetchPointPool';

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

/**
 * Checking own keys keeps inherited names such as "constructor" from counting as a known refusal.
 * An unknown or missing code gets the general error.
 */
function showRefusal(code = '') {
  if (Object.hasOwn(REFUSALS, code)) {
    delayedAlert(text('couponAlertGenericTitle'), text(REFUSALS[code]));
  } else {
    delayedAlert(text('unexpectedErrorTitle'), text('unexpectedError'));
  }
}

/** The number of stamps on the pass. */
export const stampsOf = (passKey: string): OrderList<number> => ({
  name: `stamps of ${passKey}`,
  // Missing points are an error, not a count; 0 is a valid count and passes.
  async load() {
    const { points } = await fetchPointPool(passKey);
    if (points === undefined) throw new Error('no stamp pass');
    return points;
  },
});

interface Scan {
  /** The pass that the stamp is for. */
  passKey?: string;
  onRedeemed?: () => void;
}

/** Redeems a stamp coupon and tells the outcome; never rejects. */
export const redeemStamp =
  (code: string, { passKey, onRedeemed }: Scan = {}) =>
  async (dispatch: AppDispatch) => {
    // Shared by the direct, the repeated and the late success. A failed reload is swallowed,
    // because the stamp is redeemed all the same.
    const showRedeemed = () => {
      onRedeemed?.();
      dispatch(performReload()).catch(() => undefined);
      delayedAlert(text('couponRedeemedTitle'), text('couponRedeemedMessage'));
    };
    const stamps = passKey ? stampsOf(passKey) : undefined;
    const placed = await placeOrder<Outcome, number>({
      key: `stamp ${code}`,
      isCountedOnce: true,
      send: () => sendOrder('/clients/{clientId}/redeem/{code}/', { params: { code } }, isSuccess),
      list: stamps,
      // The count must exceed the earlier one by more than the other orders explain. With 7 before
      // and 1 other, 8 proves nothing and 9 means success. Without a pass or an earlier count the
      // question stays open.
      async find(before, others) {
        if (!stamps || before === undefined) return undefined;
        return (await dispatch(stamps.load)) > before + others ? { success: true } : undefined;
      },
      // A late result without an answer shows nothing.
      onLate: (answer) => answer && showRedeemed(),
    });
    // "Already redeemed" is a refusal on the first try, but on a repeat of the same order it is
    // told as success. Verdicts other than done, unknown and refused get the general error.
    if (placed.verdict === 'done') showRedeemed();
    else if (placed.verdict === 'unknown') showUnknown(placed.wait, { lookAt: 'pass' });
    else if (placed.verdict !== 'refused') showRefusal();
    else if (placed.isRepeat && placed.code === 'COUPON_ALREADY_REDEEMED') showRedeemed();
    else showRefusal(placed.code);
  };
