const SOFT_HYPHEN = '\u00ad';
/** Words of so many letters; an address would seem to have a hyphen of its own. */
const createPattern = (letters: number) =>
  new RegExp(`(?<![\\p{L}@./])\\p{L}{${letters},}(?![\\p{L}@/]|\\.\\p{L})`, 'gu');
/** Shorter words fit the narrowest card. */
const LONG_WORD = createPattern(11);
const LONG_WORD_IN_LARGE_TEXT = createPattern(8);
/** A vowel, the consonants after it, and those of them that begin the next syllable. */
const SYLLABLE_END =
  /([aeiouyäöü])([^aeiouyäöü]*?)(sch[lmnrw]?|ch|ck|ph|qu|(?<!ng)s[pt]|th|zw|kn|[bfgkp][lr]|[dt]r|[^aeiouyäöü])(?=[aeiouyäöü])/giu;

const FEWEST_LETTERS = 3;

const divide = (word: string) =>
  word.replace(SYLLABLE_END, (match, vowel, end, start, place) => {
    const before = place + vowel.length + end.length;
    const isAtEdge = before < FEWEST_LETTERS || word.length - before < FEWEST_LETTERS;
    return isAtEdge ? match : `${vowel}${end}${SOFT_HYPHEN}${start}`;
  });

/** Lets long words break between syllables, with a hyphen; a narrow place would break them anywhere. */
export const addSoftHyphens = (text: string, isLarge = false) =>
  text.replace(isLarge ? LONG_WORD_IN_LARGE_TEXT : LONG_WORD, divide);
