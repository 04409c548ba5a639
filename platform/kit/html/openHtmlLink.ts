import { openURL } from '~/platform/device/links';

const SCHEME = /^[a-z][a-z0-9+-]*:/i;
const OPENED = /^(https?|mailto|tel|sms):/i;

/** Opens a link from a text outside of the app. Addresses without a scheme are pages. */
export function openHtmlLink(href: string) {
  const address = href.trim();
  const url = SCHEME.test(address) ? address : `https://${address.replace(/^\/\//, '')}`;
  if (OPENED.test(url)) openURL(url).catch(() => undefined);
}
