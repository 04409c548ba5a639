/** A resource type, such as "library.books". Also the `type` of its records. */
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
  /** Milliseconds after which a write counts as failed. Reads have a limit of their own. */
  timeoutMs?: number;
}

export interface ResourceConfig {
  schema: Schema;
  /** Default 'JSONAPI'. */
  resourceType?: 'JSON' | 'JSONAPI';
  /** Used by `find` and `next`; the other operations fall back to its endpoint and headers. */
  request: RequestConfig;
  /** `keep` false: the answer is a credential, which goes to the caller and never into the state. */
  create?: Partial<RequestConfig> & { keep?: boolean };
  update?: Partial<RequestConfig>;
  remove?: Partial<RequestConfig>;
  /** Null means more than "nothing" here, and stays in the answer. */
  keepsNull?: boolean;
  /**
   * Makes what the app can use of a record's attributes, or of a plain record, before anything is
   * stored. Nothing: the record is left out.
   */
  accept?(record: object): object | undefined;
}

export interface Reference {
  type: Schema;
  id: Id;
}

export interface StoredRecord extends Reference {
  attributes: Record<string, unknown>;
  relationships?: Record<string, { data?: Reference | Reference[] | null }>;
}

export interface CollectionState {
  items: Reference[];
}

/** Empty until loaded. */
export type ReferenceState = Partial<Reference>;

export interface Settings {
  /** Seconds after a load until the data is due again. Absent: never. */
  expirationTime?: number;
}

export type Source = 'jsonapi' | 'json';

export interface Meta {
  schema: Schema;
  tag: string;
  params: Params;
  source: Source;
  operation: 'find' | 'next' | 'create' | 'update' | 'remove' | 'loaded';
  id?: Id;
  append?: boolean;
  response?: { status: number };
  /** When the action happened, in milliseconds. */
  at?: number;
}

export type ResourceAction =
  | {
      type: 'resources/started' | 'resources/loaded' | 'resources/failed';
      // biome-ignore lint/suspicious/noExplicitAny: only who asked knows what a server answers
      payload?: any;
      error?: true;
      /** Why a request has no answer, in the member's words. */
      message?: string;
      meta: Meta;
    }
  | { type: 'resources/invalidated' | 'resources/cleared'; meta: Pick<Meta, 'schema' | 'tag'> }
  /** Without a schema or `all`: whatever has passed its expiration time. */
  | { type: 'resources/expired'; meta?: Pick<Meta, 'schema' | 'tag'>; all?: true };

/** No interface: those can't be dispatched to a store of any action. */
export type ResourceRequest = {
  type: 'resources/request';
  meta: Meta;
};

export interface RequestDescription {
  endpoint: string;
  method: Method;
  headers: Record<string, string>;
  body?: string;
  timeoutMs?: number;
}

export interface LoadStatus {
  validation: 'none' | 'valid' | 'invalid';
  busy: boolean;
  error: boolean;
  /** Time of the last load, in milliseconds. */
  modified?: number;
  /** Seconds. */
  expirationTime?: number;
  /** Set by `checkExpiration` and `expire`. */
  expired?: boolean;
  /** On lists: what `next` continues. */
  source?: { schema: Schema; tag: string; params: Params; next?: string };
  /** Came from the device; ends with the next request or answer. */
  restored?: boolean;
}

/** What a key function answers when an action concerns every entry of a keyed map. */
export const ALL_KEYS = Symbol.for('resource-store.allKeys');

export type KeyOf = (
  action: ResourceAction,
) => string | number | null | undefined | typeof ALL_KEYS;

export type ForEveryKey = {
  readonly forEveryKey: true;
};
