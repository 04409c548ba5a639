const NAME = 'trellik.rss-videos';

/** The extension's name, or the name of something that belongs to it. */
export const ext = (resource?: string) => (resource ? `${NAME}.${resource}` : NAME);

export const RSS_VIDEOS_SCHEMA = 'trellik.proxy.videos';
export const VIDEOS_COLLECTION_TAG = 'allVideos';
export const VIDEO_DETAILS_SCREEN = ext('VideoDetails');
