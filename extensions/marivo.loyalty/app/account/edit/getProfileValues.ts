/*
 * Builds the values that a profile form shows or checks from three layers: the member's record,
 * the custom answers given with it, and what has been entered, which wins over both.
 */
import { getCountryName } from '~/extensions/marivo.auth/app/country/countryNames';
import type { CustomAnswers } from '~/extensions/marivo.auth/app/services/customAnswers';
import { getMemberField } from '~/extensions/marivo.auth/app/services/memberAttributes';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { MEMBER_FIELD_KEYS } from '../memberFields';
import type { ProfileValues } from './types';

/**
 * A code that has no name in the current language gives null, so the form shows no country;
 * getProfileUpdate then falls back to the code in the record.
 */
function getCountry({ address }: UserRecord) {
  const cca2 = address?.country ?? '';
  const name = cca2 && getCountryName(cca2, I18n.locale);
  return name ? { cca2, name } : null;
}

/** The member's record, and over it what has been entered: the rest follows what changes elsewhere. */
export const getProfileValues = (
  user: UserRecord,
  customUserFields: CustomAnswers,
  entered: ProfileValues,
): ProfileValues => ({
  ...Object.fromEntries(MEMBER_FIELD_KEYS.map((key) => [key, getMemberField(user, key)])),
  country: getCountry(user),
  ...entered,
  customUserFields: { ...customUserFields, ...entered.customUserFields },
});
