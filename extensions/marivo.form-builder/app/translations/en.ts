/**
 * Holds the English texts under the same tree of keys as the German table. The captions of the
 * detail screen and the form screen read alike here but differ in German, so their two keys can't
 * be merged. The order of the entries has no effect: usePicturePicker asks for its button titles
 * by key and sets their order itself. The unit in `largeFileMessage` is part of the text, so
 * `sizeLimit` has to be given in megabytes; 5 reads 'File size limit is 5 MB'.
 */
export const en = {
  marivo: {
    'form-builder': {
      formSubmissionDetailScreen: {
        previousEntriesCaption: 'Your previous submissions',
      },
      errorTitles: {
        unexpectedError: 'Error',
        requiredFieldsMissing: 'Error',
      },
      errorMessages: {
        unexpectedError: 'Unexpected error occurred.',
        requiredFieldsMissing: 'Please fill out all required fields.',
      },
      formScreen: {
        previousSubmissionsCaption: 'Your previous submissions',
        requiredFieldAlertText: 'Fields with * are required',
        sendButtonText: 'Submit',
        addPhotoButtonText: 'Add image',
        addMorePhotosButtonText: 'Add another image',
        maxPhotosButtonText: {
          one: 'You can add only {{limit}} image!',
          other: 'You can add only {{limit}} images!',
        },
        empty: 'No form was found for this screen.',
        submitSuccessMessage: 'The form was successfully submitted',
        submitSuccessTitle: 'Thank you',
      },
      imagePicker: {
        cancelButtonTitle: 'Cancel',
        title: 'Select image',
        takePhotoButtonTitle: 'Camera',
        chooseFromLibraryButtonTitle: 'Gallery',
        permissionDenied: {
          title: 'No Permissions',
          text: 'The app has no permissions to access camera or gallery',
          reTryTitle: 'Settings',
          okTitle: 'Okay',
        },
        alertErrorTitle: 'Error',
        alertErrorMessage: 'Unfortunately the app could not access the camera or media library.',
      },
      imageInput: {
        errorTitle: 'Error',
        errorMessage: 'Error occurred while selecting an image.',
      },
      fileInput: {
        errorTitle: 'Error',
        errorMessage: 'Error occurred while selecting a file.',
        largeFileTitle: 'Large file',
        largeFileMessage: 'Selected file is too large. File size limit is {{sizeLimit}} MB',
        addFileButtonText: 'Add file',
        addMoreFilesButtonText: 'Add another file',
        maxFilesButtonText: {
          one: 'You can add only {{limit}} file.',
          other: 'You can add only {{limit}} files.',
        },
      },
    },
  },
};
