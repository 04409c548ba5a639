import { getAppSettings, getPelnaSettings } from '../state/selectors';

export interface TermsLinks {
  terms: string;
  privacyPolicy: string;
}

/** The addresses that the terms texts link to; a group that names one wins, even with an empty text. */
export function getTermsLinks(state: unknown): TermsLinks {
  const auth = getPelnaSettings(state, 'auth') ?? {};
  const app = getAppSettings(state) ?? {};
  const choose = (
    key: 'terms_file' | 'privacy_policy_file',
    appKey: 'terms_of_use_url' | 'privacy_policy_url',
  ) => auth[key] ?? app[appKey] ?? '';
  return {
    terms: choose('terms_file', 'terms_of_use_url'),
    privacyPolicy: choose('privacy_policy_file', 'privacy_policy_url'),
  };
}
