/**
 * Takes the language from the browser, or from `Intl` where there is no `navigator`, and derives
 * the clock from that language.
 */
const resolved = () => new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions();

export const getDeviceLanguageTag = () =>
  (typeof navigator === 'undefined' ? undefined : navigator.language) ?? resolved().locale;

/**
 * `hour12` is told only for formats with an hour; without it every language would seem to use 24
 * hours.
 */
export const uses24HourClock = () =>
  !new Intl.DateTimeFormat(getDeviceLanguageTag(), { hour: 'numeric' }).resolvedOptions().hour12;

/** Browsers' dates follow a journey by themselves. */
export const getTimeZone = () => null;

export function setSpokenLanguage(languageTag: string) {
  if (typeof document !== 'undefined') document.documentElement.lang = languageTag;
}
