/*
 * Gathers the extension's lifecycle hooks, update service and English texts.
 */
import en from './translations/en';

export { appDidMount, appWillMount } from './lifecycle';
export { codePush } from './services/codePush';

export const trellik = { i18n: { translations: { en } } };
