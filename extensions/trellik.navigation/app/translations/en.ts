/**
 * Holds the English texts of the navigation, nested by the parts of the extension's name, so a
 * text has a path such as trellik.navigation.noContentScreenName. The keys under iconButton are
 * identifiers and stay untranslated; only the values are wording.
 */
export default {
  trellik: {
    navigation: {
      noContentScreenName: 'No content',
      noScreensMessage: "Sorry, this app doesn't have any screens to open.",
      androidExitMessage: 'Press the back button again to exit.',
      iconButton: {
        'add-event': 'Add to calendar',
        'add-to-favorites-off': 'Add to favourites',
        'add-to-favorites-on': 'Remove from favourites',
        back: 'Back',
        cart: 'Buy',
        'clear-text': 'Clear',
        close: 'Close',
        directions: 'Directions',
        download: 'Download',
        edit: 'Edit',
        play: 'Play',
        refresh: 'Refresh',
        search: 'Search',
        share: 'Share',
        sidebar: 'Menu',
        'take-a-photo': 'Take a photo',
        trash: 'Delete',
        'user-profile': 'Profile',
      },
    },
  },
};
