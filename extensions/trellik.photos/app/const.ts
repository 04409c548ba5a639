/*
 * Holds the names shared by the store, the screens and the theme.
 */
import { createExt } from '~/platform/app-builder';

export const ext = createExt('trellik.photos');

export const PHOTOS_SCHEMA = ext('Photos');
export const PHOTO_DETAILS_SCREEN = ext('PhotoDetailsScreen');
