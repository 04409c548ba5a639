export const en = {
  marivo: {
    facebook: {
      loginCancelErrorMessage: 'Log in was cancelled',
      facebookLoginButtonText: 'Sign in with Facebook',
      facebookRegisterButtonText: 'Register with Facebook',
    },
  },
};
