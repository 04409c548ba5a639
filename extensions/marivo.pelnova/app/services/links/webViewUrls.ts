import { getCustomFieldValue } from '~/extensions/marivo.auth/app/services/getCustomFieldValue';
import { getPelnaSettings, getUser } from '~/extensions/marivo.auth/app/state/selectors';
import type { CustomFieldValue } from '~/extensions/marivo.auth/app/state/types';
import { getSelectedLocale } from '~/extensions/trellik.i18n/app/state/selectors';
import { NAV_APP_SCREENS_STACK } from '~/extensions/trellik.navigation/app/const';
import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import { getStore } from '~/extensions/trellik.state/app/store';
import { isSystemAddress, isWebAddress, toAddress } from '~/platform/device/addresses';
import { openURL } from '~/platform/device/links';

export const WEBVIEW_TOKEN_PASS_QUERY_PLACEHOLDER = '{{externalToken}}';

const WEB_VIEW_EXTENSION = 'marivo.web-view';

export const addQueryParam = (url: string, key: string, value: string) =>
  `${url}${url.includes('?') ? '&' : '?'}${key}=${value}`;

export function addTokenPlaceholder(url: string, key = 'token') {
  if (!getExtension(WEB_VIEW_EXTENSION)) {
    console.warn('marivo.web-view extension is not loaded. Token-Placeholder will not be added.');
    return url;
  }
  // A second placeholder would hand the login out twice.
  if (url.includes(WEBVIEW_TOKEN_PASS_QUERY_PLACEHOLDER)) return url;
  return addQueryParam(url, key, WEBVIEW_TOKEN_PASS_QUERY_PLACEHOLDER);
}

/**
 * The login may go only to an address whose own host the pattern names: a host that is merely
 * mentioned in the path or the query doesn't count, nor one that only holds the named one.
 */
function matchesOwnHost(url: string, pattern: string) {
  try {
    const { hostname, username } = new URL(url);
    if (!isWebAddress(url) || username) return false;
    const start = url.toLowerCase().indexOf(hostname);
    const end = start + hostname.length;
    const expression = new RegExp(pattern);
    const coversHost = (text: string) => {
      const match = expression.exec(text);
      if (!match || match.index + match[0].length < end) return false;
      return match.index <= start || text.slice(match.index - 1, match.index + 1).includes('.');
    };
    if (coversHost(url.slice(0, end))) return true;
    // A pattern with a path: it must not hold for the same path elsewhere.
    const isOwn =
      coversHost(url) && !expression.test(`${url.slice(0, start)}host.invalid${url.slice(end)}`);
    if (!isOwn && expression.test(hostname)) {
      console.warn(`No login for ${hostname}: the pattern "${pattern}" must name the whole host`);
    }
    return isOwn;
  } catch {
    return false;
  }
}

/** Whether one of the patterns names the address's own host. */
export const isOnWhitelist = (url: string, whitelist: unknown) =>
  [whitelist]
    .flat()
    .some(
      (pattern) => typeof pattern === 'string' && pattern !== '' && matchesOwnHost(url, pattern),
    );

export const addTokenPlaceholderOnWhiteListMatch = (
  url: string,
  whitelist: unknown,
  key?: string,
) => (isOnWhitelist(url, whitelist) ? addTokenPlaceholder(url, key) : url);

/** Hands the login to pages that the settings name for it. */
export function addLinkToken(url = '', defaultName?: string) {
  const loyalty = getPelnaSettings(getStore()?.getState(), 'loyalty');
  if (loyalty?.link_token_enabled !== true) return url;
  const name = loyalty.link_token_name ?? defaultName;
  return addTokenPlaceholderOnWhiteListMatch(url, loyalty.link_token_whitelist, name);
}

/** Opens a page in the in-app browser. Calls, mails and messages are the system's, and all else is refused. */
export function navigateToWebviewScreen(
  target: string | { url: string; [param: string]: unknown },
) {
  const params = typeof target === 'object' ? target : { url: target };
  const url = toAddress(params.url);
  if (!url) {
    console.warn('Only web addresses open in the in-app browser.');
    return;
  }
  if (isSystemAddress(url)) {
    openURL(url).catch((error) => console.warn('The link could not be opened', error));
    return;
  }
  const extension = getExtension(WEB_VIEW_EXTENSION) ? WEB_VIEW_EXTENSION : 'trellik.web-view';
  NavigationStacks.openStack(
    NAV_APP_SCREENS_STACK,
    { ...params, url },
    `${extension}.WebViewScreen`,
  );
}

/** Fills the first custom-field placeholder and the language code of an address. */
export function resolveUrlPlaceholders(
  url: string | undefined,
  user: { custom_fields?: CustomFieldValue[] } = {},
) {
  if (!url) {
    console.warn(
      `Expected url of type string to be provided, \n      but received ${url} with type ${typeof url}`,
    );
    return '';
  }
  const state = getStore()?.getState();
  const member = Object.keys(user).length > 0 ? user : getUser(state);
  return url
    .replace(/\{\{customUserField\.([A-Za-z]+)\}\}/, (_, key) =>
      String(getCustomFieldValue(member, key) ?? ''),
    )
    .replace('{{languageCode}}', () => getSelectedLocale(state) ?? '');
}
