import { isWebAddress } from '~/platform/device/addresses';
import { openURL } from '~/platform/device/links';

const PAGE = /^(https?|about|data|blob|file):/i;

function decode(text = '') {
  try {
    return decodeURIComponent(text);
  } catch {
    return undefined;
  }
}

/** Android's way to name an app: "intent://pay/7#Intent;scheme=bank;S.browser_fallback_url=…;end". */
function readIntent(url: string) {
  const [, path, extras] = /^intent:([^#]*)#Intent;(.*)$/i.exec(url) ?? [];
  if (extras === undefined) return { address: url };
  const read = (name: string) =>
    extras
      .split(';')
      .find((extra) => extra.startsWith(`${name}=`))
      ?.slice(name.length + 1);
  const scheme = read('scheme');
  return {
    address: scheme && `${scheme}:${path}`,
    fallback: decode(read('S.browser_fallback_url')),
  };
}

/**
 * Tells whether a page may load the address. All other addresses are for other apps; a page that stands
 * in for a missing one is handed to `openPage`.
 */
export function followLink(url: string, openPage: (url: string) => void): boolean {
  if (PAGE.test(url)) return true;
  const { address, fallback } = readIntent(url);
  const standIn = (error?: unknown) => {
    if (isWebAddress(fallback)) openPage(fallback);
    else console.warn('A link in a page could not be opened', error);
  };
  if (!address) standIn();
  else if (PAGE.test(address)) openPage(address);
  else openURL(address).catch(standIn);
  return false;
}
