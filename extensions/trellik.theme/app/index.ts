/*
 * Exposes the theme extension to the app: start hooks, provider, screens and reducer, along with
 * the icon helpers, `selectTheme` and the English texts.
 */
import { en } from './translations/en';

export { appDidMount, appWillMount } from './lifecycle';
export { renderProvider } from './renderProvider';
export * as screens from './screens';
export {
  customIconUrlRegex,
  resolveIconSource,
  resolveIconUrl,
} from './services/resolveIconSource';
export { selectTheme } from './state/actions';
export { reducer } from './state/reducer';
export { getAppStyle } from './state/selectors';
export const trellik = { i18n: { translations: { en } } };
