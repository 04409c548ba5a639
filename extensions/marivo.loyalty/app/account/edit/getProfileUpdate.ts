import type { CustomAnswers } from '~/extensions/marivo.auth/app/services/customAnswers';
import {
  ADDRESS_KEYS,
  type AddressKey,
  isAddressKey,
} from '~/extensions/marivo.auth/app/services/memberAttributes';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { toSentValue } from './customFields';
import type { ProfileValues } from './types';

interface Edit {
  values: ProfileValues;
  /** The fields that the form has. */
  keys: string[];
  /** Base64 text of a new photo. */
  image?: string;
  user?: UserRecord;
  /** What the custom fields started with. */
  initialCustomFields: CustomAnswers;
  canChangeEmail: boolean;
}

/** What to send of a profile form; nothing when the member has changed nothing. */
export function getProfileUpdate({
  values,
  keys,
  image,
  user,
  initialCustomFields,
  canChangeEmail,
}: Edit): Record<string, unknown> | undefined {
  const address: Record<AddressKey, string | undefined> = {
    city: values.city,
    city_code: values.city_code,
    street: values.street,
    street_number: values.street_number,
    state: values.state,
    // One that the app has no name for must not get lost.
    country: values.country?.cca2 ?? user?.address?.country,
  };
  const hasNewAddressPart = (key: AddressKey) => user?.address?.[key] !== address[key];
  const hasChanged = (key: string) => {
    if (isAddressKey(key)) return hasNewAddressPart(key);
    if (key === 'address') return ADDRESS_KEYS.some(hasNewAddressPart);
    return user?.[key] !== values[key as keyof ProfileValues];
  };
  const { customUserFields } = values;
  const hasNewCustomField = Object.entries(customUserFields).some(
    ([key, value]) => value !== initialCustomFields[key],
  );
  if (!image && !hasNewCustomField && !keys.some(hasChanged)) return undefined;

  const attributes = keys
    .filter((key) => !isAddressKey(key))
    .filter((key) => key !== 'email' || (canChangeEmail && values.email))
    .map((key) => [key, values[key as keyof ProfileValues]]);
  return {
    ...Object.fromEntries(attributes),
    image,
    custom_fields: Object.entries(customUserFields).map(([key, value]) => ({
      key,
      value: toSentValue(value),
    })),
    address,
  };
}
