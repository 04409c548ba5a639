/*
 * Gathers what the extension gives to the app: its state, screens, provider and start-up step.
 */
import { changeLocaleMiddleware } from './middleware';
import {
  getActiveChannelId,
  getActiveLocales,
  getModuleState,
  getSelectedLocale,
} from './state/selectors';

export { LocalizationProvider } from './components/LocalizationProvider';
export { I18n } from './I18n';
export { appWillMount, renderProvider } from './lifecycle';
export * as screens from './screens';
export { LocalizationContext } from './services/LocalizationContext';
export { reducer } from './state/reducer';
/**
 * The reducer only stores the locale; this middleware makes I18n and dayjs follow it.
 */
export const middleware = [changeLocaleMiddleware];
export const selectors = {
  getModuleState,
  getSelectedLocale,
  getActiveLocales,
  getActiveChannelId,
};
