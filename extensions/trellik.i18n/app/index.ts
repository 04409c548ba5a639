import { changeLocaleMiddleware } from './changeLocaleMiddleware';
import {
  getActiveChannelId,
  getActiveLocales,
  getModuleState,
  getSelectedLocale,
} from './state/selectors';

export { LocalizationProvider } from './components/LocalizationProvider';
export { I18n } from './I18n';
export { LocalizationContext } from './LocalizationContext';
export { appWillMount, renderProvider } from './lifecycle';
export * as screens from './screens';
export { reducer } from './state/reducer';
export const middleware = [changeLocaleMiddleware];
export const selectors = {
  getModuleState,
  getSelectedLocale,
  getActiveLocales,
  getActiveChannelId,
};
