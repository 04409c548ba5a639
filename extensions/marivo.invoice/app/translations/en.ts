/**
 * Holds the English texts under the same keys as de.ts; a key added, renamed or removed in one has
 * to follow in the other, along with its placeholders. The two limit titles serve different paths:
 * the `receipt` one belongs to uploaded photos, the `rksv` one to scanned codes. The `receipt`
 * title is also handed over as the text for an answer without a waiting time, so it has to make
 * sense on its own. With a waiting time, `zero`, `one` and `other` are chosen by the days, and
 * `waitTime` carries the remaining hours, minutes and seconds.
 */
export const en = {
  marivo: {
    invoice: {
      invoiceOnboardingNextLabel: 'Next',
      invoiceOnboardingPreviousLabel: 'Back',
      invoiceOnboardingDoneLabel: 'Done',
      invoiceOnboardingSkipLabel: 'Close',
      askForCantScanQrCodeConfirmationTitle: 'Difficulties scanning the QR Code?',
      askForCantScanQrCodeConfirmationText:
        'Alternatively, you can just send us a picture of the receipt. After a short check, we will notify you and award points',
      askForCantScanQrCodeConfirmationSubmit: 'Take picture',
      askForCantScanQrCodeConfirmationCancel: 'Cancel',
      askForNoQrCodeConfirmationTitle: 'No QR Code on the receipt?',
      askForNoQrCodeConfirmationText:
        'Alternatively, you can just send us a picture of the receipt. After a short check, we will notify you and award points',
      askForNoQrCodeConfirmationSubmit: 'Take picture',
      askForNoQrCodeConfirmationCancel: 'Cancel',
      askForReceiptUploadAlertTitle: 'Info',
      askForReceiptUploadAlertText:
        'Unfortunately the QR Code could not be read. However, you can still get points if you send us a picture of the receipt',
      askForReceiptUploadAlertSubmit: 'Send picture now',
      askForReceiptUploadAlertCancel: 'Cancel',
      receiptLimitReachedDialogTitle: 'Limit reached',
      receiptLimitReachedWithTimeWaitDialogText: {
        zero: 'The limit of uploaded receipts was reached. Next upload possible in {{waitTime}} hours.',
        one: 'The limit of uploaded receipts was reached. Next upload possible in {{count}} day and {{waitTime}} hours.',
        other:
          'The limit of uploaded receipts was reached. Next upload possible in {{count}} days and {{waitTime}} hours.',
      },
      receiptUploadSuccessDialogTitle: 'Thank you',
      receiptUploadSuccessDialogText:
        'The receipt was successfully uploaded. It will be checkd for its validity as soon as possible.',
      rksvLimitReachedDialogTitle: 'Limit reached',
      rksvLimitReachedDialogText:
        'You reached the limit of scans. The issue date of the receipt counts.',
      orDividerText: 'or',
      invoiceSubmitButtonText: 'Submit',
      invoiceScanTitle: 'The receipt has no QR Code?',
      invoiceScanText:
        'Send us a picture of the receipt. After a short check, we will notify you and award points.',
      invoiceScanButtonText: 'Take picture',
      noQRCodeOnReceiptButtonText: 'No QR Code on the receipt?',
      rksvScanTitle: 'Scan receipt with QR Code',
      rksvScanText:
        'There is a QR Code on the receipt? Then just scan the QR Code and get points immediately.',
      rksvScanButtonText: 'Scan QR Code',
      rksvScanInstructions: 'Please scan the QR Code on the receipt with your camera',
      rksvScanCashboxNotFoundErrorText: 'The receipt is not connected to any valid cashbox',
      codeNotSupportedTitle: 'Info',
      codeNotSupportedMessage: 'Unfortunately, this QR code is not a valid cash register code',
      selectInvoiceTitle: 'Upload an existing picture?',
      selectInvoiceText:
        'Do you already have the picture on your phone? Then just upload the picture right from your phone.',
      selectInvoiceButtonText: 'Select picture',
      noInvoiceFeaturesActivated: 'There are no features activated at the moment',
      invoiceProductCountText: 'How many products did you buy?',
      errorMessages: {
        alreadyRedeemedText: 'This receipt was already scanned',
        invalidSignatureText: 'Unfortunately the receipt is not valid',
        rksvAddedToQueueText:
          'The receipt was uploaded successfully and will now be validated. You will be informed once the validation is completed.',
        rksvAlreadyInQueueText:
          'The receipt has already been uploaded, you will be informed once the validation is completed.',
        rksvExpiredText: 'The receipt is outdated and not valid anymore',
        rksvRequireImageValidationText:
          'Please send us also a picture of the receipt in order to get points',
        rksvVerifyExceptionText: 'An unexpected error occurred while verifying the receipt',
        unexpectedErrorText: 'An unexpected error occurred',
        alreadyRedeemedTitle: 'Info',
        cashboxNotFoundTitle: 'Info',
        invalidSignatureTitle: 'Info',
        rksvAddedToQueueTitle: 'Thanks for the submission',
        rksvAlreadyInQueueTitle: 'Info',
        rksvCannotRedeemTitle: 'Info',
        rksvExpiredTitle: 'Receipt outdated',
        rksvRequireImageValidationTitle: 'Info',
        unexpectedErrorTitle: 'Error',
      },
      permissionDenied: {
        title: 'No Permissions',
        text: 'The app has no permissions to access camera or gallery',
      },
      invoiceSubmitScreen: {
        invoiceUserMessageHeaderText: 'Comment',
        invoiceUserMessagePlaceholderText: 'More details (when resending or correcting an invoice)',
        noProductCountText: 'Please specify the amount of purchased products',
        noProductCountTitle: 'Info',
      },
      qrCodeScanner: {
        animationUnderstoodText: 'Ok. Understood.',
        invoiceFallbackText:
          'In case there are any difficulties scanning the QR Code, please click here.',
      },
      receiptArchiveListScreen: {
        receiptListCaption: 'RECEIPT ARCHIVE',
        receiptListDescription:
          'Keep your receipts here for later, for example for warranty claims. Press the button and take a photo to add a new one.',
        messageWithUploadedDate: 'Archived on: {{date}}',
        uploadButtonText: 'Archive new receipt',
        receiptArchiveErrorMessage: "We can't load receipts at this moment",
        deleteAlertTitle: 'Are you sure?',
        deleteAlertMessage: 'This action will delete the archived receipt.',
        deleteAlertButtonConfirm: 'Delete',
        deleteAlertButtonCancel: 'Cancel',
        deleteErrorTitle: 'Error',
        deleteErrorMessage: 'An error occurred while deleting the receipt.',
      },
      scanInvoiceScreen: {
        onboardingSlide1Title: 'Place the receipt',
        onboardingSlide1Text:
          'Place the receipt within the frame. If necessary please fold the receipt',
        onboardingSlide2Title: 'Important elements',
        onboardingSlide2Text: 'Make sure that all the important elements are clearly visible',
        onboardingSlide3Title: 'Good readability',
        onboardingSlide3Text: 'Make sure that all the text is clearly visible',
      },
      receiptDetailsScreen: {
        navBarTitle: 'Purchase on {{purchaseDate}}',
        vatRefundReceipt:
          'The receipt for this purchase cannot be shown. Either your payment method is not supported by the digital receipt or you got a VAT refund.',
        receiptNotLoadedErrorMessage:
          'Opss. Requested receipt can not be shown. Please, try again later.',
      },
    },
  },
};
