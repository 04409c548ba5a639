/**
 * Holds the German texts under the same nesting and keys as the English ones, so a key added or
 * renamed here has to change there too. {{points}} is a placeholder and must keep its spelling.
 * The referral button keys are put together from the site name, so searching for a whole key
 * doesn't find their use.
 */
export const de = {
  marivo: {
    ratings: {
      ratingsTitle: 'Wie zufrieden bist du mit unserem Service?',
      ratingsText: 'Gib uns jetzt eine Bewertung und erhalte weitere {{points}} Punkte',
      feedbackPlacholderText: 'Optional: Dein Feedback ...',
      sendRatingButtonText: 'Bewerten',
      sendRatingLaterText: 'Später',
      ratingsReferralTitle: 'Möchtest du uns noch eine Bewertung auf Facebook oder Google geben?',
      ratingsReferralGoogleTitle: 'Möchtest du uns noch eine Bewertung auf Google geben?',
      ratingsReferralFacebookTitle: 'Möchtest du uns noch eine Bewertung auf Facebook geben?',
      sendRatingReferralLaterText: 'Später',
      sendRatingReferralFacebookButtonText: 'Auf Facebook bewerten',
      sendRatingReferralGoogleButtonText: 'Auf Google bewerten',
      hintDialogTitle: 'Hinweis',
      missingRatingDialogText: 'Wähle vorher eine Bewertung zwischen 1 und 5 Sterne',
      finishedRatingDialogTitle: 'Danke!',
      finishedRatingDialogText: 'Deine Bewertung wurde gespeichert',
      ratingScalePlaceholderText: 'Hier Bewertung auswählen ...',
    },
  },
};
