const AFTER_SINGLE_LETTER = /(?<![\p{L}\p{N}\u2060-])(\p{L}-)(?=\p{L})/gu;
const NO_BREAK = '\u2060';
/** Shorter texts seldom have a second line, unless their letters are large. */
const ONE_LINE = 30;

/** "E-Mail" and "U-Bahn" go to the next line as a whole: an "E-" alone at the end of one reads badly. */
export const bindSingleLetters = (text: string, isLarge = false) =>
  isLarge || text.length > ONE_LINE ? text.replace(AFTER_SINGLE_LETTER, `$1${NO_BREAK}`) : text;
