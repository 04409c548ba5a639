import { de } from './translations/de';
import { en } from './translations/en';

export { reducer } from './state/reducer';

export const trellik = { i18n: { translations: { de, en } } };
