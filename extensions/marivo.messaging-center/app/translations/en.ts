/**
 * Holds the English texts of the messaging centre under the same key tree as the German table. The
 * two are matched by key and not by wording: the settings button of the manual push alert reads
 * "Open settings" here, while the German one speaks of activating notifications. A changed meaning
 * therefore has to be checked in both tables. The info texts of the push dialog contain HTML tags
 * that must stay balanced when edited.
 */
export const en = {
  marivo: {
    'messaging-center': {
      noMessagesPlaceholderText: 'No messages were sent yet',
      messageNotFoundOrIsEmpty: 'Message was not found or is empty',
      defaultAlertTitle: 'New message',
      defaultAlertMessage: '',
      alertConfirmButtonText: 'Show message',
      alertDismissButtonText: 'Close',
      callToActionButtonText: 'Open',
      manualPushAlertTitle: 'Push notifications',
      manualPushAlertMessage:
        'In order to receive push notifications, you need to enable them in app settings',
      manualPushAlertCancleText: 'Cancel',
      manualPushAlertSettingsText: 'Open settings',
      messageListScreen: {
        deleteAllButtonText: 'Delete all',
        deleteAlertTitle: 'Are you sure?',
        deleteAlertMessage: 'This action will delete all your messages.',
        deleteAlertButtonConfirm: 'Delete',
        deleteAlertButtonCancel: 'Cancel',
        deleteErrorTitle: 'Error',
        deleteErrorMessage: 'An error occurred while deleting the message.',
      },
      pushNotificationDialog: {
        buttonText: 'Activate notifications',
        closeButtonText: 'Later',
        infoUpdate: '<p>We always keep you up to date</p>',
        infoSweepstake: '<p>Get informations about new <b>sweepstakes</b></p>',
        infoCoupons: '<p>Notifications about new <b>coupon</b></p>',
        linkToSettingsExplanationText: 'You will be redirected to the settings',
        neverAskAgainText: 'Do not ask again',
        title: "Don't miss anything",
      },
    },
  },
};
