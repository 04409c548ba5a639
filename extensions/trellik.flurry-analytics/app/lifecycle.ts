/*
 * Starts the analytics service at the first store change at which it may run. The start hook
 * subscribes, and each change is checked until the service either starts or proves inactive for
 * this run. Then the subscription ends.
 */
import {
  getPelnaSettings,
  getUser,
  hasPelnaSettings,
} from '~/extensions/marivo.auth/app/state/selectors';
import { getExtensionSettings } from '~/extensions/trellik.application/app/state/selectors';
import type { App } from '~/platform/app-builder';
import { ext } from './const';
import { Flurry } from './services/Flurry';
import { isFlurryActive } from './services/isFlurryActive';

const SESSION_SECONDS = 60 * 60;

let unsubscribe: (() => void) | undefined;

/** Some clients let the service start only after the member has accepted the terms. */
function mayStart(state: unknown): boolean {
  // Nothing has been allowed before the backend has said so.
  if (!hasPelnaSettings(state)) return false;
  const needsTerms = getPelnaSettings(state, 'application')?.flurry_analytics_app_start_disabled;
  // The type is checked, not the truth of the value, so that version 0 counts as accepted.
  return needsTerms !== true || typeof getUser(state)?.accepted_tos_version === 'number';
}

function start(state: unknown) {
  const { android, ios } = getExtensionSettings(state, ext());
  Flurry.build({
    androidApiKey: android?.apiKey,
    iosApiKey: ios?.apiKey,
    sessionSeconds: SESSION_SECONDS,
    reportCrashes: true,
  });
}

export function appWillUnmount() {
  unsubscribe?.();
  unsubscribe = undefined;
}

export function appDidMount(app: App) {
  const store = app.getStore();
  unsubscribe = store?.subscribe(() => {
    const state = store.getState();
    const isActive = isFlurryActive(state);
    // Only the permission is worth waiting for, since it can still arrive. The key is fixed for
    // the run.
    if (isActive && !mayStart(state)) return;
    // Ends the subscription before the start, so that no later change builds the service again.
    appWillUnmount();
    if (isActive) start(state);
  });
}
