export default {
  trellik: {
    navigation: {
      noContentScreenName: 'No content',
      noScreensMessage: "Sorry, this app doesn't have any screens to open.",
      androidExitMessage: 'Press the back button again to exit.',
      headerButton: {
        back: 'Back',
        close: 'Close',
        directions: 'Directions',
        share: 'Share',
        sidebar: 'Menu',
      },
    },
  },
};
