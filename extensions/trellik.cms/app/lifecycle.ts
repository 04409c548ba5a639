/*
 * Tells the resource store where to load content from when the app has mounted. Categories get an
 * address of their own, and the default builds one from the schema's name.
 */
import { getAppId } from '~/extensions/trellik.application/app/services/getAppId';
import { getExtensionServiceUrl } from '~/extensions/trellik.application/app/state/selectors';
import type { App } from '~/platform/app-builder';
import { registerDefaultResource, registerResource } from '~/platform/resource-store';
import { CATEGORIES_SCHEMA, ext } from './const';

const headers = { 'Content-Type': 'application/vnd.api+json' };

/** The content service holds the categories and, under their schema's name, all content records. */
export function appDidMount(app: App) {
  // Read once: the registered requests keep this address even if the state changes later. Without
  // a service nothing is registered.
  const service = getExtensionServiceUrl(app.getStore()!.getState(), ext(), 'cms');
  if (!service) {
    console.debug('Core service endpoints not available, could not find CMS endpoint.');
    return;
  }
  const address = `${service}/v1/apps/${getAppId()}`;
  registerResource({
    schema: CATEGORIES_SCHEMA,
    request: { endpoint: `${address}/categories/{?query*}`, headers },
  });
  // The schema 'acme.news' gives an address ending in /resources/acme.news/ before the query.
  registerDefaultResource((schema) => ({
    schema,
    request: { endpoint: `${address}/resources/${schema}/{?query*}`, headers },
  }));
}
