/*
 * Tells the resource store where page lists and single pages are loaded from. appDidMount has to
 * run before the fetch actions, whose schemas get their endpoints here.
 */
import { API_ENDPOINT } from '~/config/servers';
import { getAppId } from '~/extensions/trellik.application/app/services/getAppId';
import { registerResource } from '~/platform/resource-store';
import { PAGE_DATA_SCHEMA, PAGE_SCHEMA } from './const';

const headers = { Accept: 'application/vnd.api+json' };

export function appDidMount() {
  const pages = `${API_ENDPOINT}/clients/${getAppId()}/app-page`;
  registerResource({
    schema: PAGE_DATA_SCHEMA,
    request: { endpoint: `${pages}/{?query*}`, headers },
  });
  registerResource({
    schema: PAGE_SCHEMA,
    request: { endpoint: `${pages}/{pageId}/{?query*}`, headers },
  });
}
