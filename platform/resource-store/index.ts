import type { Middleware, Reducer } from 'redux';

export type Schema = string;
export type Id = string | number;
export type Scalar = string | number | boolean | null | undefined;
export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
export interface Params {
  query?: Record<string, Scalar>;
  [name: string]: unknown;
}
export interface RequestConfig {
  endpoint: string;
  method?: Method;
  headers?: Record<string, string>;
}
export interface ResourceConfig {
  schema: Schema;
  resourceType?: 'JSON' | 'JSONAPI';
  request: RequestConfig;
  create?: Partial<RequestConfig> & { keep?: boolean };
  update?: Partial<RequestConfig>;
  remove?: Partial<RequestConfig>;
}
export interface Reference {
  type: Schema;
  id: Id;
}
export interface StoredRecord extends Reference {
  attributes: Record<string, any>;
  relationships?: Record<string, { data?: Reference | Reference[] | null }>;
}
export interface CollectionState {
  items: Reference[];
}
export type ReferenceState = Partial<Reference>;
export interface Settings {
  expirationTime?: number;
}
export interface Meta {
  schema: Schema;
  tag: string;
  params: Params;
  source: 'jsonapi' | 'json';
  operation: 'find' | 'next' | 'create' | 'update' | 'remove' | 'loaded';
  id?: Id;
  append?: boolean;
  response?: { status: number };
  at?: number;
}
export type ResourceAction =
  | {
      type: 'resources/started' | 'resources/loaded' | 'resources/failed';
      payload?: any;
      error?: true;
      meta: Meta;
    }
  | { type: 'resources/invalidated' | 'resources/cleared'; meta: Pick<Meta, 'schema' | 'tag'> }
  | { type: 'resources/expired' };
export interface ResourceRequest {
  type: 'resources/request';
  meta: Meta;
}
export interface RequestDescription {
  endpoint: string;
  method: Method;
  headers: Record<string, string>;
  body?: string;
}
export interface LoadStatus {
  validation: 'none' | 'valid' | 'invalid';
  busy: boolean;
  error: boolean;
  modified?: number;
  expirationTime?: number;
  expired?: boolean;
  source?: { schema: Schema; tag: string; params: Params; next?: string };
  restored?: boolean;
}
export const ALL_KEYS: unique symbol = Symbol.for('resource-store.allKeys') as never;
export type KeyOf = (
  action: ResourceAction,
) => string | number | null | undefined | typeof ALL_KEYS;
export interface ForEveryKey {
  readonly forEveryKey: true;
}

const missing = (): never => {
  throw new Error('not built yet');
};

export const registerResource: (config: ResourceConfig) => void = missing;
export const registerDefaultResource: (
  resolve: (schema: Schema) => ResourceConfig | undefined,
) => void = missing;
export const expandEndpoint: (template: string, params?: Params) => string = missing;
export const find: (
  resource: Schema | ResourceConfig,
  tag?: string,
  params?: Params,
) => ResourceRequest = missing;
export const next: (
  list: unknown,
  append?: boolean,
  options?: { request?: { headers?: Record<string, string> } },
) => ResourceRequest = missing;
export const create: (schema: Schema, item: object | string, params?: Params) => ResourceRequest =
  missing;
export const update: (
  schema: Schema,
  item: { id: Id } & Record<string, unknown>,
  params?: Params,
) => ResourceRequest = missing;
export const remove: (schema: Schema, item: { id: Id }, params?: Params) => ResourceRequest =
  missing;
export const invalidate: (schema: Schema) => ResourceAction = missing;
export const clear: (schema: Schema, tag?: string) => ResourceAction = missing;
export const checkExpiration: () => ResourceAction & ForEveryKey = missing;
export const loaded: (
  document: unknown,
  schema: Schema,
  tag?: string,
  options?: { source?: 'jsonapi' | 'json'; params?: Params },
) => ResourceAction = missing;
export const loadFailed: (
  schema: Schema,
  tag?: string,
  source?: 'jsonapi' | 'json',
) => ResourceAction = missing;

export const storage: (schema: Schema) => Reducer<Record<string, StoredRecord>> = missing;
export const collection: (
  schema: Schema,
  tag?: string,
  settings?: Settings,
) => Reducer<CollectionState> = missing;
export const reference: (
  schema: Schema,
  tag?: string,
  settings?: Settings,
) => Reducer<ReferenceState> = missing;
export const resource: (schema: Schema) => Reducer<any> = missing;
export const keyed: <S extends CollectionState | ReferenceState>(
  entry: Reducer<S>,
  keyOf: KeyOf,
) => Reducer<Record<string, S>> = missing;
export const byParam: (...path: string[]) => KeyOf = missing;
export const forEveryKey: <A extends object>(action: A) => A & ForEveryKey = missing;

export const isBusy: (x: unknown) => boolean = missing;
export const isInitialized: (x: unknown) => boolean = missing;
export const isValid: (x: unknown) => boolean = missing;
export const isError: (x: unknown) => boolean = missing;
export const isExpired: (x: unknown) => boolean = missing;
export const shouldRefresh: (x: unknown, ignoreError?: boolean) => boolean = missing;
export const getStatus: (x: unknown) => LoadStatus | undefined = missing;
export const copyStatus: <T extends object>(from: unknown, to: T) => T = missing;
export const sameContent: (a: unknown, b: unknown) => boolean = missing;
export const sameLoaded: (a: unknown, b: unknown) => boolean = missing;

export const getCollection: <T = any>(
  collection: CollectionState | undefined | null,
  state: object,
) => T[] = missing;
export const getOne: <T = any>(
  reference: ReferenceState | undefined | null,
  state: object,
) => T | undefined = missing;
export const getRecord: <T = any>(schema: Schema, id: Id, state: object) => T | undefined = missing;
export const getRecords: <T = any>(schema: Schema, state: object, ids?: readonly Id[]) => T[] =
  missing;
export const withResources: (
  rootReducer: Reducer,
  options?: { useModificationCache?: boolean },
) => Reducer = missing;
export const isRequest: (action: unknown) => action is ResourceRequest = missing as never;
export const getRequest: (action: ResourceRequest) => RequestDescription = missing;
export const createResourceMiddleware: () => [call: Middleware, status: Middleware] = missing;
