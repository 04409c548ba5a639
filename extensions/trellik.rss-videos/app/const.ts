/*
 * Names shared by the video screens and the reducer; the schema is not derived from the
 * extension's name.
 */
import { createExt } from '~/platform/app-builder';

export const ext = createExt('trellik.rss-videos');

export const RSS_VIDEOS_SCHEMA = 'trellik.proxy.videos';
export const VIDEOS_COLLECTION_TAG = 'allVideos';
export const VIDEO_DETAILS_SCREEN = ext('VideoDetails');
