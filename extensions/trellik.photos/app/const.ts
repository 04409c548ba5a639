const NAME = 'trellik.photos';

/** The extension's name, or the name of something that belongs to it. */
export const ext = (resource?: string) => (resource ? `${NAME}.${resource}` : NAME);

export const PHOTOS_SCHEMA = ext('Photos');
export const PHOTO_DETAILS_SCREEN = ext('PhotoDetailsScreen');
