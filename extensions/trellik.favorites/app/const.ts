import { createExt } from '~/platform/app-builder';

export const ext = createExt('trellik.favorites');

/** Tag of the collections that favourites are loaded into. */
export const FAVORITES_TAG = 'favorite';
