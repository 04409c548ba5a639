import { openURL } from '~/platform/device/links';
import { navigateToWebviewScreen } from './webViewUrls';

const KNOWN_SCHEME = /^(https?|tel|mailto|sms|facetime(-audio)?):/i;
const SYSTEM_SCHEME = /^(tel|mailto|sms|facetime(-audio)?):/i;

/** The address a link in a text means: whatever has no known scheme is a page. */
export const toLinkAddress = (href: string) => {
  const address = href.trim();
  return KNOWN_SCHEME.test(address) ? address : `http://${address}`;
};

/** Opens a link of a text in the app's browser; calls, mails and messages are the system's. */
export function openHtmlLink(href: string, isBrowserOutside = false) {
  const url = toLinkAddress(href);
  if (isBrowserOutside || SYSTEM_SCHEME.test(url)) {
    openURL(url).catch((error) => console.warn('The link could not be opened', error));
    return;
  }
  navigateToWebviewScreen({ url, ignoreLoginProtection: true });
}
