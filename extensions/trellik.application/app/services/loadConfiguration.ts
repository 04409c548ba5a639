/*
 * Brings the app's configuration into the store. A release build dispatches the built-in document;
 * any other build fetches it from the app-builder API. The fetch names only schema, tag and app
 * id, so `registerConfiguration` has to run first to supply the address and headers.
 */
import type { Store } from 'redux';
import { buildConfig } from '~/config/buildConfig';
import { registerResource } from '~/platform/resource-store';
import { CONFIGURATION_SCHEMA } from '../const';
import { fetchConfiguration, loadLocalConfiguration } from '../state/actions';
import { getAppId } from './getAppId';
import { isRelease } from './isRelease';
import { resolveAppEndpoint } from './resolveAppEndpoint';

export function registerConfiguration() {
  registerResource({
    schema: CONFIGURATION_SCHEMA,
    request: {
      endpoint: resolveAppEndpoint('configurations/current', '{appId}'),
      headers: {
        Accept: 'application/vnd.api+json',
        Authorization: `Bearer ${buildConfig.authorization}`,
      },
    },
  });
}

/** Ends also without a configuration: `appDidMount` then says so on the screen. */
export async function loadConfiguration(store: Store): Promise<void> {
  if (isRelease()) {
    store.dispatch(loadLocalConfiguration());
    return;
  }
  // A failure ends in a warning and the promise still resolves, so start-up goes on.
  try {
    await store.dispatch(fetchConfiguration(getAppId()));
  } catch (failure) {
    console.warn('The app configuration could not be fetched', failure);
  }
}
