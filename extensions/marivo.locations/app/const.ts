import { createExt } from '~/platform/app-builder';

export const ext = createExt('marivo.locations');

export const CATEGORIES_SCHEMA = ext('categories');
export const PLACES_SCHEMA = ext('places');
/** The places in short, and the clusters that the backend makes of them. */
export const PLACES_OVERVIEW_SCHEMA = ext('placesOverview');
export const IMAGE_ATTACHMENTS_SCHEMA = ext('image-attachments');
export const VIDEO_ATTACHMENTS_SCHEMA = ext('video-attachments');
