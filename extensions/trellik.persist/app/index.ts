import { getResolvedLocaleForApp } from '~/extensions/trellik.i18n/app/appLocale';
import { ext as i18n } from '~/extensions/trellik.i18n/app/const';
import { holdStart } from '~/platform/app-builder';
import { preloadState, type StoredSlices } from '~/platform/persistence';

export { enhancers, middleware, purgeStore } from '~/platform/persistence';

/** What the backend has sent is in the language of the run that loaded it. */
const isInOtherLanguage = async (stored: StoredSlices) =>
  stored[i18n()]?.selectedLocale !== (await getResolvedLocaleForApp());

holdStart(preloadState(isInOtherLanguage));
