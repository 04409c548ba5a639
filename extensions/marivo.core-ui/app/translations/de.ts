/**
 * German texts of the bottom sheet and the sorting; the keys must match those in English.
 */
export default {
  marivo: {
    'core-ui': {
      bottomSheet: {
        closeLabel: 'Schließen',
        sort: {
          resetLabel: 'Zurücksetzen',
          headerTitle: 'Sortierung',
          confirmButtonText: 'Bestätigen',
        },
      },
      sort: { ascendingLabel: 'Aufsteigend', descendingLabel: 'Absteigend' },
    },
  },
};
