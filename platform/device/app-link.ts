const SCHEME = 'tesmar:';
const HOST = process.env.EXPO_PUBLIC_LINK_HOST;

/**
 * Whether an address was meant for the app itself. The redirects of the sign-in
 * services arrive at the same listener and are none of the app's business.
 */
export function isAppLink(url: string): boolean {
  if (url.toLowerCase().startsWith(SCHEME)) return true;
  const host = /^https:\/\/([^/?#:]+)/i.exec(url)?.[1];
  return Boolean(HOST) && host?.toLowerCase() === HOST?.toLowerCase();
}
