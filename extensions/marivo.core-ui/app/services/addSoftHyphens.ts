const SOFT_HYPHEN = '\u00ad';
/** Shorter words fit the narrowest card. */
const LONG_WORD = /\p{L}{11,}/gu;
/** A vowel, the consonants after it, and those of them that begin the next syllable. */
const SYLLABLE_END =
  /([aeiouyäöü])([^aeiouyäöü]*?)(sch[lmnrw]?|ch|ck|ph|qu|sp|st|th|zw|kn|[bfgkp][lr]|[dt]r|[^aeiouyäöü])(?=[aeiouyäöü])/giu;

const FEWEST_LETTERS = 3;

const divide = (word: string) =>
  word.replace(SYLLABLE_END, (match, vowel, end, start, place) => {
    const before = place + vowel.length + end.length;
    const isAtEdge = before < FEWEST_LETTERS || word.length - before < FEWEST_LETTERS;
    return isAtEdge ? match : `${vowel}${end}${SOFT_HYPHEN}${start}`;
  });

/** Lets long words break between syllables, with a hyphen; narrow cards would break them anywhere. */
export const addSoftHyphens = (text: string) => text.replace(LONG_WORD, divide);
