import { openHtmlLink as openOutside } from '~/platform/kit';
import { navigateToWebviewScreen } from './webViewUrls';

/** Opens a link of a text in the app's browser, or outside where the client wants that. */
export function openHtmlLink(href: string, isBrowserOutside = false) {
  if (isBrowserOutside) openOutside(href);
  else navigateToWebviewScreen({ url: href, ignoreLoginProtection: true });
}
