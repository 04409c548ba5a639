import { en } from './translations/en';

export { screens } from './screens';
export { reducer } from './state/reducer';

export const trellik = { i18n: { translations: { en } } };
