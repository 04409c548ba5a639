import {
  type KeyOf,
  keyed,
  reference,
  type Schema,
  type Settings,
} from '~/platform/resource-store';

/** Keeps one item of a resource per key; `keyOf` gives the key that an action belongs to. */
export const oneGroupedBy = (
  keyOf: KeyOf,
  schema: Schema,
  settings?: Settings | null,
  tag?: string,
) => keyed(reference(schema, tag, settings ?? { expirationTime: 900 }), keyOf);
