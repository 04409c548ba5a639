import { getIdentity } from '../device/identity';

/** The host whose pages open in the app. The demo's links lie on the stand-in server. */
const HOST = process.env.EXPO_PUBLIC_LINK_HOST || 'localhost';

/**
 * Whether an address was meant for the app itself. The redirects of the sign-in
 * services arrive at the same listener and are none of the app's business.
 */
export function isAppLink(url: string): boolean {
  const address = url.toLowerCase();
  if (address.startsWith(`${getIdentity().scheme.toLowerCase()}:`)) return true;
  const host = /^https?:\/\/([^/?#]+)/.exec(address)?.[1].replace(/:\d+$/, '');
  return host === HOST.toLowerCase();
}
