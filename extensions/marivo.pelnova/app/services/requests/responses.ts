import { request } from '~/platform/http';
import { getListState } from '~/platform/resource-store';
import { delay } from '../timing';
import { readJson } from './callBackend';
import { toFailure } from './Failure';

export interface ResponseResult<T = unknown> {
  response: Response;
  responseJson: T;
}

export const isSuccessful = (response: { status: number }) =>
  response.status >= 200 && response.status < 300;

/**
 * Reads the JSON body of a direct backend call. A body that is no JSON rejects with the response;
 * an error status rejects only on request, since many callers read a refusal from the body.
 */
export async function resolveResponse<T = unknown>(
  response: Response,
  rejectFailedStatus = false,
): Promise<ResponseResult<T>> {
  if (!response.headers.get('content-type')?.includes('application/json')) throw response;
  const responseJson = await readJson<T>(response).catch(() => {
    throw response;
  });
  const result = { response, responseJson };
  if (rejectFailedStatus && !isSuccessful(response)) throw result;
  return result;
}

/** The backend's code or the HTTP status of a failed request; the empty text when there is none. */
export function getStatusCode(thrown: unknown): string | number {
  const { payload, status } = toFailure(thrown);
  const { code, data } = payload?.response ?? {};
  return data?.code || code || payload?.status || status || '';
}

export async function fetchWithRetry(
  url: string,
  options?: RequestInit,
  retries = 1,
  retryDelay = 300,
  handleResponse?: (response: Response) => unknown,
): Promise<unknown> {
  try {
    const response = await request(url, options);
    if (handleResponse) return await handleResponse(response);
    if (!isSuccessful(response)) throw response;
    return response;
  } catch (failure) {
    console.warn('fetchWithRetry -> Error occurred while fetching resource');
    console.warn(failure instanceof Error ? failure.message : getStatusCode(failure));
    if (retries <= 0) return failure;
    await delay(retryDelay / 1000);
    return fetchWithRetry(url, options, retries - 1, retryDelay, handleResponse);
  }
}

/** False only for a settled collection without items: screens then show their placeholder. */
export const isCollectionValid = (collection: unknown) =>
  ['loading', 'filled'].includes(getListState(collection));
