import { readPath } from '~/platform/http';

/** Picks a text out of a record: by its path, as in "image.url", or by a function of the record. */
export type Resolver<Item> = string | ((item: Item) => string | null | undefined);

/** The text that a resolver finds in a record; empty when there is none. */
export function resolveProp<Item>(item: Item, resolver?: Resolver<Item>): string {
  if (!resolver) return '';
  const text = typeof resolver === 'function' ? resolver(item) : readPath(item, resolver);
  return String(text ?? '');
}
