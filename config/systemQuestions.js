// @ts-check
/** The reasons of client.js as iPhones want them. Plain JavaScript, since Expo's tools load it. */
const { client } = require('./client');

/**
 * Where iPhones look for each reason.
 * @type {Record<keyof import('./clientSettings').Reasons, string[]>}
 */
const ENTRIES = {
  calendar: ['NSCalendarsUsageDescription', 'NSCalendarsFullAccessUsageDescription'],
  camera: ['NSCameraUsageDescription'],
  photos: ['NSPhotoLibraryUsageDescription'],
  savedPhotos: ['NSPhotoLibraryAddUsageDescription'],
  position: ['NSLocationWhenInUseUsageDescription'],
  motion: ['NSMotionUsageDescription'],
  tracking: ['NSUserTrackingUsageDescription'],
};

const { languages, reasons } = client;
const [ownLanguage, ...furtherLanguages] = languages;

/** @param {string} language */
const listTexts = (language) =>
  Object.entries(ENTRIES).flatMap(([name, entries]) => {
    const text = reasons[language]?.[/** @type {keyof typeof ENTRIES} */ (name)];
    return text ? entries.map((entry) => [entry, text]) : [];
  });

/** Entries of the Info.plist, in the app's own language. */
const systemQuestions = Object.fromEntries(listTexts(ownLanguage));

/** The same in the other languages, for Expo's `locales`, which puts quotes around them as they are. */
const translatedQuestions = Object.fromEntries(
  furtherLanguages.map((language) => {
    const texts = listTexts(language).map(([entry, text]) => [
      entry,
      text.replace(/["\\]/g, '\\$&'),
    ]);
    return [language, { ios: Object.fromEntries(texts) }];
  }),
);

module.exports = { systemQuestions, translatedQuestions };
