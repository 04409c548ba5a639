import { useState } from 'react';
import { resolveCountryInfo } from '~/extensions/marivo.auth/app/country/resolveCountryInfo';
import type {
  CustomAnswer,
  CustomAnswers,
} from '~/extensions/marivo.auth/app/services/customAnswers';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { useOnOpen } from '~/platform/kit';
import type { ProfileValues, TextKey } from './types';

const IDENTITY = [
  'email',
  'first_name',
  'last_name',
  'customer_id',
  'birthday',
  'gender',
] as const satisfies TextKey[];

function readRecord(user: UserRecord): Omit<ProfileValues, 'customUserFields'> {
  const { country: _code, ...address } = user.address ?? {};
  const identity = Object.fromEntries(IDENTITY.map((key) => [key, user[key]]));
  return { ...identity, ...address, country: null };
}

/** What a profile form holds: first the member's record, then what is typed. */
export function useProfileValues(user: UserRecord, customUserFields: CustomAnswers) {
  const [values, setValues] = useState<ProfileValues>(() => ({
    ...readRecord(user),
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
