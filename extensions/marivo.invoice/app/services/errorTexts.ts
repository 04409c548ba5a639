/*
 * Maps the codes of backend answers to the keys of their titles and messages, which showFailure
 * passes to the lookups for its dialog. The two tables are searched separately, so a code may
 * stand in just one of them.
 */
import { ext } from '../const';

/**
 * For example, rksvExpiredTitle becomes ext('errorMessages.rksvExpiredTitle'). Entries that call
 * ext directly have their text outside that group.
 */
const error = (name: string) => ext(`errorMessages.${name}`);

/** Backend codes, and the status 201 of an accepted upload, which is shown as a dialog too. */
export const errorTitles = Object.freeze({
  201: ext('receiptUploadSuccessDialogTitle'),
  ALREADY_REDEEMED: error('alreadyRedeemedTitle'),
  CASHBOX_NOT_FOUND: error('cashboxNotFoundTitle'),
  INVALID_SIGNATURE: error('invalidSignatureTitle'),
  RKSV_ADDED_TO_QUEUE: error('rksvAddedToQueueTitle'),
  RKSV_ALREADY_IN_QUEUE: error('rksvAlreadyInQueueTitle'),
  RKSV_CANNOT_REDEEM: error('rksvCannotRedeemTitle'),
  RKSV_EXPIRED: error('rksvExpiredTitle'),
  RKSV_REQUIRE_IMAGE_VALIDATION: error('rksvRequireImageValidationTitle'),
  UNEXPECTED_ERROR: error('unexpectedErrorTitle'),
});

/**
 * The key 201 is stored as a string, as with any object, so the number and the string find the
 * same entry. Freezing keeps callers from changing the shared table.
 */
export const errorMessages = Object.freeze({
  201: ext('receiptUploadSuccessDialogText'),
  ALREADY_REDEEMED: error('alreadyRedeemedText'),
  CASHBOX_NOT_FOUND: ext('rksvScanCashboxNotFoundErrorText'),
  INVALID_SIGNATURE: error('invalidSignatureText'),
  RKSV_ADDED_TO_QUEUE: error('rksvAddedToQueueText'),
  RKSV_ALREADY_IN_QUEUE: error('rksvAlreadyInQueueText'),
  RKSV_EXPIRED: error('rksvExpiredText'),
  RKSV_VERIFY_EXCEPTION: error('rksvVerifyExceptionText'),
  RKSV_REQUIRE_IMAGE_VALIDATION: error('rksvRequireImageValidationText'),
  UNEXPECTED_ERROR: error('unexpectedErrorText'),
});
