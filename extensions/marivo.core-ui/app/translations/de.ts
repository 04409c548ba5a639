export default {
  marivo: {
    'core-ui': {
      bottomSheet: { sort: { headerTitle: 'Sortierung', confirmButtonText: 'Bestätigen' } },
      sort: { ascendingLabel: 'Aufsteigend', descendingLabel: 'Absteigend' },
    },
  },
};
