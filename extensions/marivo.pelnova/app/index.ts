import { registerModalScreens } from './screens';
import { de } from './translations/de';
import { en } from './translations/en';

export { appDidFinishLaunching, appDidMount, appWillMount } from './lifecycle';
export { middleware } from './middleware';
export { render, renderProvider } from './render';
export { screens } from './screens';
export { reducer } from './state/reducer';

export const trellik = { i18n: { translations: { de, en } } };

registerModalScreens();
