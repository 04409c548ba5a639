import type { SettingsGroup } from '~/extensions/marivo.auth/app/state/settings';
import { configure } from '~/platform/device/google';

export const configureGoogleSignIn = (authSettings?: SettingsGroup<'auth'>) =>
  configure({ webClientId: authSettings?.google_login?.web_client_id ?? '' });
