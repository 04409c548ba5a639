/*
 * Ties the extension to the start and end of the app. Before the mount it prepares the services
 * and loads the configuration, after the mount it throws if none has arrived, and after the launch
 * it reports its part of the init queue as complete. The unsubscribe functions wait in a module
 * variable from mount to unmount.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { type App, priorities, setPriority } from '~/platform/app-builder';
import { setFailureText } from '~/platform/http';
import { ext } from './const';
import { fillAppActions } from './services/appActions';
import { followTimeZone } from './services/followTimeZone';
import { loadConfiguration, registerConfiguration } from './services/loadConfiguration';
import { watchAppState } from './services/watchAppState';
import { setQueueTargetComplete } from './state/actions';
import { isConfigurationLoaded } from './state/selectors';

let subscriptions: (() => void)[] = [];

export const appWillMount = setPriority((app: App) => {
  const store = app.getStore()!;
  // Set ahead of the load, whose request may already fail. As a function it finds the text at the
  // time of the failure.
  setFailureText(() => I18n.t(ext('networkErrorMessage')));
  registerConfiguration();
  fillAppActions(app);
  subscriptions = [watchAppState(store), followTimeZone(store)];
  return loadConfiguration(store);
}, priorities.INIT);

export function appDidMount(app: App) {
  if (!isConfigurationLoaded(app.getStore()?.getState())) {
    throw new Error(I18n.t(ext('configurationLoadErrorMessage')));
  }
}

export function appDidFinishLaunching(app: App) {
  app.getStore()?.dispatch(setQueueTargetComplete(ext()));
}

export function appWillUnmount() {
  for (const unsubscribe of subscriptions) unsubscribe();
}
