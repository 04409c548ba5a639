/**
 * Holds the German texts for a yes-or-no question about the app and for a request for written
 * feedback, nested under the extension's name.
 */
export const de = {
  marivo: {
    'appstore-ratings': {
      ratingsModal: {
        primaryTitle: 'Gefällt Ihnen die App?',
        primaryDescription: 'Ihre Meinung ist uns nämlich wichtig!',
        declineButtonText: 'Nein',
        confirmButtonText: 'Ja',
        skipButtonText: 'Überspringen',
        secondaryTitle: 'Wir wollen uns verbessern!',
        secondaryDescription: 'Geben Sie uns gerne Feedback, wie wir unsere App verbessern können.',
        feedbackPlaceholder: 'Ihr Feedback',
        sendButtonText: 'Senden',
      },
    },
  },
};
