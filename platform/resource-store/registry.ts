import type { ResourceConfig, Schema } from './types';

const configs = new Map<Schema, ResourceConfig>();
let resolveDefault: (schema: Schema) => ResourceConfig | undefined = () => undefined;

/** Names the requests of a resource. The same schema again replaces them. */
export function registerResource(config: ResourceConfig): void {
  configs.set(config.schema, config);
}

/** Asked for every schema that has no registration of its own. */
export function registerDefaultResource(
  resolve: (schema: Schema) => ResourceConfig | undefined,
): void {
  resolveDefault = resolve;
}

export const getResourceConfig = (schema: Schema): ResourceConfig | undefined =>
  configs.get(schema) ?? resolveDefault(schema);
