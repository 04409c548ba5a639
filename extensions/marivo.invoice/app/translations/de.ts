/**
 * Holds the German texts, nested so that a key such as `invoiceSubmitScreen.noProductCountTitle`,
 * prefixed by `ext`, leads to its entry. Names in double braces are filled in at run time and must
 * stay as they are. The text with the waiting time has one form per number of days: a wait of
 * 93784 seconds is 1 day and 02:03:04, so it takes `one`, while `zero` leaves the days out. The
 * tests of the services compare against some of these texts, among them 'Danke', 'Fehler' and
 * 'Limit erreicht', so rewording those means changing the tests too.
 */
export const de = {
  marivo: {
    invoice: {
      invoiceOnboardingNextLabel: 'Weiter',
      invoiceOnboardingPreviousLabel: 'Zurück',
      invoiceOnboardingDoneLabel: 'Fertig',
      invoiceOnboardingSkipLabel: 'Schließen',
      askForCantScanQrCodeConfirmationTitle: 'Schwierigkeiten den QR Code zu scannen?',
      askForCantScanQrCodeConfirmationText:
        'Alternativ kannst du uns einfach ein Foto des Kaufbelegs schicken. Nach einer kurzen Überprüfung informieren wir dich und schreiben dir die Punkte gut',
      askForCantScanQrCodeConfirmationSubmit: 'Jetzt Foto machen',
      askForCantScanQrCodeConfirmationCancel: 'Abbrechen',
      askForNoQrCodeConfirmationTitle: 'Kein QR Code am Kaufbeleg?',
      askForNoQrCodeConfirmationText:
        'Alternativ kannst du uns einfach ein Foto des Kaufbelegs schicken. Nach einer kurzen Überprüfung informieren wir dich und schreiben dir die Punkte gut',
      askForNoQrCodeConfirmationSubmit: 'Jetzt Foto machen',
      askForNoQrCodeConfirmationCancel: 'Abbrechen',
      askForReceiptUploadAlertTitle: 'Hinweis',
      askForReceiptUploadAlertText:
        'Der QR Code konnte leider nicht gelesen werden. Du kannst trotzdem Punkte bekommen, wenn du uns ein Foto des Kaufbelegs schickst',
      askForReceiptUploadAlertSubmit: 'Foto jetzt senden',
      askForReceiptUploadAlertCancel: 'Abbrechen',
      receiptLimitReachedDialogTitle: 'Limit erreicht',
      receiptLimitReachedWithTimeWaitDialogText: {
        zero: 'Du hast das Limit an hochgeladenen Belegen erreicht. Nächster Beleg möglich in {{waitTime}} Stunden.',
        one: 'Du hast das Limit an hochgeladenen Belegen erreicht. Nächster Beleg möglich in {{count}} Tag und {{waitTime}} Stunden.',
        other:
          'Du hast das Limit an hochgeladenen Belegen erreicht. Nächster Beleg möglich in {{count}} Tagen und {{waitTime}} Stunden.',
      },
      receiptUploadSuccessDialogTitle: 'Danke',
      receiptUploadSuccessDialogText:
        'Der Beleg wurde erfolgreich hochgeladen und wird so bald wie möglich auf seine Gültigkeit überprüft.',
      rksvLimitReachedDialogTitle: 'Limit erreicht',
      rksvLimitReachedDialogText:
        'Du hast das Limit an Scans für den aktuellen Zeitraum erreicht. Es zählt das Ausstellungsdatum des Belegs.',
      orDividerText: 'oder',
      invoiceSubmitButtonText: 'Absenden',
      invoiceScanTitle: 'Der Beleg hat keinen QR Code?',
      invoiceScanText:
        'Schicke uns ein Foto des Belegs. Nach einer kurzen Überprüfung informieren wir dich und schreiben dir die Punkte gut.',
      invoiceScanButtonText: 'Foto machen',
      noQRCodeOnReceiptButtonText: 'Kein QR Code am Kaufbeleg?',
      rksvScanTitle: 'Beleg mit QR Code scannen',
      rksvScanText:
        'Auf dem Beleg ist ein QR Code? Dann scanne ihn einfach und erhalte sofort Punkte.',
      rksvScanButtonText: 'QR Code scannen',
      rksvScanInstructions: 'Bitte den QR Code auf dem Beleg mit der Kamera scannen',
      rksvScanCashboxNotFoundErrorText: 'Der Beleg ist mit keiner gültigen Kasse verknüpft',
      codeNotSupportedTitle: 'Hinweis',
      codeNotSupportedMessage: 'Dieser QR Code ist leider kein gültiger Kassencode',
      selectInvoiceTitle: 'Vorhandenes Foto hochladen?',
      selectInvoiceText:
        'Du hast das Foto schon auf deinem Handy? Dann lade es einfach von dort hoch.',
      selectInvoiceButtonText: 'Foto auswählen',
      noInvoiceFeaturesActivated: 'Zurzeit sind keine Funktionen aktiviert',
      invoiceProductCountText: 'Wie viele Produkte hast du gekauft?',
      errorMessages: {
        alreadyRedeemedText: 'Dieser Beleg wurde bereits gescannt',
        invalidSignatureText: 'Der Beleg ist leider nicht gültig',
        rksvAddedToQueueText:
          'Der Beleg wurde erfolgreich hochgeladen und wird jetzt überprüft. Du wirst informiert, sobald die Überprüfung abgeschlossen ist.',
        rksvAlreadyInQueueText:
          'Der Beleg wurde bereits hochgeladen. Du wirst informiert, sobald die Überprüfung abgeschlossen ist.',
        rksvExpiredText: 'Der Beleg ist zu alt und nicht mehr gültig',
        rksvRequireImageValidationText:
          'Bitte schicke uns auch ein Foto des Belegs, um Punkte zu bekommen',
        rksvVerifyExceptionText:
          'Bei der Überprüfung des Belegs ist ein unerwarteter Fehler aufgetreten',
        unexpectedErrorText: 'Es ist ein unerwarteter Fehler aufgetreten',
        alreadyRedeemedTitle: 'Hinweis',
        cashboxNotFoundTitle: 'Hinweis',
        invalidSignatureTitle: 'Hinweis',
        rksvAddedToQueueTitle: 'Danke für die Einsendung',
        rksvAlreadyInQueueTitle: 'Hinweis',
        rksvCannotRedeemTitle: 'Hinweis',
        rksvExpiredTitle: 'Beleg abgelaufen',
        rksvRequireImageValidationTitle: 'Hinweis',
        unexpectedErrorTitle: 'Fehler',
      },
      permissionDenied: {
        title: 'Keine Berechtigung',
        text: 'Die App hat keine Berechtigung für Kamera oder Galerie',
      },
      invoiceSubmitScreen: {
        invoiceUserMessageHeaderText: 'Kommentar',
        invoiceUserMessagePlaceholderText:
          'Weitere Angaben (bei erneutem Senden oder einer Korrektur)',
        noProductCountText: 'Bitte gib die Anzahl der gekauften Produkte an',
        noProductCountTitle: 'Hinweis',
      },
      qrCodeScanner: {
        animationUnderstoodText: 'Ok. Verstanden.',
        invoiceFallbackText: 'Falls der QR Code sich nicht scannen lässt, bitte hier klicken.',
      },
      receiptArchiveListScreen: {
        receiptListCaption: 'BELEGARCHIV',
        receiptListDescription:
          'Hier kannst du Belege für später aufheben, zum Beispiel für Garantieansprüche. Mit dem Button fügst du per Foto einen neuen hinzu.',
        messageWithUploadedDate: 'Archiviert am: {{date}}',
        uploadButtonText: 'Neuen Beleg archivieren',
        receiptArchiveErrorMessage: 'Die Belege können gerade nicht geladen werden',
        deleteAlertTitle: 'Sicher?',
        deleteAlertMessage: 'Hiermit wird der archivierte Beleg gelöscht.',
        deleteAlertButtonConfirm: 'Löschen',
        deleteAlertButtonCancel: 'Abbrechen',
        deleteErrorTitle: 'Fehler',
        deleteErrorMessage: 'Beim Löschen des Belegs ist ein Fehler aufgetreten.',
      },
      scanInvoiceScreen: {
        onboardingSlide1Title: 'Beleg platzieren',
        onboardingSlide1Text:
          'Lege den Beleg so hin, dass er im Rahmen ist. Falte ihn, wenn er zu lang ist',
        onboardingSlide2Title: 'Wichtige Elemente',
        onboardingSlide2Text: 'Achte darauf, dass alle wichtigen Elemente gut zu sehen sind',
        onboardingSlide3Title: 'Gute Lesbarkeit',
        onboardingSlide3Text: 'Achte darauf, dass der ganze Text gut zu lesen ist',
      },
      receiptDetailsScreen: {
        navBarTitle: 'Einkauf am {{purchaseDate}}',
        vatRefundReceipt:
          'Der Beleg zu diesem Einkauf kann nicht angezeigt werden. Entweder unterstützt der digitale Beleg deine Zahlungsart nicht, oder du hast eine Steuerrückerstattung bekommen.',
        receiptNotLoadedErrorMessage:
          'Der Beleg kann gerade nicht angezeigt werden. Bitte probiere es später nochmals.',
      },
    },
  },
};
