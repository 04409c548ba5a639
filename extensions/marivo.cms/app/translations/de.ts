/**
 * The German texts, nested by extension and then by screen. `useEntryForm` reads from either
 * `cmsCreateScreen` or `cmsEditScreen`, depending on its `texts` option, so the keys it asks for,
 * such as `formInvalidTitle` and `errorMessage`, must exist in both groups even where the wording
 * is the same. Only the edit group has texts for deleting. The tree of keys matches the English
 * one, so a key added here belongs there too.
 */
export const de = {
  marivo: {
    cms: {
      emptyFieldText: '-',
      cmsCreateScreen: {
        formInvalidTitle: 'Daten fehlen',
        formInvalidMessage: 'Mit * gekennzeichnete Felder sind Pflichtfelder.',
        errorTitle: 'Unerwarteter Fehler',
        errorMessage:
          'Die Daten konnten leider nicht gespeichert werden. Bitte versuchen Sie es später erneut.',
        dataNotAvailable: 'Daten konnten nicht geladen werden',
        submitButtonText: 'Abschicken',
      },
      cmsEditScreen: {
        formInvalidTitle: 'Daten fehlen',
        formInvalidMessage: 'Mit * gekennzeichnete Felder sind Pflichtfelder.',
        errorTitle: 'Unerwarteter Fehler',
        errorMessage:
          'Die Daten konnten leider nicht gespeichert werden. Bitte versuchen Sie es später erneut.',
        dataNotAvailable: 'Daten konnten nicht geladen werden',
        submitButtonText: 'Abschicken',
        deleteButtonText: 'Eintrag löschen',
        deleteAlert: {
          title: 'Eintrag löschen?',
          confirm: 'Löschen',
          cancel: 'Abbrechen',
        },
        deleteError: {
          title: 'Fehler beim Löschen',
          message: 'Der Eintrag konnte nicht gelöscht werden.',
        },
      },
      cmsListScreen: {
        dataNotAvailable: 'Daten konnten nicht geladen werden',
        createButtonText: 'Neu',
        navbarFilterItemText: 'Filter',
        fileOpenButtonText: 'Öffnen',
      },
    },
  },
};
