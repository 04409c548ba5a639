import createHyphenator, { type PatternsDefinition } from 'hyphen';
import { useEffect, useReducer } from 'react';
import { getUsualSize, kitDefaults } from '../engine/kit';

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
const patterns: RegExp[] = [];

/** Words of fewer letters stay whole, however large these are. */
const SHORTEST = 8;
/**
 * One or two letters alone on a line save no room, and a letter between two breaks belongs to what
 * stands before it ("Treue-punkte", not "Treu-epunkte").
 */
const UNWANTED = /(?<=^..?)\u00ad|\u00ad(?=..?$)|\u00ad(?=.\u00ad)/g;

interface Props {
  children?: string | null;
  /** Shorter words fit there, if need be on the next line; in the usual size of letters. */
  letters?: number;
}

/** Lets long words break between syllables, with a hyphen; a narrow place would break them anywhere. */
export function SoftHyphens({ children, letters = 11 }: Props) {
  const text = children ?? '';
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const limit = Math.max(SHORTEST, Math.round(letters / getUsualSize()));
  patterns[limit] ??= createPattern(limit);
  const longWord = patterns[limit];
  const language = kitDefaults.getLanguage?.().slice(0, 2) ?? '';
  const hyphenate = loaded[language];
  const isMissing = !hyphenate && text.search(longWord) >= 0;
  useEffect(() => {
    if (!isMissing) return;
    let isShown = true;
    languages[language]?.().then(
      ({ default: syllables }) => {
        loaded[language] ??= createHyphenator(syllables) as Hyphenate;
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
