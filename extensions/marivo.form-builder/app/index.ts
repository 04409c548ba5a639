import { FormScreen } from './screens/FormScreen';
import { FormSubmissionDetailScreen } from './screens/FormSubmissionDetailScreen';
import { de } from './translations/de';
import { en } from './translations/en';

export { FormGenerator } from './components/FormGenerator';
export { appDidMount } from './lifecycle';
export { reducer } from './state/reducer';

export const screens = { FormScreen, FormSubmissionDetailScreen };
export const trellik = { i18n: { translations: { de, en } } };
