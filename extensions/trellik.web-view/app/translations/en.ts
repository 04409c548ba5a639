/**
 * Holds the English title and message for a missing URL, nested under "trellik" and "web-view".
 */
export const en = {
  trellik: {
    'web-view': {
      noUrlErrorTitle: 'No URL',
      noUrlErrorMessage: 'Please enter a valid URL and reload your app.',
    },
  },
};
