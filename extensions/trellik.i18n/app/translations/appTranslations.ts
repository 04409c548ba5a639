import de from './de';

/**
 * The app's own layer of texts, over those of the extensions. A language
 * without texts of its own still counts as one, and speaks the app's first language.
 */
export default {
  de,
  en: {},
  fr: {},
  it: {},
  si: {},
  es: {},
  nl: {},
  pt: {},
  pl: {},
  cs: {},
  ro: {},
  hu: {},
  hr: {},
  sr: {},
  'de-AT': {},
  'de-CH': {},
  'fr-CH': {},
  'it-CH': {},
};
