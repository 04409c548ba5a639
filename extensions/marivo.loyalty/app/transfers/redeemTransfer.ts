/*
 * Redeems a transfer through placeOrder and turns its verdict into texts that TransferPointsModal
 * can show as they are. A refusal can come as a verdict or inside a done answer, and both end in
 * explain.
 */
import {
  loyaltyApi,
  type TransferAnswer,
} from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { placeOrder } from '~/extensions/marivo.pelnova/app/services/requests/placeOrder';
import {
  getArrivedTexts,
  getUnknownTexts,
} from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { ext } from '../const';
import { refreshBalance } from '../shared/account';
import { performReload } from '../shared/performReload';

/** What the member reads in the end. */
export interface TransferResult {
  /**
   * Also true when an earlier try had already brought the points.
   */
  isRedeemed: boolean;
  title: string;
  message: string;
}

/** Names of the texts for the backend's refusals. */
const ERROR_TEXTS: Record<string, string> = {
  EXPIRED: 'expired',
  ALREADY_REDEEMED: 'redeemed',
  CANNOT_REDEEM_OWN_SEND_POINTS: 'ownLink',
};

const text = textsOf(ext('transferPointsModal'));

/**
 * Puts two text keys together from one name: 'success' reads successTitle and successMessage.
 */
const getTexts = (name: string, values?: object) => ({
  title: text(`${name}Title`, values),
  message: text(`${name}Message`, values),
});

/**
 * Object.hasOwn keeps inherited names such as 'toString' from passing for a code. Unknown or
 * missing codes get the general error texts.
 */
const explain = (code: string | number = '') => ({
  isRedeemed: false,
  ...getTexts(Object.hasOwn(ERROR_TEXTS, code) ? ERROR_TEXTS[code] : 'error'),
});

/** Redeems points that a friend has sent by link; never rejects. */
export const redeemTransfer =
  (transferId = '') =>
  async (dispatch: AppDispatch): Promise<TransferResult> => {
    // Without an id nothing is sent.
    if (!transferId) return explain();
    const placed = await placeOrder<TransferAnswer>({
      key: `transfer ${transferId}`,
      isCountedOnce: true,
      send: () => loyaltyApi.redeemTransferPoints(transferId),
      find: () => dispatch(refreshBalance()),
    });
    // It is open whether the points came, so the texts neither promise nor deny them.
    if (placed.verdict === 'unknown') {
      return { isRedeemed: false, ...getUnknownTexts(placed.wait) };
    }
    if (placed.verdict === 'done') {
      const { status, points = 0, errorCode } = placed.answer;
      // An answer alone is no success; its status has to say so.
      if (status !== 'REDEEMED') return explain(errorCode);
      // Not awaited, so the member sees the result before the reload is through, and a failed
      // reload doesn't spoil it.
      dispatch(performReload()).catch(() => undefined);
      return { isRedeemed: true, ...getTexts('success', { points, count: points }) };
    }
    // A code is read from refusals alone; what else is left gets the general error.
    if (placed.verdict !== 'refused') return explain();
    const { code } = placed;
    // The member's own first try, whose answer they have missed.
    const hasArrived = placed.isRepeat && code === 'ALREADY_REDEEMED';
    // On a first try the same code means that the link was used before, and ERROR_TEXTS leads to
    // the 'redeemed' texts.
    return hasArrived ? { isRedeemed: true, ...getArrivedTexts() } : explain(code);
  };
