import type { DeepLinkPayload } from '~/extensions/marivo.pelnova/app/services/links/getDeepLinkAction';

const KEY = 'data=';

/** Some senders pack the JSON as Base64, which never holds a brace. */
function unpack(text: string) {
  if (!/^[A-Za-z0-9+/=]*$/.test(text)) return text;
  return new TextDecoder().decode(Uint8Array.from(atob(text), (char) => char.charCodeAt(0)));
}

/** The target that a link carries; null for a link without a readable one. */
export function parseDynamicLinkPayload(link = ''): DeepLinkPayload | null {
  if (!link.includes(KEY)) return null;
  try {
    return JSON.parse(unpack(decodeURIComponent(link).split(KEY)[1]));
  } catch (error) {
    console.warn('Error occurred while parsing dynamic link: -> ', (error as Error).message);
    return null;
  }
}
