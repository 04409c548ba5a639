/**
 * Holds the English texts, key for key the counterpart of the German ones. The referral prompt has
 * three titles, one for both review pages and one for each alone, and getTitleKey picks among
 * them. A further review page would need a button text and titles for the new combinations.
 */
export const en = {
  marivo: {
    ratings: {
      ratingsTitle: 'How pleased are you with our service?',
      ratingsText: 'Rate us now and get additional {{points}} points',
      feedbackPlacholderText: 'Optional: Your feedback ...',
      sendRatingButtonText: 'Rate',
      sendRatingLaterText: 'Later',
      ratingsReferralTitle: 'Do you wanna rate us on Facebook or Google?',
      ratingsReferralGoogleTitle: 'Do you wanna rate us on Google?',
      ratingsReferralFacebookTitle: 'Do you wanna rate us on Facebook?',
      sendRatingReferralLaterText: 'Later',
      sendRatingReferralFacebookButtonText: 'Rate on Facebook',
      sendRatingReferralGoogleButtonText: 'Rate on Google',
      hintDialogTitle: 'Info',
      missingRatingDialogText: 'Please choose a rating between 1 and 5 stars',
      finishedRatingDialogTitle: 'Thank you!',
      finishedRatingDialogText: 'Your rating was submitted',
      ratingScalePlaceholderText: 'Choose the rating here ...',
    },
  },
};
