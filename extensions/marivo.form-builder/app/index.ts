/*
 * Gathers what the extension offers the app: component, screens, reducer, start hook and
 * translations.
 */
import { de } from './translations/de';
import { en } from './translations/en';

export { FormGenerator } from './components/FormGenerator';
export { appDidMount } from './lifecycle';
export * as screens from './screens';
export { reducer } from './state/reducer';

export const trellik = { i18n: { translations: { de, en } } };
