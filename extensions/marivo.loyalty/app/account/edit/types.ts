import type { CountryInfo } from '~/extensions/marivo.auth/app/country/getCurrentCountry';
import type { MemberField } from '../memberFields';

/** What a custom field holds while it is edited: a choice, a shop, a text or a flag. */
export type CustomFieldValues = Record<string, any>;

/** The members that the forms keep as texts. */
export type TextKey = Exclude<MemberField, 'country' | 'phone_number'>;

/** What the member has entered into a profile form. */
export type ProfileValues = { [Key in TextKey]?: string } & {
  country?: CountryInfo | null;
  customUserFields: CustomFieldValues;
};
