import { addTokenPlaceholderOnWhiteListMatch } from '~/extensions/marivo.pelnova/app/services/links/webViewUrls';
import { openURL } from '~/platform/device/links';
import type { LinkMatch } from '~/platform/kit';

const openOutside = (url: string) =>
  openURL(url).catch(() => console.warn('A link of a message could not be opened'));

/** A number without a "+" is one from abroad, unless it begins with a single 0. */
const toPhoneUrl = (url: string) => url.replace(/^tel:(00)?(?=[1-9])/, 'tel:+');

/** Opens a tapped link: numbers and addresses outside the app, pages inside. */
export function openInMessageLink(
  url: string,
  match: LinkMatch,
  openWebPage: (url: string) => void,
  linkTokenEnabled = false,
  whitelist?: unknown,
) {
  if (match.type === 'phone') openOutside(toPhoneUrl(url));
  else if (match.type === 'email') openOutside(url);
  else openWebPage(linkTokenEnabled ? addTokenPlaceholderOnWhiteListMatch(url, whitelist) : url);
}
