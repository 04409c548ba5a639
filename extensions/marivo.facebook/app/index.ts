import { logoutMiddleware } from './middleware';
import { de } from './translations/de';
import { en } from './translations/en';

// By name: `export *` would load Facebook's package at each start, for everybody.
export { AccessToken, LoginManager, ShareDialog } from '~/platform/device/facebook';
export { GraphRequest, GraphRequestManager } from '~/platform/device/graph';
export { FacebookButton } from './components/FacebookButton';
export const middleware = [logoutMiddleware];
export const trellik = { i18n: { translations: { de, en } } };
