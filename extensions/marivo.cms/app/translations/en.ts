/**
 * The English texts, under the same keys as the German ones. The code finds them by path, for
 * instance `errorTitle` within the group that the form was given, so renaming a key means changing
 * its callers and the other language as well. The create and edit groups repeat their shared
 * messages on purpose of lookup, but differ in `submitButtonText`: "Send" for a new entry,
 * "Update" for an existing one.
 */
export const en = {
  marivo: {
    cms: {
      emptyFieldText: '-',
      cmsCreateScreen: {
        formInvalidTitle: 'Missing data',
        formInvalidMessage: 'Fields with * are required.',
        errorTitle: 'Unexpected error',
        errorMessage: 'Unfortunately the data could not be saved. Please try again later.',
        dataNotAvailable: 'Unfortunately, we are not able to load your data.',
        submitButtonText: 'Send',
      },
      cmsEditScreen: {
        formInvalidTitle: 'Missing data',
        formInvalidMessage: 'Fields with * are required.',
        errorTitle: 'Unexpected error',
        errorMessage: 'Unfortunately the data could not be saved. Please try again later.',
        dataNotAvailable: 'Unfortunately, we are not able to load your data.',
        submitButtonText: 'Update',
        deleteButtonText: 'Delete entry',
        deleteAlert: {
          title: 'Delete entry?',
          confirm: 'Delete',
          cancel: 'Cancel',
        },
        deleteError: {
          title: 'An error occurred',
          message: 'The entry could not be deleted. Please reload the page and try again.',
        },
      },
      cmsListScreen: {
        dataNotAvailable: 'Unfortunately, we are not able to load your data.',
        createButtonText: 'New',
        navbarFilterItemText: 'Filter',
        fileOpenButtonText: 'Open',
      },
    },
  },
};
