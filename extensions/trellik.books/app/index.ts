/*
 * Gathers the extension's screens, reducer and English texts for export.
 */
import { en } from './translations/en';

export * as screens from './screens';
export { reducer } from './state/reducer';

export const trellik = { i18n: { translations: { en } } };
