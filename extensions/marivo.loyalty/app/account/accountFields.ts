/*
 * Builds the labelled rows that show a member's account data. There are two ways to them:
 * getConfiguredFields fills the placeholders of each configured format through
 * resolvePayloadValue, while getDefaultFields walks ACCOUNT_FIELDS and asks the settings which
 * attributes are shown. Both read the same AccountData, share getTranslatedLabelForField for their
 * labels, and leave out a row whose value is empty.
 */
import type { CountryInfo } from '~/extensions/marivo.auth/app/country/getCurrentCountry';
import {
  getAttributeSetting,
  getMemberField,
  type MemberField,
} from '~/extensions/marivo.auth/app/services/memberAttributes';
import type { SettingsGroup } from '~/extensions/marivo.auth/app/state/settings';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { readPath } from '~/platform/http';
import { ext } from '../const';
import { areRequirementsMet } from './areRequirementsMet';
import { getBirthdayText } from './getAccountDetails';
import type { ShownCustomField } from './getCustomUserFieldsToShow';
import { ACCOUNT_FIELDS, isMemberField, MEMBER_FIELDS } from './memberFields';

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

const text = textsOf(ext('materialAccountScreen'));

export function getTranslatedLabelForField(name = '') {
  if (name === 'address') return text('addressLabel');
  return isMemberField(name) ? text(MEMBER_FIELDS[name].label) : '';
}

/**
 * Only the last part of the path counts: "custom_user_field.shoe_size" looks for the key
 * "shoe_size".
 */
const findCustomField = ({ customUserFieldsToShow }: AccountData, path: string[]) =>
  customUserFieldsToShow.find(({ key }) => key === path.at(-1));

/** What stands under a path: as the member reads it, or ("identifier") behind it. */
export function resolvePayloadValue(
  key: string,
  data: AccountData,
  kind: 'value' | 'identifier' = 'value',
): unknown {
  // "user.birthday" splits into the source "user" and the path ["birthday"]. A source other than
  // "user" and "custom_user_field" is looked up with its whole key in an object that holds nothing
  // but the country, so "country.name" is found and an unknown source ends as an empty text.
  // `kind` matters for custom fields alone.
  const [source, ...path] = key.split('.');
  if (source === 'custom_user_field') return findCustomField(data, path)?.[kind] ?? '';
  if (source !== 'user') return readPath({ country: data.country }, key.split('.')) || '';
  const value = readPath(data.user, path) ?? '';
  return (path.join('.') === 'birthday' && getBirthdayText(data.user)) || value;
}

function resolveFieldLabel(key: string, data: AccountData): string {
  const [source, ...path] = key.split('.');
  if (source === 'custom_user_field') return findCustomField(data, path)?.name ?? '';
  // Outside of "user" the source itself names the field: "country.name" takes the label of
  // "country", not of "name".
  return getTranslatedLabelForField(source === 'user' ? path.at(-1) : source);
}

/**
 * Lazy, so that "{user.first_name} {user.last_name}" gives two matches instead of one long one.
 * matchAll throws without the g flag.
 */
const PLACEHOLDER = /\{(.+?)\}/g;

/** The configured fields that have something to say. */
export function getConfiguredFields(
  settings: AccountFieldSetting[],
  data: AccountData,
): AccountField[] {
  return settings.flatMap(({ format = '', label, requirements }) => {
    // Requirements compare the identifier of a custom field, while the row shows its value.
    const isMet = areRequirementsMet(requirements, (key) =>
      resolvePayloadValue(key, data, 'identifier'),
    );
    const keys = [...format.matchAll(PLACEHOLDER)].map(([, key]) => key.replace(/[{}]/g, ''));
    const values = keys.map((key) => resolvePayloadValue(key, data));
    // One empty value drops the whole row: without a last name, "{user.first_name}
    // {user.last_name}" shows nothing at all. A format without placeholders gives no row either.
    if (!isMet || keys.length === 0 || !values.every(Boolean)) return [];
    const [onlyKey, ...others] = keys;
    // replace meets the placeholders in the order in which matchAll found them, so counting along
    // pairs each with its value. Being returned from a function, a value that contains "$&" stays
    // as it is.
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

const ADDRESS_PARTS = ['street', 'city_code', 'city'] as const;

function getAddress({ address }: UserRecord) {
  // Missing parts leave separators behind, which are trimmed at both ends: without a street, ",
  // 12345 Town" becomes "12345 Town". With no part at all the result is empty, and the row is left
  // out.
  const [street, cityCode, city] = ADDRESS_PARTS.map((part) => address?.[part] ?? '');
  return `${street}, ${cityCode} ${city}`.replace(/^[,\s]+|[,\s]+$/g, '');
}

/**
 * From the stored gender to the key of its text. One that is not listed here gives no row.
 */
const GENDERS: Record<string, string> = { male: 'male', female: 'female', divers: 'diverse' };

function getShownValue(name: MemberField | 'address', { user, country }: AccountData) {
  switch (name) {
    case 'address':
      return getAddress(user);
    case 'country':
      return country?.name;
    case 'gender': {
      const gender = GENDERS[user.gender ?? ''];
      return gender && text(gender);
    }
    default:
      return getMemberField(user, name);
  }
}

/** The member's attributes in their usual order, as far as the settings show them. */
export function getDefaultFields(
  data: AccountData,
  authSettings?: SettingsGroup<'auth'>,
): AccountField[] {
  // An attribute without this setting is shown; just an explicit false hides it.
  const isShown = (key: MemberField) =>
    getAttributeSetting(authSettings, key).show_in_app !== false;
  return ACCOUNT_FIELDS.flatMap((name) => {
    const value = getShownValue(name, data);
    // The address is shown as soon as one of its parts is.
    const parts = name === 'address' ? ADDRESS_PARTS : [name];
    return value && parts.some(isShown) ? { label: getTranslatedLabelForField(name), value } : [];
  });
}
