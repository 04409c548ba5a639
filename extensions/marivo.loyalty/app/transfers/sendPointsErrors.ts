/*
 * Holds the rules for sending points and the texts for breaking them. findSendPointsError judges
 * an amount by balance and limits, while getFailureText takes what came back from a request; both
 * speak in the same codes, which getSendPointsErrorText translates.
 */
import { getStatusCode } from '~/extensions/marivo.pelnova/app/services/requests/responses';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { ext } from '../const';

/** Why the backend refuses to send points. */
export const SendPointsErrorCodes = {
  UNKNOWN_TRANSFER_TYPE: 'UNKNOWN_TRANSFER_TYPE',
  NO_POINTS_SPECIFIED: 'NO_POINTS_SPECIFIED',
  BELOW_MINIMUM_REQUIRED: 'BELOW_MINIMUM_REQUIRED',
  NOT_ENOUGH_POINTS: 'NOT_ENOUGH_POINTS',
  NOT_ENOUGH_REMAINING_POINTS: 'NOT_ENOUGH_REMAINING_POINTS',
} as const;

export interface SendPointsLimits {
  /**
   * The smallest amount that may be sent; the amount itself is still allowed.
   */
  minPointsToSend: number;
  /**
   * What has to remain on the balance after sending.
   */
  minPointsLeft: number;
}

const text = textsOf(ext('sendPointsScreen.error'));

export function getSendPointsErrorText(
  code: unknown,
  { minPointsToSend, minPointsLeft }: SendPointsLimits,
): string {
  // The codes double as text keys.
  switch (code) {
    case SendPointsErrorCodes.BELOW_MINIMUM_REQUIRED:
      return text(code, { minPointsToSend, count: minPointsToSend });
    case SendPointsErrorCodes.NOT_ENOUGH_REMAINING_POINTS:
      return text(code, { minPointsLeft, count: minPointsLeft });
    case SendPointsErrorCodes.NOT_ENOUGH_POINTS:
      return text(code);
    // Takes in undefined, unknown codes and those without a text of their own, such as
    // NO_POINTS_SPECIFIED.
    default:
      return text('message');
  }
}

export const getFailureText = (failure: unknown, limits: SendPointsLimits) =>
  getSendPointsErrorText(getStatusCode(failure), limits);

/** What stands against sending the amount; nothing when it can be sent. */
export function findSendPointsError(
  amount: number,
  balance: number,
  { minPointsToSend, minPointsLeft }: SendPointsLimits,
) {
  // Comes first, so it wins when several rules are broken: with limits of 10 and 50, sending 9 of
  // 55 points leaves 46 and reports the remaining points, not the minimum.
  if (balance - amount < minPointsLeft) return SendPointsErrorCodes.NOT_ENOUGH_REMAINING_POINTS;
  if (amount < minPointsToSend) return SendPointsErrorCodes.BELOW_MINIMUM_REQUIRED;
  return amount > balance ? SendPointsErrorCodes.NOT_ENOUGH_POINTS : undefined;
}
