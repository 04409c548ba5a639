import { useState } from 'react';
import { resolveCountryInfo } from '~/extensions/marivo.auth/app/country/resolveCountryInfo';
import type {
  CustomAnswer,
  CustomAnswers,
} from '~/extensions/marivo.auth/app/services/customAnswers';
import { getMemberField } from '~/extensions/marivo.auth/app/services/memberAttributes';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { useOnOpen } from '~/platform/kit';
import { MEMBER_FIELD_KEYS } from '../memberFields';
import type { ProfileValues } from './types';

/** What a profile form holds: first the member's record, then what is typed. */
export function useProfileValues(user: UserRecord, customUserFields: CustomAnswers) {
  const [values, setValues] = useState<ProfileValues>(() => ({
    ...Object.fromEntries(MEMBER_FIELD_KEYS.map((key) => [key, getMemberField(user, key)])),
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
