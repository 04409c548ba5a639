/*
 * Takes incoming links from the simulated device and passes on only the app's own. Addresses that
 * the app opens are completed and recorded, and those of the web open in a new tab as well.
 */
import { completeAddress } from '../device/addresses';
import { isAppLink } from '../device/app-link';
import { device, listen, record } from '../device/simulated-device';
import type { ReceivedLink } from './links';

export async function getInitialLink() {
  const url = device.state.initialLink;
  return url && isAppLink(url) ? { url } : null;
}

export const addLinkListener = (listener: (link: ReceivedLink) => void) =>
  listen('link', (url) => {
    if (isAppLink(url)) listener({ url });
  });

export async function canOpenURL(text: string) {
  const url = completeAddress(text);
  record('links', 'canOpenURL', url);
  // Any scheme will do: 'tel:123' passes, a text still without one doesn't.
  return /^[a-z][a-z0-9+.-]*:/i.test(url);
}

export async function openURL(text: string) {
  const url = completeAddress(text);
  record('links', 'openURL', url);
  if (/^https?:/i.test(url) && typeof window !== 'undefined') {
    window.open?.(url, '_blank', 'noopener');
  }
}

export async function openSettings() {
  record('links', 'openSettings');
}
