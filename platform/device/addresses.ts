import { os } from '../device/system';

const WEB = /^https?:\/\/[^\s/?#]/i;
const SYSTEM = /^(tel|mailto|sms|facetime(-audio)?):/i;
/** What has dots before its colon is a host with a port, unless two slashes follow. */
const SCHEME = /^((?!localhost:)[a-z][a-z0-9+-]*:|[a-z][a-z0-9+.-]*:\/\/)/i;

/** The network around the phone: names without a dot, ".local" and numbers. */
const NEARBY = /^http:\/\/([^./:]+|[^/:]+\.local|[\d.]+)(:\d+)?(\/|$)/i;

export const isWebAddress = (url: unknown): url is string =>
  typeof url === 'string' && WEB.test(url);

/** Calls, mails and messages: the phone has apps for them. */
export const isSystemAddress = (url: unknown): url is string =>
  typeof url === 'string' && SYSTEM.test(url);

/** People write "www.tesmar.example": whatever says nothing else is a page. */
export function completeAddress(text: string): string {
  const address = text.trim();
  if (!address || SYSTEM.test(address) || SCHEME.test(address)) return address;
  return `http://${address.replace(/^\/\//, '')}`;
}

/**
 * The address that somebody outside of the app means: a page, a call, a mail or a message. Nothing
 * for all else, which could run in the name of the app.
 */
export function toAddress(text: unknown): string | undefined {
  const address = typeof text === 'string' ? completeAddress(text) : undefined;
  return isWebAddress(address) || isSystemAddress(address) ? address : undefined;
}

/** iPhones load all but pages from https addresses only, and most servers have it there, too. */
export const toMediaAddress = (url: string): string =>
  os() === 'ios' && /^http:/i.test(url) && !NEARBY.test(url) ? url.replace(/^http/i, 'https') : url;
