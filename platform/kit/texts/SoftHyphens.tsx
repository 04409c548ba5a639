import createHyphenator, { type PatternsDefinition } from 'hyphen';
import { useEffect, useReducer } from 'react';
import { hasLargeText } from '../engine';
import { kitDefaults } from '../engine/kit';

type Hyphenate = (word: string) => string;

/** The patterns of German are as large as a fifth of the app: they come with the first long word. */
const languages: Record<string, () => Promise<{ default: PatternsDefinition }>> = {
  de: () => import('hyphen/patterns/de-1996'),
  en: () => import('hyphen/patterns/en-us'),
};
const loaded: Record<string, Hyphenate | undefined> = {};

/** Words of so many letters; an address would seem to have a hyphen of its own, a code one more sign. */
const createPattern = (letters: number) =>
  new RegExp(`(?<![\\p{L}\\p{N}@./_])\\p{L}{${letters},}(?![\\p{L}\\p{N}@/_]|\\.\\p{L})`, 'gu');
/** Shorter words fit there, if need be on the next line. */
const LONG_WORDS = {
  card: createPattern(11),
  text: createPattern(18),
  title: createPattern(22),
};
const LONG_WORD_IN_LARGE_TEXT = createPattern(8);
/**
 * One or two letters alone on a line save no room, and a letter between two breaks belongs to what
 * stands before it ("Treue-punkte", not "Treu-epunkte").
 */
const UNWANTED = /(?<=^..?)\u00ad|\u00ad(?=..?$)|\u00ad(?=.\u00ad)/g;

/** Texts and titles are as wide as the screen, or nearly so. */
export type TextPlace = keyof typeof LONG_WORDS;

interface Props {
  children?: string | null;
  place?: TextPlace;
}

/** Lets long words break between syllables, with a hyphen; a narrow place would break them anywhere. */
export function SoftHyphens({ children, place = 'card' }: Props) {
  const text = children ?? '';
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const longWord = hasLargeText() ? LONG_WORD_IN_LARGE_TEXT : LONG_WORDS[place];
  const language = kitDefaults.getLanguage?.().slice(0, 2) ?? '';
  const hyphenate = loaded[language];
  const isMissing = !hyphenate && text.search(longWord) >= 0;
  useEffect(() => {
    if (!isMissing) return;
    let isShown = true;
    languages[language]?.().then(
      ({ default: patterns }) => {
        loaded[language] ??= createHyphenator(patterns) as Hyphenate;
        if (isShown) redraw();
      },
      () => undefined, // without a network the words stay whole
    );
    return () => {
      isShown = false;
    };
  }, [isMissing, language]);
  return hyphenate ? text.replace(longWord, (word) => hyphenate(word).replace(UNWANTED, '')) : text;
}
