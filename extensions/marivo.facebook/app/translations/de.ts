/**
 * German texts for the Facebook button, the cancelled login and the tracking alert. The
 * placeholder {{ways}} must keep its name, since explainTracking fills it by that name.
 */
export const de = {
  marivo: {
    facebook: {
      trackingRefusedTitle: 'Facebook ist nicht verfügbar',
      trackingRefusedMessage:
        'Auf iPhones kann dich Facebook nur anmelden, wenn du dieser App das Tracking erlaubst: in den Einstellungen unter „Datenschutz & Sicherheit“.',
      otherWays: 'So kannst du dich auch ohne diese Erlaubnis anmelden: {{ways}}.',
      email: 'E-Mail',
      loginCancelErrorMessage: 'Login wurde abgebrochen.',
      facebookLoginButtonText: 'Mit Facebook anmelden',
      facebookRegisterButtonText: 'Mit Facebook registrieren',
    },
  },
};
