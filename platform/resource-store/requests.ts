import { expandEndpoint } from './expandEndpoint';
import { getResourceConfig } from './registry';
import type {
  Meta,
  Params,
  RequestDescription,
  ResourceConfig,
  ResourceRequest,
  Schema,
} from './types';

const DESCRIPTION = Symbol.for('resource-store.request');

/** What to send; or why nothing can be sent; or nothing, when there is nothing to ask for. */
type Description = RequestDescription | { refused: string } | undefined;
type Described = ResourceRequest & { [DESCRIPTION]?: Description };

const METHODS = { find: 'GET', create: 'POST', update: 'PATCH', remove: 'DELETE' } as const;

const hasHeader = (headers: Record<string, string>, name: string) =>
  Object.keys(headers).some((key) => key.toLowerCase() === name);

export function describeRequest(
  operation: keyof typeof METHODS,
  schema: Schema,
  params: Params | undefined,
  config: ResourceConfig | undefined = getResourceConfig(schema),
  body?: string,
): Description {
  if (!config) return { refused: `No resource "${schema}" is registered.` };
  const { request } = config;
  const own = operation === 'find' ? request : config[operation];
  const headers = { ...(own?.headers ?? request.headers) };
  if (body !== undefined && !hasHeader(headers, 'content-type')) {
    headers['Content-Type'] = 'application/json';
  }
  try {
    const endpoint = expandEndpoint(own?.endpoint ?? request.endpoint, params);
    const method = own?.method ?? METHODS[operation];
    return { endpoint, method, headers, body, timeoutMs: own?.timeoutMs };
  } catch (error) {
    return { refused: (error as Error).message };
  }
}

export const createRequest = (meta: Meta, description: Description): ResourceRequest =>
  ({ type: 'resources/request', meta, [DESCRIPTION]: description }) as Described;

export const isResourceRequest = (action: unknown): action is ResourceRequest =>
  (action as Described | undefined)?.type === 'resources/request';

export const getDescription = (action: ResourceRequest): Description =>
  (action as Described)[DESCRIPTION];

/** Whether the action will send something: middleware can then look at it, and write headers. */
export function isRequest(action: unknown): action is ResourceRequest {
  if (!isResourceRequest(action)) return false;
  const description = getDescription(action);
  return description !== undefined && !('refused' in description);
}

/** The live description of a request: what is written into its headers is sent. */
export const getRequest = (action: ResourceRequest): RequestDescription =>
  getDescription(action) as RequestDescription;
