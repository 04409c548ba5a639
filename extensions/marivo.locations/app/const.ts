const NAME = 'marivo.locations';

/** The extension's name, or the name of something that belongs to it. */
export const ext = (resource?: string) => (resource ? `${NAME}.${resource}` : NAME);

export const CATEGORIES_SCHEMA = ext('categories');
export const PLACES_SCHEMA = ext('places');
/** The places in short, and the clusters that the backend makes of them. */
export const PLACES_OVERVIEW_SCHEMA = ext('placesOverview');
export const IMAGE_ATTACHMENTS_SCHEMA = ext('image-attachments');
export const VIDEO_ATTACHMENTS_SCHEMA = ext('video-attachments');
