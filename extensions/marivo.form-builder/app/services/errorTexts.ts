/*
 * Pairs two error codes with the keys of their alert texts; both tables hold the same codes, so
 * one code finds title and message.
 */
import type { ErrorTexts } from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import { ext } from '../const';

export const errorTitles: ErrorTexts = Object.freeze({
  UNEXPECTED_ERROR: ext('errorTitles.unexpectedError'),
  REQUIRED_FIELDS_MISSING: ext('errorTitles.requiredFieldsMissing'),
});

export const errorMessages: ErrorTexts = Object.freeze({
  UNEXPECTED_ERROR: ext('errorMessages.unexpectedError'),
  REQUIRED_FIELDS_MISSING: ext('errorMessages.requiredFieldsMissing'),
});
