/*
 * Ties the extension to the mounting, launching and unmounting of the app. Before the mount it
 * publishes the app's screens and hooks into the requests; at the mount it registers navigator and
 * resources, starts its listeners and then the start sequence. What undoes the listeners is
 * gathered in one list, which unmounting empties. A tracing transaction spans the whole, opened in
 * `appWillMount` and closed in `appDidFinishLaunching`.
 */
import {
  finishSpan,
  finishTransaction,
  startSpan,
  startTransaction,
} from '~/extensions/marivo.pelnova/app/services/tracing';
import { getExtensionSettings } from '~/extensions/trellik.application/app/state/selectors';
import { appScreens } from '~/extensions/trellik.navigation/app/services/appScreens';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import type { App } from '~/platform/app-builder';
import { onReconnect } from '~/platform/device/network';
import AsyncStorage from '~/platform/device/storage';
import { AppState } from '~/platform/device/system';
import { listenToAnswers, registerInterceptor } from '~/platform/http';
import { ext } from './const';
import { LANGUAGE_CHANGED_KEY } from './country/changeAppLocale';
import { registerAllScreensNavigatorStack, registerAuthNavigator } from './navigator';
import { registerResources } from './registerResources';
import { createRequestInterceptor } from './services/headers';
import { createSessionWatch } from './start/createSessionWatch';
import { createStoreWatcher } from './start/createStoreWatcher';
import { endOfflineMode } from './start/endOfflineMode';
import { restoreLogin } from './start/refreshUser';
import { runStart } from './start/runStart';

const TRANSACTION = `mounting ${ext()}`;

/** Given back when the app unmounts. */
const subscriptions: (() => void)[] = [];

export function appWillMount(app: App) {
  startTransaction(TRANSACTION, app);
  // Copying descriptors keeps getters as getters instead of calling them now. The object itself
  // stays the same, so modules that have already imported it see the screens.
  Object.defineProperties(appScreens, Object.getOwnPropertyDescriptors(app.getScreens()));
  registerAllScreensNavigatorStack(app.getScreens());
  // The state is fetched when the callback runs, so the interceptor doesn't need a store yet at
  // this point.
  subscriptions.push(
    registerInterceptor(createRequestInterceptor(() => app.getStore()!.getState())),
  );
}

export function appDidMount(app: App) {
  const store = app.getStore()!;
  const { getState } = store;
  const dispatch = store.dispatch as AppDispatch;
  startSpan(TRANSACTION, 'appDidMount', {}, 'calling appDidMount()');

  registerAuthNavigator(getExtensionSettings(getState(), ext()).allScreensProtected === true);
  registerResources();

  const goOnline = () => endOfflineMode(dispatch, getState);
  const network = onReconnect(goOnline);
  const foreground = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    // A failed restore is swallowed, and `goOnline` doesn't wait for it.
    restoreLogin(dispatch, getState).catch(() => undefined);
    goOnline();
  });
  // Comes before `runStart`, so that the watchers already see what the start dispatches and the
  // answers it gets.
  subscriptions.push(
    () => network.remove(),
    () => foreground.remove(),
    store.subscribe(createStoreWatcher({ dispatch, getState })),
    listenToAnswers(createSessionWatch(dispatch, getState)),
  );

  // The span ends even if the start fails; the failure still reaches the caller.
  return runStart(dispatch, getState).finally(() => finishSpan(TRANSACTION, 'appDidMount'));
}

export function appDidFinishLaunching() {
  startSpan(TRANSACTION, 'appDidFinishLaunching', {}, 'calling appDidFinishLaunching()');
  // A full device takes no text any more, not even an empty one.
  const cleared = AsyncStorage.setItem(LANGUAGE_CHANGED_KEY, '').catch(() =>
    AsyncStorage.removeItem(LANGUAGE_CHANGED_KEY),
  );
  // Span and transaction end without waiting for the storage. The caller gets the promise, which
  // fails only if the removal fails as well.
  finishSpan(TRANSACTION, 'appDidFinishLaunching');
  finishTransaction(TRANSACTION);
  return cleared;
}

export function appWillUnmount() {
  // `splice(0)` empties the list before anything is called, so a second unmount does nothing and a
  // new mount starts afresh.
  for (const unsubscribe of subscriptions.splice(0)) unsubscribe();
}
