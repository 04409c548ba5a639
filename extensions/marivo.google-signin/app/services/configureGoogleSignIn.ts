import type { SettingsGroup } from '~/extensions/marivo.auth/app/state/types';
import { configure } from '~/platform/device/google';

export const configureGoogleSignIn = (authSettings?: SettingsGroup) =>
  configure({ webClientId: authSettings?.google_login?.web_client_id ?? '' });
