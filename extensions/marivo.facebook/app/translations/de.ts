export const de = {
  marivo: {
    facebook: {
      loginCancelErrorMessage: 'Login wurde abgebrochen.',
      facebookLoginButtonText: 'Mit Facebook anmelden',
      facebookRegisterButtonText: 'Mit Facebook registrieren',
    },
  },
};
