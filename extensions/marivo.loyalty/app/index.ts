import { registerComponents } from './registerComponents';
import { screens } from './screens';
import { de } from './translations/de';
import { en } from './translations/en';

export { appDidFinishLaunching, appWillMount, appWillUnmount } from './lifecycle';
export { reducer } from './state/reducer';
export { screens };

export const trellik = { i18n: { translations: { de, en } } };

registerComponents();
