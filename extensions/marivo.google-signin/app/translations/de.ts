/**
 * German labels of the Google button, under the same keys as the English ones.
 */
export const de = {
  marivo: {
    'google-signin': {
      googleSignInButtonText: 'Mit Google anmelden',
      googleRegisterButtonText: 'Mit Google registrieren',
    },
  },
};
