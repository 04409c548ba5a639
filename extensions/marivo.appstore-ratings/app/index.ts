/*
 * Makes the picker known to the global modals under the name RatingPicker, by which the review
 * prompt opens it, and supplies the German and English texts.
 */
import { registerGlobalModalComponents } from '~/extensions/marivo.pelnova/app/services/globalModals';
import { RatingPicker } from './components/RatingPicker';
import { de } from './translations/de';
import { en } from './translations/en';

export { triggerAppReviewPrompt } from './services/triggerAppReviewPrompt';

export const trellik = { i18n: { translations: { de, en } } };

export function appWillMount() {
  registerGlobalModalComponents({ RatingPicker });
}
