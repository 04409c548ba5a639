import type { CountryInfo } from '~/extensions/marivo.auth/app/country/getCurrentCountry';
import type { AttributeSettings } from '~/extensions/marivo.auth/app/state/settings';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { getDateFormat } from '~/extensions/marivo.pelnova/app/services/format/dateFormat';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { ext } from '../const';
import { parseBackendDay } from '../shared/parseBackendDate';
import { areRequirementsMet } from './areRequirementsMet';
import type { ShownCustomField } from './getCustomUserFieldsToShow';
import { readPath } from './getStoredAttribute';

export interface AccountData {
  user: UserRecord;
  customUserFieldsToShow: ShownCustomField[];
  country: CountryInfo | null;
}

/** A field of the account as the client's settings describe it. */
export interface AccountFieldSetting {
  /** A text with paths in braces: "{user.first_name} {user.last_name}". */
  format?: string;
  label?: string;
  requirements?: unknown;
}

export interface AccountField {
  label: string;
  value: string;
}

const LABELS: Record<string, string> = {
  first_name: 'firstNameLabel',
  last_name: 'lastNameLabel',
  email: 'emailLabel',
  phone_number: 'phoneNumberLabel',
  birthday: 'birthdayLabel',
  gender: 'genderLabel',
  customer_id: 'customerIdLabel',
  address: 'addressLabel',
  street: 'streetLabel',
  city_code: 'cityCodeLabel',
  city: 'cityLabel',
  state: 'stateLabel',
  street_number: 'streetNumberLabel',
  country: 'countryLabel',
};

const text = (key: string) => I18n.t(ext(`materialAccountScreen.${key}`));

export const getTranslatedLabelForField = (name = '') =>
  Object.hasOwn(LABELS, name) ? text(LABELS[name]) : '';

const findCustomField = ({ customUserFieldsToShow }: AccountData, path: string[]) =>
  customUserFieldsToShow.find(({ key }) => key === path.at(-1));

function formatBirthday(birthday: string) {
  const date = parseBackendDay(birthday);
  return date.isValid() ? date.format(getDateFormat().date) : birthday;
}

/** What stands under a path: as the member reads it, or ("identifier") behind it. */
export function resolvePayloadValue(
  key: string,
  data: AccountData,
  kind: 'value' | 'identifier' = 'value',
): unknown {
  const [source, ...path] = key.split('.');
  if (source === 'custom_user_field') return findCustomField(data, path)?.[kind] ?? '';
  if (source !== 'user') return readPath({ country: data.country }, key.split('.')) || '';
  const value = readPath(data.user, path) ?? '';
  return path.join('.') === 'birthday' && value ? formatBirthday(value) : value;
}

function resolveFieldLabel(key: string, data: AccountData): string {
  const [source, ...path] = key.split('.');
  if (source === 'custom_user_field') return findCustomField(data, path)?.name ?? '';
  return getTranslatedLabelForField(source === 'user' ? path.at(-1) : source);
}

const PLACEHOLDER = /\{(.+?)\}/g;

/** The configured fields that have something to say. */
export function getConfiguredFields(
  settings: AccountFieldSetting[],
  data: AccountData,
): AccountField[] {
  return settings.flatMap(({ format = '', label, requirements }) => {
    const isMet = areRequirementsMet(requirements, (key) =>
      resolvePayloadValue(key, data, 'identifier'),
    );
    const keys = [...format.matchAll(PLACEHOLDER)].map(([, key]) => key.replace(/[{}]/g, ''));
    const values = keys.map((key) => resolvePayloadValue(key, data));
    if (!isMet || keys.length === 0 || !values.every(Boolean)) return [];
    const [onlyKey, ...others] = keys;
    let index = 0;
    return {
      label: label || (others.length === 0 ? resolveFieldLabel(onlyKey, data) : ''),
      value: format.replace(PLACEHOLDER, () => {
        index += 1;
        return String(values[index - 1]);
      }),
    };
  });
}

function getAddress({ address = {} }: UserRecord) {
  const { street = '', city_code = '', city = '' } = address;
  return `${street}, ${city_code} ${city}`.replace(/^[,\s]+|[,\s]+$/g, '');
}

const GENDERS: Record<string, string> = { male: 'male', female: 'female', divers: 'diverse' };

/** The member's attributes in their usual order, as far as the settings show them. */
export function getDefaultFields(
  { user, country }: AccountData,
  attributes: AttributeSettings = {},
): AccountField[] {
  const isShown = (key: string) => attributes[key]?.show_in_app !== false;
  const gender = GENDERS[user.gender ?? ''];
  const fields: [name: string, isShown: boolean, value?: string][] = [
    ['first_name', isShown('name'), user.first_name],
    ['last_name', isShown('name'), user.last_name],
    ['email', isShown('email'), user.email],
    ['phone_number', isShown('phone'), user.phone_number],
    ['birthday', isShown('birthday'), user.birthday],
    ['gender', isShown('gender'), gender && text(gender)],
    ['customer_id', isShown('customer_id'), user.customer_id],
    ['address', ['street', 'city_code', 'city'].some(isShown), getAddress(user)],
    ['country', isShown('country'), country?.name],
  ];
  return fields.flatMap(([name, isVisible, value]) =>
    isVisible && value ? { label: getTranslatedLabelForField(name), value } : [],
  );
}
