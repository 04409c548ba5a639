/*
 * Gathers what the extension offers to the app: screens, components, reducer, start hook, and its
 * German and English texts.
 */
import { PageComponent } from './components/PageComponent';
import { de } from './translations/de';
import { en } from './translations/en';

export { TPageComponent } from './components/PageComponent';
export { appDidMount } from './lifecycle';
export * as screens from './screens';
export { reducer } from './state/reducer';

export const components = { PageComponent };
export const trellik = { i18n: { translations: { de, en } } };
