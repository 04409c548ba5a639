/*
 * Ties the extension to the app's life. Mounting keeps the app and registers the resources;
 * launching then listens for returns to the foreground and holds back restarts while a paid reward
 * is shown; unmounting ends both the listening and open redemptions. The tracing transaction
 * opened in `appWillMount` is finished in `appDidFinishLaunching`, so the two have to run in this
 * order.
 */
import { isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import {
  finishSpan,
  finishTransaction,
  startSpan,
  startTransaction,
} from '~/extensions/marivo.pelnova/app/services/tracing';
import { getIsInternetAvailable } from '~/extensions/marivo.pelnova/app/state/selectors';
import { holdRestartWhile } from '~/extensions/trellik.application/app/services/holdRestart';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import type { App } from '~/platform/app-builder';
import { AppState } from '~/platform/device/system';
import { ext } from './const';
import { registerResources } from './registerResources';
import { leaveOpenRedemptions } from './rewards/redemption/redeemReward';
import { refreshOnReturn } from './shared/refreshOnReturn';
import { getPaidReward } from './state/selectors';

const TRANSACTION = `mounting ${ext()}`;

let app: App | undefined;
/**
 * The last state seen, needed because the change event names only the new one.
 */
let appState = AppState.currentState;
let subscription: { remove(): void } | undefined;

export function appWillMount(mounting: App) {
  startTransaction(TRANSACTION, mounting);
  startSpan(TRANSACTION, 'appWillMount', {}, 'calling appWillMount()');
  app = mounting;
  registerResources();
  finishSpan(TRANSACTION, 'appWillMount');
}

function handleReturn() {
  const store = app?.getStore();
  // Refreshing is for logged-in members, and below only while the internet is reachable.
  if (!store || !isAuthenticated(store.getState())) return;
  const dispatch = store.dispatch as AppDispatch;
  if (getIsInternetAvailable(store.getState())) dispatch(refreshOnReturn());
}

export function appDidFinishLaunching() {
  startSpan(TRANSACTION, 'appDidFinishLaunching', {}, 'calling appDidFinishLaunching()');
  subscription = AppState.addEventListener('change', (next) => {
    // Going from "background" to "active" counts as a return; "active" to "inactive" only updates
    // the stored state.
    if (next === 'active' && ['inactive', 'background'].includes(appState)) handleReturn();
    appState = next;
  });
  // What was paid for is on show, and its time runs.
  holdRestartWhile(() => getPaidReward(app!.getStore()!.getState()) !== undefined);
  finishSpan(TRANSACTION, 'appDidFinishLaunching');
  finishTransaction(TRANSACTION);
}

export function appWillUnmount() {
  // Does nothing if the app was unmounted before launching had finished.
  subscription?.remove();
  leaveOpenRedemptions();
}
