import { registerGlobalModalComponents } from '~/extensions/marivo.pelnova/app/services/globalModals';
import { RatingInlineView } from './components/RatingInlineView';
import { RatingInlineScreen } from './screens/RatingInlineScreen';
import { de } from './translations/de';
import { en } from './translations/en';

export { RatingInlineScreen, RatingInlineView };

export const screens = { RatingInlineScreen };
export const trellik = { i18n: { translations: { de, en } } };

registerGlobalModalComponents({ RatingInlineView });
