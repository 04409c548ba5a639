/**
 * Holds the English text for a favourites list without any marks.
 */
export const en = {
  trellik: {
    favorites: {
      noFavoritesMessage: 'This screen will list your favorites once you add them.',
    },
  },
};
