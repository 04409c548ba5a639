/*
 * Gathers the screen base, header, location wrapper, state functions and startup hook of the CMS
 * in one place, so that importers need not know its folders. The English texts are exported under
 * their language key.
 */
import { en } from './translations/en';

export { CmsHeader } from './components/CmsHeader';
export { currentLocation } from './components/currentLocation';
export {
  CATEGORIES_SCHEMA,
  IMAGE_ATTACHMENTS_SCHEMA,
  VIDEO_ATTACHMENTS_SCHEMA,
} from './const';
export { appDidMount } from './lifecycle';
export { CmsListScreen } from './screens/CmsListScreen';
export {
  clearScreenState,
  invalidateLoadedCollections,
  setScreenState,
} from './state/actions';
export { childCategories, cmsCollection } from './state/cmsCollection';
export { reducer } from './state/reducer';
export { getCategories, getScreenState } from './state/selectors';

export const trellik = { i18n: { translations: { en } } };
