/*
 * Registers the archive and the digital receipts as JSON:API resources when the app has mounted.
 */
import { API_ENDPOINT } from '~/config/servers';
import { registerResource } from '~/platform/resource-store';
import { DIGITAL_RECEIPTS_SCHEMA, RECEIPT_ARCHIVE_SCHEMA } from './state/schemas';

export function appDidMount() {
  const headers = { Accept: 'application/vnd.api+json' };
  for (const [schema, name] of [
    [RECEIPT_ARCHIVE_SCHEMA, 'archive'],
    [DIGITAL_RECEIPTS_SCHEMA, 'digital'],
  ]) {
    // `{?query*}` is a URI template: a query of `{ page: 2 }` becomes `?page=2`, and an empty one
    // adds nothing.
    const endpoint = `${API_ENDPOINT}/receipt/${name}/{?query*}`;
    registerResource({ schema, request: { endpoint, headers } });
  }
}
