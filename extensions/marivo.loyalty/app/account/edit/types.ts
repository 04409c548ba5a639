import type { CountryInfo } from '~/extensions/marivo.auth/app/country/getCurrentCountry';
import type { CustomAnswers } from '~/extensions/marivo.auth/app/services/customAnswers';
import type { MemberField } from '~/extensions/marivo.auth/app/services/memberAttributes';

/** The fields that the forms keep as texts. */
export type TextKey = Exclude<MemberField, 'country'>;

/** What the member has entered into a profile form. */
export type ProfileValues = { [Key in TextKey]?: string } & {
  country?: CountryInfo | null;
  customUserFields: CustomAnswers;
};
