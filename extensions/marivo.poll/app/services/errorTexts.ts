/*
 * Holds the translation keys for failed poll requests, by status or error code. submitPoll takes
 * the title and the message of its alert from the two tables; useLoad uses only the messages.
 */
import type { ErrorTexts } from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import { ext } from '../const';

const text = (name: string) => ext(`errorMessages.${name}`);

export const errorMessages: ErrorTexts = Object.freeze({
  400: text('pollValidationErrorMessage'),
  404: text('pollNotFoundErrorMessage'),
  THROTTLE_ONCE_PER_DAY: text('throttleOncePerDayErrorMessage'),
  THROTTLE_OVERALL: text('throttleOverallErrorMessage'),
  UNEXPECTED_ERROR: text('unexpectedErrorMessage'),
});

export const errorTitles: ErrorTexts = Object.freeze({
  THROTTLE_ONCE_PER_DAY: text('throttleOncePerDayErrorTitle'),
  THROTTLE_OVERALL: text('throttleOverallErrorTitle'),
  UNEXPECTED_ERROR: text('unexpectedErrorTitle'),
});
