/*
 * Turns an address with {{name}} placeholders into a filled one: it decodes the text, splits off
 * path and query, and fills the names of each from the user record. An empty value removes a path
 * segment but becomes "null" in a query.
 */
import { readPath } from '~/platform/http';

type User = object | undefined;

/**
 * Takes the text before each "}}" back to the nearest brace: "/a/{{id}}" gives "id". A missing
 * query counts as empty text.
 */
const getNames = (part = '') => [...part.matchAll(/([^{]+)\}\}/g)].map(([, name]) => name);
const getValue = (user: User, name: string) => readPath(user, [name]) ?? readPath(user, name);
const toText = (value: unknown) =>
  typeof value === 'object' ? JSON.stringify(value) : String(value);

/**
 * A function as replacement keeps "$" sequences in a value literal. For a falsy value the slash
 * goes too: "/a/{{id}}/b" becomes "/a/b".
 */
const fillSegment = (url: string, name: string, value: unknown) =>
  url.replace(`/{{${name}}}`, () => (value ? `/${toText(value)}` : ''));

/** Numbers and flags count as empty here: the page expects texts. */
const isEmpty = (value: unknown) =>
  typeof value === 'string'
    ? value === ''
    : typeof value !== 'object' || value === null || Object.keys(value).length === 0;
const fillParameter = (url: string, name: string, value: unknown) =>
  url.replace(`{{${name}}}`, () => (isEmpty(value) ? 'null' : toText(value)));

function decode(url: string) {
  try {
    // Encoded braces become plain ones here, before the names are looked for. A malformed escape
    // such as "100%" throws and leaves the address as it came.
    return decodeURIComponent(url);
  } catch {
    return url;
  }
}

/** Decodes an address and fills the placeholders of its path and query from the member's record. */
export function parseUrl(url: string, user?: User): string {
  const decoded = decode(url);
  // Every part is optional, so the pattern matches any text and the result is never null.
  const [, path, query] = /^(?:[^:/?#]+:)?(?:\/\/[^/?#]*)?([^?#]*)(?:\?([^#]*))?/.exec(decoded)!;
  const withPath = getNames(path).reduce(
    (text, name) => fillSegment(text, name, getValue(user, name)),
    decoded,
  );
  return getNames(query).reduce(
    (text, name) => fillParameter(text, name, getValue(user, name)),
    withPath,
  );
}
