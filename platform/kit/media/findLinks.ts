import Autolinker from 'autolinker';

export type LinkKind = 'url' | 'email' | 'phone';

export interface FoundLink {
  type: LinkKind;
  /** The link as it is written. */
  text: string;
  start: number;
  /** A web address, "mailto:" and an address, or "tel:" and a number. */
  url: string;
}

// The package knows only numbers with a "+" or of American length, and of e-mail addresses only
// those with an ending on its list.
const EMAIL = /[\w.+-]+@(?:[\w-]+\.)+[a-z]{2,}/gi;
/** An area code, with its 0 or the country's number, and groups of digits. */
const PHONE =
  /(?:\+[1-9]\d{0,2} ?(?:\(0\) ?)?[1-9]\d{0,3}|\(?0[1-9]\d{0,3}\)?)(?: ?[ /-] ?\d{2,}){1,5}/g;
const DATE = /^\d\d([ /-])\d\d\1\d/;
const INSIDE_NUMBER = { before: /(?:[\w+]|\d[ ./-])$/, after: /^[ /-]?\d/ };

const toNumber = (text: string) => text.replace(/\(0\)|[^\d+]/g, '');

function findPhones(content: string): FoundLink[] {
  return [...content.matchAll(PHONE)].flatMap(({ 0: text, index }) => {
    const number = toNumber(text);
    const isPart =
      INSIDE_NUMBER.before.test(content.slice(0, index)) ||
      INSIDE_NUMBER.after.test(content.slice(index + text.length));
    if (isPart || DATE.test(text) || number.length < 7 || number.length > 16) return [];
    return { type: 'phone', text, start: index, url: `tel:${number}` };
  });
}

const findEmails = (content: string): FoundLink[] =>
  [...content.matchAll(EMAIL)].map(({ 0: text, index }) => ({
    type: 'email',
    text,
    start: index,
    url: `mailto:${text}`,
  }));

/** Finds the links in a plain text, in their order. */
export function findLinks(content: string, kinds: readonly LinkKind[]): FoundLink[] {
  // The package skips what looks like markup.
  const known = Autolinker.parse(content.replaceAll('<', ' '), {
    urls: kinds.includes('url'),
    email: false,
    phone: kinds.includes('phone'),
  }).map((match) => ({
    type: match.type as LinkKind,
    text: match.getMatchedText(),
    start: match.getOffset(),
    url: match.getAnchorHref(),
  }));
  const found = [
    ...known,
    ...(kinds.includes('email') ? findEmails(content) : []),
    ...(kinds.includes('phone') ? findPhones(content) : []),
  ].sort((a, b) => a.start - b.start || b.text.length - a.text.length);
  let end = 0;
  return found.filter(({ start, text }) => {
    if (start < end) return false;
    end = start + text.length;
    return true;
  });
}
