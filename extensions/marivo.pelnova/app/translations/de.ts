/**
 * German texts of the extension, nested under its two-part name and then by component or feature.
 * The English texts have the same tree of keys, so a key added, renamed or removed here needs the
 * same change there. Names in double braces, such as {{email}} and {{count}}, are filled in at run
 * time and must stay untranslated. The nextTry texts are plural forms chosen by a count: 30 gives
 * "in 30 Sekunden", while 1 uses a sentence with the number written out and 0 one that names no
 * wait. The text for accepting the terms is HTML and has to keep its paragraph tags.
 */
export const de = {
  marivo: {
    pelnova: {
      bannerName: 'Banner {{number}}',
      unknownOrder: {
        title: 'Keine Antwort',
        message: 'Wir wissen noch nicht, ob das angekommen ist.',
        arrivedTitle: 'Angekommen',
        arrivedMessage: 'Das hat schon beim ersten Mal geklappt.',
        lookAt: {
          points: 'Schau bitte auf deinen Punktestand, bevor du es noch einmal versuchst.',
          list: 'Schau bitte in die Liste, bevor du es noch einmal versuchst.',
          answer:
            'Wenn du in den nächsten Tagen nichts von uns hörst, schick es bitte noch einmal.',
          login: 'Probier beim nächsten Anmelden zuerst das neue Passwort.',
          pass: 'Schau bitte auf deinen Stempelpass, bevor du es noch einmal versuchst.',
        },
        nextTry: {
          zero: 'Bitte versuch es noch einmal.',
          one: 'Ein neuer Versuch ist in einer Sekunde möglich.',
          other: 'Ein neuer Versuch ist in {{count}} Sekunden möglich.',
        },
      },
      emailVerification: {
        verificationNeededTitle: 'Email Adresse nicht bestätigt',
        verificationNeededMessage:
          'Um diese App Funktion verwenden zu können, muss zuvor Ihre Email Adresse bestätigt werden. Wir senden Ihnen dazu eine Mail an Ihre hinterlegte Email Adresse um diese zu bestätigen.',
        cancleButtonText: 'Abbrechen',
        sendButtonText: 'Bestätigungsmail senden',
        verificationSentTitle: 'Bestätigungsmail wurde versandt',
        verificationSentMessage:
          'Eine Bestätigungsmail wurde erfolgreich an Ihre hinterlegte Email Adresse versandt ({{email}}). Bitte öffnen Sie diese Mail und klicken Sie den Link um Ihre Email Adresse zu bestätigen. Danach können Sie in der App wie gewohnt fortfahren.',
        verificationErrorTitle: 'Fehler',
        verificationErrorMessage:
          'Die Bestätigungsmail konnte leider nicht an Ihre hinterlegte Email Adresse ({{email}}) versandt werden. Bitte probieren Sie es später nochmals.',
      },
      pelnaIntroSlider: {
        onboardingNextLabel: 'Weiter',
        onboardingSkipLabel: 'Überspringen',
        onboardingPreviousLabel: 'Zurück',
        onboardingDoneLabel: "Los geht's",
      },
      termsComponent: {
        tosModalTitle: 'Teilnahmebedingungen',
        acceptTosButtonText: 'Jetzt Teilnehmen',
        tosModalRejectText: 'Ablehnen',
        acceptTermsText:
          '<p>Hiermit bestätige ich, die Teilnahmebedingungen gelesen zu haben und stimme diesen zu</p>',
        tosNotAcceptedText: 'Bitte den Teilnahmebedingungen zustimmen',
      },
      genericFilter: {
        searchFilterPlaceholder: 'Suchen…',
        rangeFilterMinPlaceholder: 'min',
        rangeFilterMaxPlaceholder: 'max',
        confirmFilterButtonText: 'Filter anwenden',
        resetFilterText: 'Zurücksetzen',
      },
      genericSort: {
        title: 'Sortierung',
        resetButtonText: 'Reset',
        orderFields: {
          ascendingLabel: 'Aufsteigend',
          descendingLabel: 'Absteigend',
        },
      },
      copyToClipboard: {
        copiedText: 'Inhalt kopiert',
        failedText: 'Der Inhalt konnte nicht kopiert werden',
      },
      lostPictureMessage: 'Android hat die App beendet. Bitte wähle das Bild noch einmal aus.',
      fileDownload: {
        fileShareTitle: 'Datei teilen',
        errorMessage: 'Herunterladen fehlgeschlagen',
        successMessage: 'Datei heruntergeladen',
        androidDownloadButton: 'Herunterladen',
        androidShareButton: 'Teilen',
        androidCancelButton: 'Abbrechen',
        permissionMissing: 'Herunterladen fehlgeschlagen: Keine Berechtigung',
      },
    },
  },
};
