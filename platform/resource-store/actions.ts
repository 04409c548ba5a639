import { readAnswer } from './readAnswer';
import { getResourceConfig } from './registry';
import { createRequest, describeRequest } from './requests';
import { getStatus, RUNS } from './status';
import type {
  ForEveryKey,
  Id,
  Meta,
  Params,
  ResourceAction,
  ResourceConfig,
  ResourceRequest,
  Schema,
  Source,
} from './types';

const getSource = (config: ResourceConfig | undefined): Source =>
  config?.resourceType === 'JSON' ? 'json' : 'jsonapi';

/** Loads a resource into the collections, references and answers of its schema and tag. */
export function find(
  resource: Schema | ResourceConfig,
  tag = '',
  params: Params = {},
): ResourceRequest {
  const config = typeof resource === 'string' ? getResourceConfig(resource) : resource;
  const schema = typeof resource === 'string' ? resource : resource.schema;
  const meta: Meta = { schema, tag, params, source: getSource(config), operation: 'find' };
  return createRequest(meta, describeRequest('find', schema, params, config));
}

/** Loads the next page of a list that was read from the store; nothing when there is none. */
export function next(
  list: unknown,
  append = true,
  options?: { request?: { headers?: Record<string, string> } },
): ResourceRequest {
  const status = getStatus(list);
  const { schema = '', tag = '', params = {}, next: endpoint } = status?.source ?? {};
  const continues = status?.[RUNS]?.list;
  const meta = { schema, tag, params, source: 'jsonapi', operation: 'next', append } as const;
  if (!endpoint) return createRequest(meta, undefined);
  const headers = options?.request?.headers ?? getResourceConfig(schema)?.request.headers;
  return createRequest({ ...meta, continues } as Meta, {
    endpoint,
    method: 'GET',
    headers: { ...headers },
  });
}

function write(
  operation: 'create' | 'update' | 'remove',
  schema: Schema,
  params: Params,
  item: object | string,
): ResourceRequest {
  const config = getResourceConfig(schema);
  const source = getSource(config);
  const { id } = item as { id?: Id };
  const meta: Meta = { schema, tag: '', params, source, operation };
  if (operation !== 'create') meta.id = id;
  const body = operation === 'remove' ? undefined : getBody(operation, schema, source, item);
  return createRequest(meta, describeRequest(operation, schema, params, config, body));
}

function getBody(
  operation: 'create' | 'update',
  schema: Schema,
  source: Source,
  item: object | string,
): string {
  if (typeof item === 'string') return item;
  if (source === 'json') return JSON.stringify(item);
  const { type = schema, ...fields } = item as Record<string, unknown>;
  if (operation === 'create') return JSON.stringify({ data: { type, attributes: fields } });
  const { id, ...attributes } = fields;
  return JSON.stringify({ data: { type, id, attributes } });
}

/** Sends a new record; a text is sent as it is. */
export const create = (
  schema: Schema,
  item: object | string,
  params: Params = {},
): ResourceRequest => write('create', schema, params, item);

/** Sends the given fields of a record. The stored record changes with the server's answer. */
export const update = (
  schema: Schema,
  item: { id: Id } & Record<string, unknown>,
  params: Params = {},
): ResourceRequest => write('update', schema, params, item);

export const remove = (schema: Schema, item: { id: Id }, params: Params = {}): ResourceRequest =>
  write('remove', schema, params, item);

/** Everything held of the schema becomes due for a reload. */
export const invalidate = (schema: Schema): ResourceAction => ({
  type: 'resources/invalidated',
  meta: { schema, tag: '' },
});

/** Empties a collection or reference; it counts as loaded. */
export const clear = (schema: Schema, tag = ''): ResourceAction => ({
  type: 'resources/cleared',
  meta: { schema, tag },
});

/** Lets an action of any kind reach every entry of the keyed maps. */
export const forEveryKey = <A extends object>(action: A): A & ForEveryKey => ({
  ...action,
  forEveryKey: true,
});

/** Marks what has passed its expiration time, so that screens which only listen notice it. */
export const checkExpiration = (): ResourceAction & ForEveryKey =>
  forEveryKey({ type: 'resources/expired' });

/** What is held of the schema still shows as valid, and is due for a reload. */
export const expire = (schema: Schema): ResourceAction & ForEveryKey =>
  forEveryKey({ type: 'resources/expired', meta: { schema, tag: '' } });

/** The same for all that is held: say, because the language has changed. */
export const expireAll = (): ResourceAction & ForEveryKey =>
  forEveryKey({ type: 'resources/expired', all: true });

/** Takes in a document that was loaded elsewhere, as if its own request had answered. */
export function loaded(
  document: unknown,
  schema: Schema,
  tag = '',
  { source = 'jsonapi', params = {} }: { source?: Source; params?: Params } = {},
): ResourceAction {
  const meta: Meta = { schema, tag, params, source, operation: 'loaded' };
  return { type: 'resources/loaded', payload: readAnswer(document, schema), meta };
}

/** Reports a load that failed elsewhere. */
export const loadFailed = (
  schema: Schema,
  tag = '',
  source: Source = 'jsonapi',
): ResourceAction => ({
  type: 'resources/failed',
  payload: {},
  error: true,
  meta: { schema, tag, params: {}, source, operation: 'loaded' },
});
