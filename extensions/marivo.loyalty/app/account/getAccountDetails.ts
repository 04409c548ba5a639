/*
 * Turns a member's record into the labelled lines of the account page. getAccountDetails first
 * writes every line, with an empty value where the record has nothing to say, and then filters out
 * the empty ones and those that the settings hide. The other exported functions supply the texts
 * for birthday, status and gender.
 */
import type { CountryInfo } from '~/extensions/marivo.auth/app/country/getCurrentCountry';
import { getAttributeSetting } from '~/extensions/marivo.auth/app/services/memberAttributes';
import type { UserStatusItem } from '~/extensions/marivo.auth/app/services/pointsAccount';
import type { SettingsGroup } from '~/extensions/marivo.auth/app/state/settings';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { getDateFormat } from '~/extensions/marivo.pelnova/app/services/format/dateFormat';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { ext } from '../const';
import { parseBackendDay } from '../shared/parseBackendDate';
import type { GenderOption } from './edit/getGenders';

interface Account {
  user: UserRecord;
  authSettings: SettingsGroup<'auth'>;
  userStatus: UserStatusItem[];
  country: CountryInfo | null;
  /**
   * While this is true, the line with the customer id is left out.
   */
  isMergeable: boolean;
}

const text = textsOf(ext('accountScreen'));
/**
 * An empty or missing value is passed on as it is, without its label, so that the filter for empty
 * lines still catches it.
 */
const labelled = (key: string, value?: string) => value && `${I18n.t(ext(key))}: ${value}`;

/**
 * A birthday that can't be parsed gives an empty text, and with it no line.
 */
export function getBirthdayText({ birthday }: UserRecord) {
  const date = parseBackendDay(birthday);
  return date.isValid() ? date.format(getDateFormat().date) : '';
}

/**
 * Only an explicit false hides a status; one without `definition_app` is listed. Two shown
 * statuses "Gold" and "VIP" give "Gold, VIP".
 */
export const getUserStatusString = (userStatus: UserStatusItem[]) =>
  userStatus
    .filter(({ definition_app }) => definition_app?.show_in_accout_details !== false)
    .map(({ name }) => name)
    .join(', ');

export function getGenderValue(gender: string, options?: Partial<GenderOption>[]): string {
  // A list of one is no choice, so the client has not written it for this.
  const own = Array.isArray(options) && options.length > 1 ? options : [];
  // The client's own title goes first. With two or more options and no match, the built-in texts
  // below still apply.
  const option = own.find(({ value }) => value === gender);
  if (option) return option.title ?? '';
  if (gender === 'divers') return I18n.t(ext('materialAccountScreen.diverse'));
  return text(gender === 'male' ? 'male' : 'female');
}

/** The lines of the account page that say who the member is. */
export function getAccountDetails(account: Account): { key: string; text: string }[] {
  const { user, authSettings, userStatus, country, isMergeable } = account;
  const { email, gender, phone_number: phoneNumber, address } = user;
  const birthday = getBirthdayText(user);
  const status = getUserStatusString(userStatus);
  // The order of the entries is the order on the page, and the keys double as the names under
  // which the settings are looked up.
  const lines: Record<string, string | undefined> = {
    email: email && text('profileEmail', { email }),
    gender:
      gender &&
      text('profileGender', { gender: getGenderValue(gender, authSettings.genders_list) }),
    phone: phoneNumber && text('profilePhoneNumber', { phoneNumber }),
    birthday: birthday && text('profileBirthday', { birthday }),
    status: status && text('profileStatus', { status }),
    customer_id: isMergeable ? '' : labelled('customerIdText', user.customer_id),
    street: labelled('streetText', address?.street),
    street_number: labelled('streetNumberText', address?.street_number),
    city_code: labelled('cityCodeText', address?.city_code),
    city: labelled('cityText', address?.city),
    country: labelled('countryText', country?.name),
  };
  /** Always there: no setting hides them. */
  const isAlwaysShown = (key: string) => key === 'phone' || key === 'status';
  // A line needs a text, and then either a key that is always shown or a setting other than
  // `show_in_app: false`; an attribute without that setting is shown.
  return Object.entries(lines)
    .filter(
      ([key, line]) =>
        line &&
        (isAlwaysShown(key) || getAttributeSetting(authSettings, key).show_in_app !== false),
    )
    .map(([key, line]) => ({ key, text: line! }));
}
