import { CmsCreateScreen } from './screens/CmsCreateScreen';
import { CmsDetailsScreen } from './screens/CmsDetailsScreen';
import { CmsEditScreen } from './screens/CmsEditScreen';
import { GenericListScreen } from './screens/GenericListScreen';
import { de } from './translations/de';
import { en } from './translations/en';

export { appDidMount } from './lifecycle';
export { fetchCmsModel } from './state/actions';
export { reducer } from './state/reducer';
export { getCmsModel } from './state/selectors';

export const screens = { GenericListScreen, CmsCreateScreen, CmsEditScreen, CmsDetailsScreen };
export const trellik = { i18n: { translations: { de, en } } };
