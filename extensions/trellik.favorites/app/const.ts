const NAME = 'trellik.favorites';

/** The extension's name, or the name of something that belongs to it. */
export const ext = (resource?: string) => (resource ? `${NAME}.${resource}` : NAME);

/** Tag of the collections that favourites are loaded into. */
export const FAVORITES_TAG = 'favorite';
