/**
 * Holds the German texts of the messaging centre, nested under the extension's two name parts so
 * that a text is found by its full key path. The key tree is the same as in the English table, so
 * a key added, renamed or removed here needs the same change there. Keys count exactly as they are
 * spelled. The three info texts of the push dialog carry paragraph and bold tags and need a view
 * that draws HTML; the other texts are plain.
 */
export const de = {
  marivo: {
    'messaging-center': {
      noMessagesPlaceholderText: 'Es wurden noch keine Nachrichten versendet',
      messageNotFoundOrIsEmpty: 'Nachricht nicht gefunden oder leer',
      defaultAlertTitle: 'Neue Nachricht',
      defaultAlertMessage: '',
      alertConfirmButtonText: 'Anzeigen',
      alertDismissButtonText: 'Schließen',
      callToActionButtonText: 'Öffnen',
      manualPushAlertTitle: 'App Benachrichtigungen',
      manualPushAlertMessage:
        'Um App Benachrichtigungen zu erhalten, müssen diese in den Einstellungen aktiviert werden',
      manualPushAlertCancleText: 'Später',
      manualPushAlertSettingsText: 'Benachrichtigungen aktivieren',
      messageListScreen: {
        deleteAllButtonText: 'Alle löschen',
        deleteAlertTitle: 'Sicher?',
        deleteAlertMessage: 'Hiermit werden alle Nachrichten gelöscht.',
        deleteAlertButtonConfirm: 'Löschen',
        deleteAlertButtonCancel: 'Abbrechen',
        deleteErrorTitle: 'Fehler',
        deleteErrorMessage: 'Beim Löschen der Nachricht ist leider ein Fehler aufgetreten.',
      },
      pushNotificationDialog: {
        buttonText: 'Benachrichtigungen aktivieren',
        closeButtonText: 'Später',
        infoUpdate: '<p>Wir halten Sie immer auf dem neuesten Stand</p>',
        infoSweepstake: '<p>Informationen über neue <b>Gewinnspiele</b></p>',
        infoCoupons: '<p>Benachrichtigungen bei neuen <b>Coupons</b></p>',
        linkToSettingsExplanationText: 'Sie werden dazu in die Einstellungen weitergeleitet',
        neverAskAgainText: 'Nicht mehr nachfragen',
        title: 'Nichts mehr verpassen',
      },
    },
  },
};
