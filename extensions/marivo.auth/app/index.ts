import { AppInitQueue } from '~/extensions/trellik.application/app/AppInitQueue';
import { ext } from './const';
import { registerAuthModalScreens } from './navigator';
import { logoutAction } from './services/profile';
import { de } from './translations/de';
import { en } from './translations/en';

export {
  appDidFinishLaunching,
  appDidMount,
  appWillMount,
  appWillUnmount,
} from './lifecycle';
export { middleware } from './middleware';
export { renderProvider } from './renderProvider';
export { screens } from './screens';
export { reducer } from './state/reducer';

export const actions = { logoutAction };
export const trellik = { i18n: { translations: { de, en } } };

registerAuthModalScreens();
AppInitQueue.addExtension(ext());
