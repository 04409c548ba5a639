import { readPath } from '~/platform/http';

/** Picks a value out of a record: by its path, as in "image.url", or by a function of the record. */
export type Resolver<Item = any> = string | ((item: Item) => any);

export function resolveProp<Item>(item: Item, resolver?: Resolver<Item>, defaultValue?: any): any {
  if (!resolver) return defaultValue;
  const value = typeof resolver === 'function' ? resolver(item) : readPath(item, resolver);
  return value ?? defaultValue;
}
