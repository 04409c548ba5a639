import { toAddress } from '~/platform/device/addresses';
import { openURL } from '~/platform/device/links';

/** Opens a link from a text outside of the app. */
export function openHtmlLink(href: string) {
  const address = toAddress(href);
  if (address) openURL(address).catch(() => console.warn('A link could not be opened'));
}
