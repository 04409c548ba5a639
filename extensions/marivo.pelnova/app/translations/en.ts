/**
 * English texts of the extension, with the same nesting and keys as the German ones, so that a
 * lookup works in either language. Placeholders have to match too: the sent and error messages
 * both expect {{email}}, and a banner's name expects {{number}}. Under nextTry, a count of 5 reads
 * "You can try again in 5 seconds.", and the forms for zero and one do without the placeholder.
 * The lookAt texts complete the message about a missing answer by telling the member where to
 * check before trying again, one text for each kind of place.
 */
export const en = {
  marivo: {
    pelnova: {
      bannerName: 'Banner {{number}}',
      unknownOrder: {
        title: 'No answer',
        message: "We don't know yet whether this has arrived.",
        arrivedTitle: 'It has arrived',
        arrivedMessage: 'This already worked the first time.',
        lookAt: {
          points: 'Please check your points before you try again.',
          list: 'Please check the list before you try again.',
          answer: 'If you hear nothing from us within the next days, please send it again.',
          login: 'Please try the new password first when you log in next time.',
          pass: 'Please check your stamp pass before you try again.',
        },
        nextTry: {
          zero: 'Please try again.',
          one: 'You can try again in one second.',
          other: 'You can try again in {{count}} seconds.',
        },
      },
      emailVerification: {
        verificationNeededTitle: 'Email verification needed',
        verificationNeededMessage:
          'In order to use this app feature, please verify your email address first. A verification mail will be sent to you now.',
        cancleButtonText: 'Cancle',
        sendButtonText: 'Send verification mail',
        verificationSentTitle: 'Verification mail sent',
        verificationSentMessage:
          'A verification mail was successfully sent to your email address ({{email}}). Please open the mail and click the link to verify your email address. After this is done, you can come back to the app and proceed as usual.',
        verificationErrorTitle: 'Error',
        verificationErrorMessage:
          'Unfortunately the verification mail could not be sent to your email address ({{email}}). Please try again later.',
      },
      pelnaIntroSlider: {
        onboardingNextLabel: 'Next',
        onboardingSkipLabel: 'Skip',
        onboardingPreviousLabel: 'Back',
        onboardingDoneLabel: 'Ready to go',
      },
      termsComponent: {
        tosModalTitle: 'Terms and conditions',
        acceptTosButtonText: 'Participate',
        tosModalRejectText: 'Cancel',
        acceptTermsText:
          '<p>I hereby confirm that I have read the terms and conditions and I agree to them</p>',
        tosNotAcceptedText: 'Please accept the terms and conditions first',
      },
      genericFilter: {
        searchFilterPlaceholder: 'Search…',
        rangeFilterMinPlaceholder: 'min',
        rangeFilterMaxPlaceholder: 'max',
        confirmFilterButtonText: 'APPLY FILTER',
        resetFilterText: 'RESET',
      },
      genericSort: {
        title: 'Sorting',
        resetButtonText: 'Reset',
        orderFields: {
          ascendingLabel: 'Ascending',
          descendingLabel: 'Descending',
        },
      },
      copyToClipboard: {
        copiedText: 'Copied content',
        failedText: 'The content could not be copied',
      },
      lostPictureMessage: 'Android has closed the app. Please choose the picture again.',
      fileDownload: {
        fileShareTitle: 'Share file',
        errorMessage: 'Download failed',
        successMessage: 'File downloaded',
        androidDownloadButton: 'Download',
        androidShareButton: 'Share',
        androidCancelButton: 'Cancel',
        permissionMissing: 'Download failed: No permission',
      },
    },
  },
};
