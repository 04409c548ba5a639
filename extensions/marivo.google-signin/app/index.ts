/*
 * Brings together what the extension offers the app: the sign-in button, the middleware that acts
 * on a logout, and the German and English texts.
 */
import { logoutMiddleware } from './middleware';
import { de } from './translations/de';
import { en } from './translations/en';

export { PelnaGoogleSigninButton } from './components/PelnaGoogleSigninButton';
export const middleware = [logoutMiddleware];
export const trellik = { i18n: { translations: { de, en } } };
