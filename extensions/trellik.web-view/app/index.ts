/*
 * Gathers what the web-view extension offers the app: screens, actions, middleware and
 * translations. Loading it also registers its screens as modals.
 */
import { ModalScreens } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import { ext } from './const';
import * as screens from './screens';
import { openUrlInExternalBrowser, openWebViewScreen } from './services/openInBrowser';
import { openShortcutURL } from './services/openURL';
import { en } from './translations/en';

export { WebViewScreen } from './screens/WebViewScreen';
export { openURL } from './services/openURL';
/**
 * These are the connected screens; the WebViewScreen exported above is the bare class, which can
 * be extended.
 */
export { screens };

export const actions = { openURL: openShortcutURL, openUrlInExternalBrowser };
export const middleware = [openWebViewScreen];
export const trellik = { i18n: { translations: { en } } };

// Gives the same names that openURL later passes to openInModal.
ModalScreens.registerModalScreens(Object.keys(screens).map((name) => ext(name)));
