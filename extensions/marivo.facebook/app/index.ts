import { logoutMiddleware } from './middleware';
import { de } from './translations/de';
import { en } from './translations/en';

export * from '~/platform/device/facebook';
export { FacebookButton } from './components/FacebookButton';
export const middleware = [logoutMiddleware];
export const trellik = { i18n: { translations: { de, en } } };
