/** Shown as they are, in every language. */
export const errorTitles = Object.freeze({
  RATING_ALREADY_SUBMITTED: 'Hinweis',
  UNEXPECTED_ERROR: 'Fehler',
});
export const errorMessages = Object.freeze({
  RATING_ALREADY_SUBMITTED: 'Die Bewertung wurde bereits abgegeben',
  UNEXPECTED_ERROR: 'Es ist ein unerwarteter Fehler aufgetreten',
});
