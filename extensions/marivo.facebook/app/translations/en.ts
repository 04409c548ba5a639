/**
 * English texts under the same keys as the German ones. The email entry is set into the sentence
 * of otherWays, after the colon, as in “e-mail, Google”.
 */
export const en = {
  marivo: {
    facebook: {
      trackingRefusedTitle: 'Facebook is not available',
      trackingRefusedMessage:
        'On iPhones Facebook can only sign you in if you allow this app to track: in the settings, below “Privacy & Security”.',
      otherWays: 'Other ways to sign in, without that permission: {{ways}}.',
      email: 'e-mail',
      loginCancelErrorMessage: 'Log in was cancelled',
      facebookLoginButtonText: 'Sign in with Facebook',
      facebookRegisterButtonText: 'Register with Facebook',
    },
  },
};
