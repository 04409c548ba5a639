export default {
  marivo: {
    'core-ui': {
      bottomSheet: { sort: { headerTitle: 'Sorting', confirmButtonText: 'Confirm' } },
      sort: { ascendingLabel: 'Ascending', descendingLabel: 'Descending' },
    },
  },
};
