/**
 * Holds the German texts, nested by extension and then by the screen or component that shows them.
 * The tree has the same keys as the English one, so a key added, renamed or removed here needs the
 * same change there. `{{shopName}}` is a placeholder and must keep its spelling in a translation.
 * `zero`, `one` and `other` are plural forms: a count of 1 takes 'Punkt', a count of 5 'Punkte'.
 * The days are keyed by full English names, not by the short `Weekday` values such as 'mon', so a
 * lookup has to map between them.
 */
export const de = {
  marivo: {
    locations: {
      locationPickerModal: {
        placeholder: 'Standort auswählen',
        emptyTitle: 'Keine Ergebnisse',
        emptyMessage: 'Es konnten keine Einträge für diese Suche gefunden werden',
        errorMessage: 'Fehler beim Laden der Daten',
      },
      errormessage: {
        configError:
          'Anhand der aktuell Konfiguration, kann leider keine Location angezeigt werden.',
      },
      loyaltyPlaceDetails: {
        bountyCaption: '{{shopName}} PRÄMIEN',
        scanButtonText: 'Rechnung scannen',
        shopPoints: '{{shopName}} Punkte',
      },
      placeDetails: {
        closedText: 'geschlossen',
        monday: 'Montag',
        tuesday: 'Dienstag',
        wednesday: 'Mittwoch',
        thursday: 'Donnerstag',
        friday: 'Freitag',
        saturday: 'Samstag',
        sunday: 'Sonntag',
        bountyCaption: 'Prämien',
      },
      placesList: { placesCaption: 'UNSERE PARTNER' },
      placeIconView: {
        currentPoints: {
          zero: '{{shopName}} Punkte',
          one: '{{shopName}} Punkt',
          other: '{{shopName}} Punkte',
        },
        redeemableRewards: {
          zero: 'Prämien verfügbar',
          one: 'Prämie verfügbar',
          other: 'Prämien verfügbar',
        },
      },
      navigationBarItem: { label: 'Filialen' },
      mapNavigationBarItem: { navBarTitle: 'Filialen' },
      searchCancelButton: 'Schließen',
      navBarSearchPlaceholder: 'Suchbegriff',
      searchPlaceholder: 'Nach einer Filiale suchen',
      androidLocationPermissionDisabled:
        'Die App hat keine Berechtigung auf den Standort zuzugreifen. Möchtest du jetzt die Berechtigung geben?\n\nAktivieren Sie dazu die Standort/Location Berechtigung in App-Info.',
      androidLocationPermissionEnable: 'Aktivieren',
      cancelLocationPermissions: 'Abbrechen',
      locationPermissionsPrompt: 'Standort-Berechtigung',
      noLocationsProvidedErrorMessage: 'Keiner der Standorte hat eine Adressangabe',
      directionsButton: 'Adresse',
      openHours: 'Öffnungszeiten',
      emailButton: 'E-Mail',
      phoneButton: 'Telefon',
      websiteButton: 'Website',
      rsvpButton: 'RSVP',
      navBarListViewButton: 'Liste',
      navBarMapViewButton: 'Karte',
      preview: {
        noContentErrorTitle: 'Keine Ergebnisse',
        noContentErrorMessage: 'Es gibt aktuell keine Einträge',
        noResultsErrorTitle: 'Keine Ergebnisse',
        noResultsFoundMessage: 'Es konnten keine Einträge für diese Suche gefunden werden',
      },
    },
  },
};
