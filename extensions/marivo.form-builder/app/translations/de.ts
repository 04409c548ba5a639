/**
 * Holds the German texts of the form extension, nested by extension and then by screen, input or
 * purpose. Code finds them by path, such as 'formScreen.submitSuccessTitle' in useForm, so a
 * renamed key has to change here, in the English table and where it is used. The names in double
 * braces are filled in at lookup and must keep their spelling. Texts with `one` and `other` are
 * singular and plural: a limit of 1 reads 'Du kannst nur 1 Foto hinzufügen!', a limit of 3 'Du
 * kannst nur 3 Fotos hinzufügen!'.
 */
export const de = {
  marivo: {
    'form-builder': {
      formSubmissionDetailScreen: {
        previousEntriesCaption: 'Ihre Eingaben',
      },
      errorTitles: {
        unexpectedError: 'Fehler',
        requiredFieldsMissing: 'Fehler',
      },
      errorMessages: {
        unexpectedError: 'Unerwarteter Fehler.',
        requiredFieldsMissing: 'Es sind nicht alle benötigten Felder ausgefüllt.',
      },
      formScreen: {
        previousSubmissionsCaption: 'Vergangene Einsendungen',
        requiredFieldAlertText: 'Mit * gekennzeichnete Felder sind Pflichtfelder',
        sendButtonText: 'Senden',
        addPhotoButtonText: 'Foto hinzufügen',
        addMorePhotosButtonText: 'Weiteres Foto hinzufügen',
        maxPhotosButtonText: {
          one: 'Du kannst nur {{limit}} Foto hinzufügen!',
          other: 'Du kannst nur {{limit}} Fotos hinzufügen!',
        },
        empty: 'Es ist kein Formular verfügbar',
        submitSuccessMessage: 'Das Formular wurde erfolgreich gesendet',
        submitSuccessTitle: 'Vielen Dank',
      },
      imagePicker: {
        cancelButtonTitle: 'Abbrechen',
        title: 'Foto auswählen',
        takePhotoButtonTitle: 'Kamera',
        chooseFromLibraryButtonTitle: 'Fotomediathek',
        permissionDenied: {
          title: 'Keine Berechtigung',
          text: 'Die App hat keine Berechtigung auf die Kamera und auf die Fotomediathek zuzugreifen',
          reTryTitle: 'Einstellungen',
          okTitle: 'Ok',
        },
        alertErrorTitle: 'Fehler',
        alertErrorMessage:
          'Der Zugriff auf die Kamera oder Fotomediathek war leider nicht möglich.',
      },
      imageInput: {
        errorTitle: 'Fehler',
        errorMessage: 'Bei der Auswahl eines Bildes ist ein Fehler aufgetreten.',
      },
      fileInput: {
        errorTitle: 'Fehler',
        errorMessage: 'Beim Auswählen der Datei ist leider ein Fehler aufgetreten',
        largeFileTitle: 'Zu große Datei',
        largeFileMessage:
          'Die ausgewählte Datei ist leider zu groß. Die maximal erlaubte Dateigröße ist {{sizeLimit}} MB',
        addFileButtonText: 'Neue Datei hinzufügen',
        addMoreFilesButtonText: 'Weitere Datei hinzufügen',
        maxFilesButtonText: {
          one: 'Es kann maximal {{limit}} Datei hinzugefügt werde.',
          other: 'Es können maximal {{limit}} Dateien hinzugefügt werden.',
        },
      },
    },
  },
};
