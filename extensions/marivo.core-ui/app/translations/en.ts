/**
 * English texts under the same keys as the German ones; new labels belong in both.
 */
export default {
  marivo: {
    'core-ui': {
      bottomSheet: {
        closeLabel: 'Close',
        sort: { resetLabel: 'Reset', headerTitle: 'Sorting', confirmButtonText: 'Confirm' },
      },
      sort: { ascendingLabel: 'Ascending', descendingLabel: 'Descending' },
    },
  },
};
