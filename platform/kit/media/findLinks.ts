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

// The package knows of phone numbers only those of American length, and of e-mail addresses only
// those with an ending on its list.
const EMAIL = /[\w.+-]+@(?:[\w-]+\.)+[a-z]{2,}/gi;
/** An area code, with its 0 or the country's number, and groups of digits; or all without a gap. */
const PHONE =
  /(?:(?:(?:\+|00)[1-9]\d{0,2} ?(?:\(0\) ?)?\(?[1-9]\d{0,3}\)?|\(?0[1-9]\d{0,3}\)?)(?:(?! \/ 0[1-9]\d\d) ?[ /–-] ?\d{2,}){1,5}|(?:\+|0)[1-9]\d{7,12})(?: ?[–-] ?\d{1,4})?/g;
/** Hours, days, months and drawn numbers: pairs and years; "01/58 58 58" is a number in Vienna. */
const PAIRS = /^(?!\d\d ?\/ ?\d\d(?: \d\d){2})\d\d(?:[ /–-]+(?:\d\d?|(?:19|20)\d\d))+$/;
const INSIDE_NUMBER = { before: /(?:[\w+]|\d[ ./–-])$/, after: /^(?:[ /–-]?\d| Uhr)/ };
/** "Kundennummer", "Bestellnr.", but not "Telefonnummer" or "unter der Nummer". */
const OTHER_NUMBER = /(?<=\p{L})(?<!fon|tel|ruf|handy|mobil|fax|service)n(?:umme)?r\.?:? ?$/iu;

const toNumber = (text: string) => text.replace(/\(0\)|[^\d+]/g, '');

function findPhones(content: string): FoundLink[] {
  return [...content.matchAll(PHONE)].flatMap(({ 0: text, index }) => {
    const number = toNumber(text);
    const before = content.slice(0, index);
    const isOther =
      INSIDE_NUMBER.before.test(before) ||
      OTHER_NUMBER.test(before) ||
      INSIDE_NUMBER.after.test(content.slice(index + text.length)) ||
      PAIRS.test(text);
    if (isOther || number.length < 7 || number.length > 16) return [];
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
    phone: false,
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
