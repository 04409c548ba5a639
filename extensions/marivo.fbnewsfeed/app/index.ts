/*
 * Offers the extension's screens and its German and English texts.
 */
import { de } from './translations/de';
import { en } from './translations/en';

export * as screens from './screens';
export const trellik = { i18n: { translations: { de, en } } };
