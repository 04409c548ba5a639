/*
 * Gathers what other extensions may use of navigation and sets up shared behaviour once, when the
 * module is first loaded. The gesture handler import comes first because that library asks to be
 * loaded before everything else. Most of the rest only passes on components, services and state.
 * The two calls at the end have side effects: one gives the UI kit its language and texts, the
 * other silences a warning.
 */
import 'react-native-gesture-handler';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { ignoreWarning } from '~/platform/device/warnings';
import { setKitDefaults } from '~/platform/kit';
import { ext } from './const';
import en from './translations/en';

export { SET_NAVIGATION_INITIALIZED } from '~/extensions/trellik.application/app/state/actions';
export { FocusTriggerBase } from './components/FocusTriggerBase';
export { HeaderBackButton } from './components/header/HeaderBackButton';
export { HeaderBackground } from './components/header/HeaderBackground';
export { HeaderCloseButton } from './components/header/HeaderCloseButton';
export { HeaderIconButton } from './components/header/HeaderIconButton';
export { HeaderTextButton } from './components/header/HeaderTextButton';
export { HeaderTitle } from './components/header/HeaderTitle';
export { NavigationBaseItem } from './components/menu/NavigationBaseItem';
export { withBackHandling } from './components/withBackHandling';
export {
  withChildrenRequired,
  withChildrenRequired as shortcutChildrenRequired,
} from './components/withChildrenRequired';
export { withIsFocused } from './components/withIsFocused';
export { withSubNavigationScreen } from './components/withSubNavigationScreen';
export { MAIN_NAVIGATION_SCREEN_TYPES, MODAL } from './const';
export { render } from './render';
export * as screens from './screens';
export { IconGrid } from './screens/IconGrid';
export { List } from './screens/List';
export { BackHandlerAndroid } from './services/BackHandlerAndroid';
export { Decorators } from './services/Decorators';
export { composeNavigationStyles, HeaderStyles } from './services/HeaderStyles';
export { closeModal, ModalScreens, openInModal } from './services/ModalScreens';
export { NavigationStacks } from './services/NavigationStacks';
export {
  getCurrentRoute,
  getRouteParams,
  goBack,
  navigateTo,
  navigationRef,
  push,
  replace,
} from './services/navigation';
export { reducer } from './state/reducer';
export { getNavInitialized, isTabBarNavigation } from './state/selectors';

/**
 * Empty, since this extension declares no actions of its own; the one action type exported above
 * comes from the application extension.
 */
export const actions = {};
export const trellik = { i18n: { translations: { en } } };

// The kit gets functions instead of finished texts, so each call reads the locale and translation
// of that moment and a later change of language is followed.
setKitDefaults({
  getLanguage: () => I18n.locale,
  getCloseKeyboardText: () => I18n.t(ext('closeKeyboard')),
  // The name picks the translation key: 'close' looks up iconButton.close. An empty result becomes
  // undefined, so the kit gets either a real description or none.
  describeIcon: (name) => I18n.t(ext(`iconButton.${name}`), { defaultValue: '' }) || undefined,
});
// Route parameters stay in memory, so they may hold functions.
ignoreWarning('Non-serializable values were found in the navigation state');
