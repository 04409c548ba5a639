import { buildConfig } from '~/config/buildConfig';
import { API_ENDPOINT } from '~/config/servers';
import { getSession } from '~/extensions/marivo.auth/app/services/session';
import { AsyncStorageUtils } from '~/extensions/marivo.pelnova/app/services/AsyncStorageUtils';
import { getResolvedLocaleForApp } from '~/extensions/trellik.i18n/app/appLocale';
import { AppState } from '~/platform/device/system';
import { request } from '~/platform/http';
import { readVerdict } from './readVerdict';

/**
 * The requests that every start needs, under way before any extension loads.
 * Each promise gives the body of the answer, to every consumer in the run.
 */
export const PREFETCH_ENABLED = true;

/** Milliseconds. */
const LONGEST_USE = 60_000;
const started = Date.now();
let hasFailedBehind = false;

/**
 * Whether the answers still tell how things are. Android also loads the script for a push, perhaps
 * without letting it into the network, and may draw the app with it hours later.
 */
export const isPrefetchFresh = () =>
  PREFETCH_ENABLED && !hasFailedBehind && Date.now() - started < LONGEST_USE;

function noteFailure(error: unknown): never {
  hasFailedBehind ||= AppState.currentState === 'background';
  throw error;
}

const { appId } = buildConfig;

/** Milliseconds. Requests that hang would hold up all later ones. */
const LONGEST_WAIT = 60_000;

async function getLocaleHeaders(): Promise<Record<string, string>> {
  const [locale, country] = await Promise.all([
    getResolvedLocaleForApp(),
    AsyncStorageUtils.getItem<{ cca2?: string }>('current_country', {}),
  ]);
  return {
    'Accept-Language': locale,
    'Content-Type': 'application/json',
    ...(country.cca2 && { 'Pelnova-Country-Code': country.cca2 }),
  };
}

async function getTokenHeaders(): Promise<Record<string, string>> {
  const [session, headers] = await Promise.all([getSession(), getLocaleHeaders()]);
  const token = session && JSON.parse(session).access_token;
  if (!token) throw new Error('no session in async storage');
  return { ...headers, authorization: `Token ${token}` };
}

/** `readFailure` finds an answer in what came with an error status. */
function prefetch(
  path: string,
  headers: Promise<Record<string, string>>,
  readFailure?: (status: number, body: unknown) => Promise<unknown>,
): Promise<unknown> {
  const load = async () => {
    const response = await request(`${API_ENDPOINT}${path}`, {
      headers: await headers,
      timeoutMs: LONGEST_WAIT,
    }).catch(noteFailure);
    if (response.ok) return response.json();
    const { status } = response;
    const answer = await readFailure?.(status, await response.json().catch(() => undefined));
    if (!answer) throw new Error(`${path} answered ${status}`);
    return answer;
  };
  const body = load();
  // Nobody may ever ask for the answer; whoever does reports the failure.
  body.catch(() => {});
  return body;
}

const localeHeaders = getLocaleHeaders();
const tokenHeaders = getTokenHeaders();

export const prefetchAppSettings = prefetch(`/clients/${appId}/app-settings/`, localeHeaders);
export const prefetchExtensionSettings = prefetch(`/clients/${appId}/extensions/`, localeHeaders);
export const prefetchCustomUserFields = prefetch(`/clients/${appId}/custom-fields/`, localeHeaders);
export const prefetchValidateSession = prefetch(
  `/users/validate-session/?client_id=${appId}`,
  tokenHeaders,
  readVerdict,
);
export const prefetchUserProfile = prefetch(`/users/profile/?client_id=${appId}`, tokenHeaders);
export const prefetchCustomerRelationship = prefetch(
  `/customer-relationships/client/${appId}/`,
  tokenHeaders,
);

/** Resolves when all of them are under way. */
export const areSent = Promise.allSettled([localeHeaders, tokenHeaders]);
