import { useState } from 'react';
import { resolveCountryInfo } from '~/extensions/marivo.auth/app/country/resolveCountryInfo';
import type {
  CustomAnswer,
  CustomAnswers,
} from '~/extensions/marivo.auth/app/services/customAnswers';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { useOnOpen } from '~/platform/kit';
import type { ProfileValues, TextKey } from './types';

const readTexts = ({ address, ...user }: UserRecord): Record<TextKey, string | undefined> => ({
  email: user.email,
  first_name: user.first_name,
  last_name: user.last_name,
  customer_id: user.customer_id,
  birthday: user.birthday,
  gender: user.gender,
  street: address?.street,
  street_number: address?.street_number,
  city: address?.city,
  city_code: address?.city_code,
  state: address?.state,
});

/** What a profile form holds: first the member's record, then what is typed. */
export function useProfileValues(user: UserRecord, customUserFields: CustomAnswers) {
  const [values, setValues] = useState<ProfileValues>(() => ({
    ...readTexts(user),
    country: null,
    customUserFields,
  }));
  const [isCountryKnown, setCountryKnown] = useState(false);
  const change = (next: Partial<ProfileValues>) => setValues((before) => ({ ...before, ...next }));

  useOnOpen(() => {
    resolveCountryInfo().then((country) => {
      if (country) change({ country });
      setCountryKnown(true);
    });
  });

  return {
    values,
    isCountryKnown,
    change,
    changeCustomField: (key: string, value: CustomAnswer) =>
      setValues((before) => ({
        ...before,
        customUserFields: { ...before.customUserFields, [key]: value },
      })),
  };
}
