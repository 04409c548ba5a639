/*
 * Builds the addresses of account and client resources on one of two API bases. One helper joins
 * base, path and query for all of them.
 */
import { API_ENDPOINT, API_ENDPOINT_V2 } from '~/config/servers';

type AppId = number | string;

/**
 * Slashes are merged in the path alone, as the base needs its `//`; empty query parts leave no
 * stray `&` or `?`.
 */
function createUrl(base: string, path: string, queryParts: string[]) {
  const query = queryParts.filter(Boolean).join('&');
  return `${base}${path.replace(/\/{2,}/g, '/')}${query && `?${query}`}`;
}

/** Address of an account resource; `query` may be a template placeholder such as "{query*}". */
export const createAccountApiEndpoint = (appId: AppId, name: string, query = '') =>
  createUrl(API_ENDPOINT, `/users/${name}/`, [query, `client_id=${appId}`]);

export const createAccountApiV2Endpoint = (appId: AppId, name: string, query = '') =>
  createUrl(API_ENDPOINT_V2, `/users/${name}/`, [query, `client_id=${appId}`]);

export const createClientApiEndpoint = (appId: AppId, name: string, query = '') =>
  createUrl(API_ENDPOINT, `/clients/${appId}/${name}/`, [query]);
