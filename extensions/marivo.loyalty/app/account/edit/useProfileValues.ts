/*
 * Keeps only the member's entries in state and lays them over the record on each render, so
 * untouched fields follow a newer record.
 */
import { useState } from 'react';
import type {
  CustomAnswer,
  CustomAnswers,
} from '~/extensions/marivo.auth/app/services/customAnswers';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { getProfileValues } from './getProfileValues';
import type { ProfileValues } from './types';

/** What a profile form shows, and what of it the member has entered. */
export function useProfileValues(user: UserRecord, customUserFields: CustomAnswers) {
  const [entered, setEntered] = useState<ProfileValues>({ customUserFields: {} });

  return {
    entered,
    values: getProfileValues(user, customUserFields, entered),
    // Merges one level deep; passing `customUserFields` here would replace all entered custom
    // answers, which is why `changeCustomField` merges them by key.
    change: (next: Partial<ProfileValues>) => setEntered((before) => ({ ...before, ...next })),
    changeCustomField: (key: string, value: CustomAnswer) =>
      setEntered((before) => ({
        ...before,
        customUserFields: { ...before.customUserFields, [key]: value },
      })),
  };
}
