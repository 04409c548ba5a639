import { byParam, collection, keyed } from '~/platform/resource-store';

/** The items of feeds: one list per address, whatever menu entry shows it. */
export const rssFeed = (schema: string, tag: string) =>
  keyed(collection(schema, tag, { expirationTime: 900 }), byParam('query', 'filter[url]'));
