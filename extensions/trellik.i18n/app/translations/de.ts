/** German texts that the extensions lack, or that this club words in its own way. */
export default {
  marivo: {
    fbnewsfeed: {
      newsfeed: {
        likeCountText: {
          zero: '',
          one: '{{count}} {{fans}} gefällt das',
          other: '{{count}} {{fans}} gefällt das',
        },
      },
    },
  },
  trellik: {
    application: {
      configurationLoadErrorMessage: 'Die App Konfiguration konnte leider nicht geladen werden',
      downloadRefusedMessage: 'Für die Datei fehlt der Zugriff auf den Speicher',
      downloadStartedMessage: 'Die Datei wird heruntergeladen',
      emptyCollectionErrorMessage: 'Es sind keine Inhalte verfügbar',
      emptyListMessage: 'Wir konnten keine Inhalt finden',
      emptyListTitle: 'Keine Inhalte',
      errorTitle: 'Fehler',
      networkErrorMessage: 'Keine Internetverbindung, bitte überprüfe deine Netzwerkeinstellungen',
      networkErrorTitle: 'Verbindungsfehler',
      preview: {
        noContentErrorMessage: 'Es sind keine Inhalte verfügbar',
        pushGroupsPreviewAlertMessage:
          'Push notifications werden im Vorschau Modus nicht unterstützt',
        pushGroupsPreviewAlertTitle: 'Vorschau Modus',
        unsupportedActionMessage: 'Diese Aktion kann in der Vorschau nicht ausgeführt werden',
      },
      tryAgainButton: 'Erneut versuchen',
      unexpectedErrorMessage: 'Es ist ein unerwarteter Fehler aufgetreten',
    },
    cms: {
      androidLocationPermissionDisabled:
        'Die App hat keine Berechtigung auf den Standort zuzugreifen. Möchtest du jetzt die Berechtigung geben?\n\nAktivieren Sie dazu die Standort/Location Berechtigung in App-Info.',
      androidLocationPermissionEnable: 'Aktivieren',
      androidLocationPermissionMessage:
        'Die App verwendet den Standort um relevante Daten in der Nähe anzuzeigen',
      androidLocationPermissionTitle: 'Standort',
      cancelLocationPermissions: 'Abbrechen',
      descriptionTitle: 'Information',
      directionsButton: 'Richtungen',
      emailButton: 'Email',
      iosLocationPermissionDisabled:
        'Die App hat keine Berechtigung auf die Location zuzugreifen oder GPS ist deaktiviert. Möchten Sie diese aktivieren?',
      iosLocationPermissionSettings: 'Zu den Einstellungen',
      locationPermissionsPrompt: 'Standort-Berechtigung',
      mapTitle: 'Adresse',
      navBarListViewButton: 'Liste',
      navBarMapViewButton: 'Karte',
      noLocationsProvidedErrorMessage: 'Keiner der Standorte hat eine Adresse.',
      noSearchResultsText: 'Keine Ergebnisse gefunden',
      openHours: 'Öffnungszeiten',
      phoneButton: 'Telefon',
      rsvpButton: 'RSVP',
      searchPlaceholder: 'Suchen',
      websiteButton: 'Zur Website',
    },
    'code-push': {
      acceptButton: 'Ja',
      laterButton: 'Später',
      newContentAlertMessage:
        'Für die App sind neue Inhalte verfügbar, sollen diese jetzt geladen werden?',
      newContentAlertTitle: 'Neue Inhalte',
    },
    events: {
      addToCalendarButton: 'Zum Kalender hinzufügen',
      calendarPermissionsCancel: 'Abbrechen',
      calendarPermissionsMessage:
        'Die App hat leider keine Berechtigung auf den Kalender zuzugreifen. Soll der Zugriff in den Einstellungen jetzt erlaubt werden?',
      calendarPermissionsSettings: 'Zu den Einstellungen',
      calendarPermissionsTitle: 'Zugriff erlauben',
    },
    navigation: {
      contentUnavailable: {
        message: 'Dieser Inhalt kann nicht angezeigt werden.',
        retry: 'Erneut versuchen',
        back: 'Zurück',
      },
      androidExitMessage: 'Den Zurück-Button doppelt klicken um die App zu verlassen',
      closeKeyboard: 'Fertig',
      iconButton: {
        about: 'Information',
        'add-event': 'Zum Kalender hinzufügen',
        'add-to-favorites-off': 'Zu den Favoriten hinzufügen',
        'add-to-favorites-on': 'Aus den Favoriten entfernen',
        back: 'Zurück',
        cart: 'Kaufen',
        'clear-text': 'Eingabe löschen',
        close: 'Schließen',
        copy: 'Kopieren',
        directions: 'Route',
        download: 'Herunterladen',
        edit: 'Bearbeiten',
        loading: 'Wird geladen',
        'minus-button': 'Weniger',
        'more-horizontal': 'Weitere Aktionen',
        pin: 'Standort',
        play: 'Abspielen',
        'plus-button': 'Mehr',
        refresh: 'Aktualisieren',
        search: 'Suchen',
        share: 'Teilen',
        sidebar: 'Menü',
        'take-a-photo': 'Foto aufnehmen',
        trash: 'Löschen',
        'user-profile': 'Profil',
        zoom: 'Vergrößern',
      },
      noContentScreenName: 'Kein Inhalt',
      noScreensMessage: 'Die App weist leider keine Screens auf',
    },
    permissions: {
      cancel: 'Abbrechen',
      missingPermissionsMessage:
        'Bitte erlaube die nötigen Zugriffe in den Einstellungen des Geräts.',
      missingPermissionsTitle: 'Fehlende Berechtigungen',
      openSettings: 'Zu den Einstellungen',
    },
    books: {
      buyButtonText: 'Buch kaufen',
    },
    rss: {
      errorMessage: 'Es ist ein Fehler aufgetreten.',
      itemNotFoundMessage: 'Dieser Eintrag ist leider nicht mehr verfügbar.',
      itemNotFoundTitle: 'Oops',
      noUrlMessage: 'Bitte hinterlege eine RSS Feed URL und starte die App erneut.',
      messageReceivedAlert: 'Neue Nachricht',
      messageReceivedAlertView: 'Anzeigen',
      messageReceivedAlertDismiss: 'Schließen',
    },
    theme: {
      themeChangedAlertTitle: 'Design geändert',
      themeChangedAlertMessage: 'Die App startet jetzt neu, um das gewählte Design anzuwenden',
      themeChangedAlertConfirmationButton: 'Neu starten',
    },
    favorites: {
      noFavoritesMessage: 'Hier werden die Favoriten aufgelistet sobald diese verfügbar sind.',
    },
    'web-view': {
      noUrlErrorMessage: 'Aktuell ist leider keine gültige Website hinterlegt',
      noUrlErrorTitle: 'Hinweis',
    },
    news: {
      upNext: 'Nächstes',
    },
    'rss-news': {
      upNext: 'Nächstes',
    },
  },
};
