/*
 * Offers the screens, reducer, texts and model access of the extension to the app.
 */
import { setFilterModels } from '~/extensions/marivo.pelnova/app/components/genericFilter/filterModels';
import { fetchCmsModel } from './state/actions';
import { getCmsModel } from './state/selectors';
import { de } from './translations/de';
import { en } from './translations/en';

export { appDidMount } from './lifecycle';
export * as screens from './screens';
export { reducer } from './state/reducer';
export { fetchCmsModel, getCmsModel };

export const trellik = { i18n: { translations: { de, en } } };

// Runs as soon as this module is loaded, and gives the generic filter its way to fetch and read
// models.
setFilterModels({ fetchCmsModel, getCmsModel });
