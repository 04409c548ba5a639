import { de } from './translations/de';
import { en } from './translations/en';

export { appDidMount } from './lifecycle';
export * as screens from './screens';
export { fetchCmsModel } from './state/actions';
export { reducer } from './state/reducer';
export { getCmsModel } from './state/selectors';

export const trellik = { i18n: { translations: { de, en } } };
