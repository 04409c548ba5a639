/*
 * Maps error codes to the keys of translated texts, with one table for titles and one for
 * messages. Both are built by keysUnder, which places short names under the table's group and
 * freezes the result. A code may be in one table only: 400 has a title but no message here,
 * USER_BLOCKED a message but no title.
 */
import type { ErrorTexts } from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import { ext } from '../const';

/**
 * A name with a dot counts as a complete key and stays as it is; others go through ext together
 * with their group. So 'userBlocked' becomes ext('errorMessages.userBlocked'), while
 * 'marivo.loyalty.friendInviteCodeInvalid' is kept. A short name must therefore hold no dot, or it
 * loses its group.
 */
const keysUnder = (group: string, names: Record<string, string>): ErrorTexts =>
  Object.freeze(
    Object.fromEntries(
      Object.entries(names).map(([code, name]) => [
        code,
        name.includes('.') ? name : ext(`${group}.${name}`),
      ]),
    ),
  );

export const errorTitles = keysUnder('errorTitles', {
  400: 'statusCode400',
  UNEXPECTED_ERROR: 'unexpectedError',
  THROTTLE_LIMIT_REACHED: 'throttleLimitReached',
  CHECKIN_THROTTLE_LIMIT_REACHED: 'checkinThrottleLimitReached',
  COUPON_NOT_VALID: 'couponNotValid',
  ALREADY_REDEEMED: 'alreadyRedeemed',
  EMPTY_FIELDS: 'emptyFields',
  CANNOT_REDEEM_INVITE_CODE: 'cannotRedeemInviteCode',
  INVITE_CODE_INVALID: 'inviteCodeInvalid',
});

/**
 * Names cannot be derived from their codes: ALREADY_PARTICIPATED leads to
 * 'bountyAlreadyParticipated', and the invite codes use complete keys outside the group.
 */
export const errorMessages = keysUnder('errorMessages', {
  UNEXPECTED_ERROR: 'unexpectedError',
  ALREADY_REDEEMED: 'alreadyRedeemed',
  CASHBOX_NOT_FOUND: 'cashboxNotFound',
  USER_BLOCKED: 'userBlocked',
  THROTTLE_LIMIT_REACHED: 'throttleLimitReached',
  INVALID_SIGNATURE: 'invalidSignature',
  RKSV_VERIFY_EXCEPTION: 'rksvVerifyException',
  NOT_VALID: 'notValid',
  INVALID_PASSWORD: 'invalidPassword',
  MISSING_PASSWORD_PARAMS: 'missingPasswordParams',
  NEW_PASSWORDS_NO_MATCH: 'newPasswordsNoMatch',
  INCORRECT_CURRENT_PASSWORD: 'incorrectCurrentPassword',
  EMPTY_FIELDS: 'emptyFields',
  ALREADY_PARTICIPATED: 'bountyAlreadyParticipated',
  BOUNTY_NOT_PARTICIPATED: 'bountyNotParticipated',
  CANNOT_REDEEM_INVITE_CODE: 'marivo.loyalty.friendInviteCannotRedeem',
  INVITE_CODE_INVALID: 'marivo.loyalty.friendInviteCodeInvalid',
  MISSING_INVITE_CODE_PARAM: 'marivo.loyalty.friendInviteMissingCode',
  COUPON_DOES_NOT_EXIST: 'couponDoesNotExist',
  COUPON_THROTTLE_LIMIT_REACHED: 'couponThrottleLimitReached',
  COUPON_ALREADY_REDEEMED: 'couponAlreadyRedeemed',
  COUPON_NOT_ACTIVE: 'couponNotActive',
  COUPON_NOT_GIVEN: 'couponNotGiven',
  COUPON_NOT_VALID: 'couponNotValid',
  COUPON_BACKEND_FAULTY_CREDENTIALS: 'couponBackendFaultyCredentilas',
  COUPON_BACKEND_FAILED_REQUEST: 'couponBackendFailedRequest',
  COUPON_BACKEND_FAULTY_CONFIG: 'couponBackendFaultyConfig',
  COUPON_BACKEND_NO_MATCHING_BUNDLE: 'couponBackendNoMatchingBundle',
  CHECKIN_BEACON_NOT_FOUND: 'checkinBeaconNotFound',
  CHECKIN_NOT_ENABLED: 'checkinNotEnabled',
  CHECKIN_THROTTLE_LIMIT_REACHED: 'checkinThrottleLimitReached',
});
