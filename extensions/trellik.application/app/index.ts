/*
 * Gathers what the application extension offers to the app and to other extensions: lifecycle
 * hooks, middleware, reducer, actions, selectors, screens and services. Importing it also has
 * effects. It enters the extension in the init queue, gives the kit its failure views and download
 * texts, and registers the elements for attachments in HTML.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { registerHtmlElement, SeAttachment, setKitDefaults } from '~/platform/kit';
import { renderLoadFailure } from './components/LoadFailedRow';
import { renderFailedView } from './components/LoadFailedView';
import { ext } from './const';
import { AppInitQueue } from './services/AppInitQueue';
import en from './translations/en';

export { buildConfig } from '~/config/buildConfig';
export { isDevelopment } from '~/config/isDevelopment';
export { InlineMap } from './components/InlineMap';
export { MapView } from './components/MapView';
export { CONFIGURATION_SCHEMA, EXTENSIONS_SCHEMA, ext } from './const';
export { appDidFinishLaunching, appDidMount, appWillMount, appWillUnmount } from './lifecycle';
export { middleware } from './middleware';
export {
  RemoteDataListScreen,
  RemoteDataListScreen as ListScreen,
} from './screens/RemoteDataListScreen';
export { AppInitQueue } from './services/AppInitQueue';
export { appActions } from './services/appActions';
export { configuration } from './services/configuration';
export { getAppId } from './services/getAppId';
export { isProduction } from './services/isProduction';
export { isRelease } from './services/isRelease';
export { openInitialScreen } from './services/openInitialScreen';
export { resolveAppEndpoint } from './services/resolveAppEndpoint';
export {
  hideShortcuts,
  QUEUE_TARGET_COMPLETED,
  RESTART_APP,
  restartApp,
  setQueueTargetComplete,
  showAllShortcuts,
  showShortcut,
} from './state/actions';
export { reducer } from './state/reducer';
export {
  getAllShortcuts,
  getAppInitQueueComplete,
  getConfiguration,
  getExtensionCloudUrl,
  getExtensionServiceUrl,
  getExtensionSettings,
  getFirstShortcut,
  getHiddenShortcuts,
  getShortcut,
  isConfigurationLoaded,
  isShortcutVisible,
} from './state/selectors';

export const trellik = { i18n: { translations: { en } } };

// Done on import, so the entry stands before the lifecycle hooks run. appDidFinishLaunching
// reports completion under the same name, ext(), and the two must stay equal.
AppInitQueue.addExtension(ext());
setKitDefaults({
  renderLoadFailure,
  renderFailedView,
  // A function, so the texts are looked up when the kit asks for them and not during import, when
  // the translations above are merely being exported.
  getDownloadTexts: () => ({
    downloadingMessage: I18n.t(ext('downloadStartedMessage')),
    lackPermissionToDownloadMessage: I18n.t(ext('downloadRefusedMessage')),
  }),
});
// Both element names lead to the same component, so content may use either.
registerHtmlElement('se-attachment', SeAttachment);
registerHtmlElement('attachment', SeAttachment);
