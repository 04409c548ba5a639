/**
 * English labels of the Google button, under the same keys as the German ones.
 */
export const en = {
  marivo: {
    'google-signin': {
      googleSignInButtonText: 'Sign in with Google',
      googleRegisterButtonText: 'Register with Google',
    },
  },
};
