import { BASE_URL, DASHBOARD_BASE_URL, WEB_SITE_URL } from '~/config/servers';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { getStore } from '~/extensions/trellik.state/app/store';
import { isSystemAddress, toAddress } from '~/platform/device/addresses';
import { isAppLink } from '~/platform/device/app-link';
import { openURL } from '~/platform/device/links';
import { isOnWhitelist } from './webViewUrls';

const getHost = (url: string) => {
  try {
    const { host, username } = new URL(url);
    return username ? '' : host;
  } catch {
    return '';
  }
};

const OWN_HOSTS = [BASE_URL, DASHBOARD_BASE_URL, WEB_SITE_URL].map(getHost);

/** Whether the page lies on one of the club's hosts, or on one that may have the member's login. */
function isClubPage(url: string) {
  if (isAppLink(url) || OWN_HOSTS.includes(getHost(url))) return true;
  const loyalty = getPelnaSettings(getStore()?.getState(), 'loyalty');
  return isOnWhitelist(url, loyalty?.link_token_whitelist);
}

/**
 * Opens a foreign page in the phone's browser and tells that it has. Inside the app it would pass for
 * the club's, without its address, and on Android it could use the camera unasked.
 */
export function openForeignPage(text: unknown): boolean {
  const url = toAddress(text);
  if (!url || isSystemAddress(url) || isClubPage(url)) return false;
  openURL(url).catch((error) => console.warn('The link could not be opened', error));
  return true;
}
