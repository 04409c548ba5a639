import type { Params, Scalar } from './types';

/** Percent-encodes everything but letters, digits and "-._~". */
function encode(value: unknown): string {
  const text = String(value).replace(/[\ud800-\udfff]/gu, '\ufffd'); // half a character can't be encoded
  return encodeURIComponent(text).replace(
    /[!'()*]/g,
    (char) => `%${char.charCodeAt(0).toString(16).toUpperCase()}`,
  );
}

function expandQuery(query: unknown): string {
  return Object.entries((query ?? {}) as Record<string, Scalar>)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => `${encode(key)}=${encode(value)}`)
    .join('&');
}

/** Ids reach addresses from pushes and links: none may be missing or lead to another path. */
function expandPathValue(name: string, value: unknown): string {
  const text = value === undefined || value === null ? '' : String(value);
  if (text === '' || text === '.' || text === '..') {
    throw new Error(`The address needs a value for "${name}".`);
  }
  return encode(text);
}

/**
 * Fills an address template: `{bookId}` with a path value, `{?query*}` with a
 * whole query, `?{query*}&more=1` with the first pairs of one.
 */
export function expandEndpoint(template: string, params: Params = {}): string {
  return template
    .replace(/\{(\??)(\w+)\*\}(&?)/g, (_match, mark: string, name: string, joint: string) => {
      const pairs = expandQuery(params[name]);
      return pairs ? `${mark}${pairs}${joint}` : '';
    })
    .replace(/\{(\w+)\}/g, (_match, name: string) => expandPathValue(name, params[name]));
}
