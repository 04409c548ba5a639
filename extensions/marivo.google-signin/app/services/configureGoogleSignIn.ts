import type { SettingsGroup } from '~/extensions/marivo.auth/app/state/settings';
import { configure } from '~/platform/device/google';

/** Google's answer comes back by a scheme that is the client's id, backwards. */
const getIosClientId = () =>
  process.env.EXPO_PUBLIC_GOOGLE_IOS_URL_SCHEME?.split('.').reverse().join('.');

export const configureGoogleSignIn = (authSettings?: SettingsGroup<'auth'>) =>
  configure({
    webClientId: authSettings?.google_login?.web_client_id ?? '',
    iosClientId: getIosClientId() || undefined,
  });
