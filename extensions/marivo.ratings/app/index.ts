/*
 * Gathers what the extension offers to the app. Importing it has a side effect: RatingInlineView
 * is registered as a global modal component.
 */
import { registerGlobalModalComponents } from '~/extensions/marivo.pelnova/app/services/globalModals';
import { RatingInlineView } from './components/RatingInlineView';
import { de } from './translations/de';
import { en } from './translations/en';

export * as screens from './screens';
export { RatingInlineScreen } from './screens/RatingInlineScreen';
export { RatingInlineView };

export const trellik = { i18n: { translations: { de, en } } };

registerGlobalModalComponents({ RatingInlineView });
