import { registerHtmlElement, SeAttachment } from '~/platform/kit';
import { AppInitQueue } from './AppInitQueue';
import { ext } from './const';
import en from './translations/en';

export { buildConfig } from '~/shell/buildConfig';
export { AppInitQueue } from './AppInitQueue';
export { appActions } from './appActions';
export { InlineMap } from './components/InlineMap';
export { MapView } from './components/MapView';
export { CONFIGURATION_SCHEMA, EXTENSIONS_SCHEMA, ext } from './const';
export { getAppId } from './getAppId';
export { isDevelopment } from './isDevelopment';
export { isProduction } from './isProduction';
export { isRelease } from './isRelease';
export { appDidFinishLaunching, appDidMount, appWillMount, appWillUnmount } from './lifecycle';
export { middleware } from './middleware';
export { openInitialScreen } from './openInitialScreen';
export { resolveAppEndpoint } from './resolveAppEndpoint';
export {
  RemoteDataListScreen,
  RemoteDataListScreen as ListScreen,
} from './screens/RemoteDataListScreen';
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

AppInitQueue.addExtension(ext());
registerHtmlElement('se-attachment', SeAttachment);
registerHtmlElement('attachment', SeAttachment);
