/*
 * Sends a rating as an order and turns the verdict on it into a referral or undefined. placeOrder
 * receives the request itself, a key for it and a balance refresh as its find step. A rating that
 * is done gives its referral, an unknown outcome goes to showUnknown, and what remains ends in an
 * alert.
 */
import { refreshBalance } from '~/extensions/marivo.loyalty/app/shared/account';
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import type { LocationIdentifier } from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { placeOrder } from '~/extensions/marivo.pelnova/app/services/requests/placeOrder';
import { isReadable, sendOrder } from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';
import { showUnknown } from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { errorMessages, errorTitles } from './errorTexts';

export interface Rating {
  comment?: string;
  score: number;
  locationIdentifier: LocationIdentifier;
  shopId?: string | number;
}

/** Addresses of the client's pages on other review sites. */
export interface Referral {
  google?: string;
  facebook?: string;
}

const ALREADY_RATED = 'RATING_ALREADY_SUBMITTED';

/** Sends a rating. Gives what may follow it, or nothing: then the member has been told why. */
export const sendRating =
  ({ comment, score, locationIdentifier, shopId }: Rating) =>
  async (dispatch: AppDispatch): Promise<Referral | undefined> => {
    // The key holds place and shop but neither score nor comment, so 4 stars and then 5 for the
    // same shop share one key. A missing shopId is written as null by JSON.stringify.
    const placed = await placeOrder<{ referral?: Referral }>({
      key: `rating ${JSON.stringify([locationIdentifier, shopId])}`,
      // Without an event every rating counts, and brings its points again.
      isCountedOnce: Object.values(locationIdentifier).some(Boolean),
      send: () =>
        sendOrder<{ referral?: Referral }>(
          '/customer-relationships/{clientId}/ratings/',
          { body: { comment, score, ...locationIdentifier, shop: shopId } },
          isReadable,
        ),
      find: () => dispatch(refreshBalance()),
    });
    // The empty object means success without a referral; undefined is kept for the cases in which
    // no success is known.
    if (placed.verdict === 'done') return placed.answer.referral ?? {};
    if (placed.verdict === 'unknown') {
      showUnknown(placed.wait);
      return undefined;
    }
    // The refusal counts as success only on a repeat. The same code on a first try goes on to the
    // alert below.
    if (placed.verdict === 'refused' && placed.isRepeat && placed.code === ALREADY_RATED) return {};
    const { failure } = placed;
    Alert.alert(getErrorTitle(failure, errorTitles), getErrorMessage(failure, errorMessages));
    return undefined;
  };
