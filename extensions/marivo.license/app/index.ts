import { loginRequired } from '~/extensions/marivo.auth/app/components/loginRequired';
import { LicenseScreen } from './screens/LicenseScreen';

/** Open to everyone: the login screens link to it. */
export const screens = { LicenseScreen: loginRequired(LicenseScreen, false) };
