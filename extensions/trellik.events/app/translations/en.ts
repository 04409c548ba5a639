/**
 * Holds the English texts for adding an event to the calendar and for asking for access to it.
 */
export const en = {
  trellik: {
    events: {
      addToCalendarButton: 'Add to calendar',
      calendarPermissionsTitle: 'Allow access',
      calendarPermissionsMessage:
        'The app has no permission to use your calendar. Do you want to allow it in the settings now?',
      calendarPermissionsSettings: 'Go to Settings',
      calendarPermissionsCancel: 'Cancel',
    },
  },
};
