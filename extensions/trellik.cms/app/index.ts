import { en } from './translations/en';

export { appDidMount } from './lifecycle';
export { reducer } from './state/reducer';

export const trellik = { i18n: { translations: { en } } };
