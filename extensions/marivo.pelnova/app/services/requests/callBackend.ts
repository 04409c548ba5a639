import { API_ENDPOINT } from '~/config/servers';
import { getAccessToken, getClientId } from '~/extensions/marivo.auth/app/state/selectors';
import { getAppId } from '~/extensions/trellik.application/app/services/getAppId';
import { getStore } from '~/extensions/trellik.state/app/store';
import { type RequestOptions, request, withoutNull } from '~/platform/http';
import { expandEndpoint, type Scalar } from '~/platform/resource-store';

export interface Call extends Omit<RequestOptions, 'body' | 'headers'> {
  method?: 'POST' | 'PATCH' | 'DELETE';
  /** Values for the placeholders of the path. */
  params?: Record<string, Scalar>;
  query?: Record<string, Scalar>;
  /** A record goes out as JSON. */
  body?: object;
  headers?: Record<string, string>;
  /** In place of the member's login; null: nobody's. */
  token?: string | null;
}

/** The answer to most orders of a member. */
export interface Outcome {
  success?: boolean;
  /** Why it was refused; also what a success still waits for. */
  code?: string;
}

const JSON_TYPE = 'application/json';

/** Milliseconds after which a request counts as unanswered. Pictures take their time. */
export const ANSWER_TIMEOUT = 30_000;
export const UPLOAD_TIMEOUT = 120_000;
/** What is longer holds pictures. */
const LARGEST_TEXT = 100_000;

/**
 * A call past the resource store, whose answer only its caller wants. The path is a template:
 * "{clientId}" and "{appId}" are known, `params` has the others. Resolves for every status.
 */
export async function callBackend(path: string, call: Call = {}): Promise<Response> {
  const state = getStore()?.getState() ?? {};
  const { params, query, body, headers, token = getAccessToken(state), ...options } = call;
  const known = { clientId: getClientId(state), appId: getAppId() };
  const isForm = body instanceof FormData;
  const content = isForm ? body : body && JSON.stringify(body);
  const isUpload = isForm || (typeof content === 'string' && content.length > LARGEST_TEXT);
  return request(
    expandEndpoint(`${API_ENDPOINT}${path}{?query*}`, { ...known, ...params, query }),
    {
      // Android waits for ever.
      timeoutMs: isUpload ? UPLOAD_TIMEOUT : ANSWER_TIMEOUT,
      ...options,
      headers: {
        Accept: JSON_TYPE,
        ...(!isForm && { 'Content-Type': JSON_TYPE }),
        ...(token && { Authorization: `Token ${token}` }),
        ...headers,
      },
      body: content,
    },
  );
}

/** The body of an answer, without null. Rejects when it is no JSON. */
export const readJson = async <Answer = unknown>(response: Response): Promise<Answer> =>
  withoutNull(await response.json());

/** For calls that are judged by their body, whatever the status. */
export const askBackend = async <Answer = unknown>(path: string, call?: Call): Promise<Answer> =>
  readJson(await callBackend(path, call));
