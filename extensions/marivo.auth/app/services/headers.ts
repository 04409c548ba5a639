/*
 * Adds the headers that name app, language, country and member to outgoing requests. The
 * interceptor serves requests in general and adds no login; the middleware handles the resource
 * store's requests and puts the token on those to the loyalty host. Both read the state anew for
 * each request, so a change of language counts from the next one on.
 */
import type { Middleware } from 'redux';
import { API_ENDPOINT } from '~/config/servers';
import { getAppId } from '~/extensions/trellik.application/app/services/getAppId';
import { getSelectedLocale } from '~/extensions/trellik.i18n/app/state/selectors';
import { before, priorities, setPriority } from '~/platform/app-builder';
import { getHeader, type Interceptor, setHeader } from '~/platform/http';
import { getRequest, isRequest } from '~/platform/resource-store';
import { getStoredCountry } from '../country/getCurrentCountry';
import { getAccessToken } from '../state/selectors';

const APP_ID = 'Pelnova-App-Id';
const COUNTRY = 'Pelnova-Country-Code';
const LANGUAGE = 'Accept-Language';

/**
 * Empty for a guest: the middleware sets the header even then, which overwrites a login that the
 * request brought along.
 */
export function getAuthHeader(state: unknown) {
  const token = getAccessToken(state);
  return token ? `Token ${token}` : '';
}

/** Names app, language and country in every request that doesn't do so itself. */
export function createRequestInterceptor(getState: () => object): Interceptor {
  return (url, options) => {
    const appId = getAppId();
    if (appId) setHeader(options, APP_ID, String(appId));
    // An empty language counts as given here, while the middleware below fills it in.
    if (getHeader(options.headers, LANGUAGE) === undefined) {
      const locale = getSelectedLocale(getState());
      if (locale) setHeader(options, LANGUAGE, locale);
    }
    const country = getStoredCountry()?.cca2;
    if (country && getHeader(options.headers, COUNTRY) === undefined) {
      setHeader(options, COUNTRY, country);
    }
    return [url, options];
  };
}

/**
 * Gives undefined for a text that is no absolute address, instead of throwing in the middle of a
 * dispatch.
 */
function getHost(url: string) {
  try {
    return new URL(url).hostname;
  } catch {
    return undefined;
  }
}

const LOYALTY_HOST = getHost(API_ENDPOINT);

/** Completes the resource store's requests to the loyalty backend, just before they are sent. */
export const loyaltyHeaderMiddleware: Middleware = setPriority(
  ({ getState }) =>
    (next) =>
    (action) => {
      if (!isRequest(action)) return next(action);
      const request = getRequest(action);
      // The token must not reach other hosts, so their requests pass on without it.
      if (getHost(request.endpoint) !== LOYALTY_HOST) return next(action);

      const locale = getSelectedLocale(getState());
      const appId = getAppId();
      const country = getStoredCountry()?.cca2;
      if (!getHeader(request.headers, LANGUAGE) && locale) setHeader(request, LANGUAGE, locale);
      // Unlike the language, these three replace what the request has brought.
      setHeader(request, 'Authorization', getAuthHeader(getState()));
      if (appId) setHeader(request, APP_ID, String(appId));
      if (country) setHeader(request, COUNTRY, country);
      return next(action);
    },
  before(priorities.NETWORKING),
);
