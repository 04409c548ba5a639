import { isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import { getIsInternetAvailable } from '~/extensions/marivo.pelnova/app/state/selectors';
import type { App } from '~/platform/app-builder';
import { AppState } from '~/platform/device/system';
import { registerResources } from './registerResources';
import { fetchCustomerRelationship } from './state/actions';

let app: App | undefined;
let appState = AppState.currentState;
let subscription: { remove(): void } | undefined;

export function appWillMount(mounting: App) {
  app = mounting;
  registerResources();
}

/** Points may have changed while the member was away. */
function refreshOnReturn() {
  const store = app?.getStore();
  if (!store || !isAuthenticated(store.getState())) return;
  if (getIsInternetAvailable(store.getState())) store.dispatch(fetchCustomerRelationship());
}

export function appDidFinishLaunching() {
  subscription = AppState.addEventListener('change', (next) => {
    if (next === 'active' && ['inactive', 'background'].includes(appState)) refreshOnReturn();
    appState = next;
  });
}

export function appWillUnmount() {
  subscription?.remove();
}
