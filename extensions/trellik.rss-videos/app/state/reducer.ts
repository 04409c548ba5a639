/*
 * Keeps the videos and, for each feed address, a collection of them, and registers the extension
 * for persistence on loading.
 */
import { combineReducers } from 'redux';
import { rssFeed } from '~/extensions/trellik.rss/app/state/rssFeed';
import type { FeedItem } from '~/extensions/trellik.rss/app/state/types';
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { save } from '~/platform/persistence';
import { getCollection, storage } from '~/platform/resource-store';
import { ext, RSS_VIDEOS_SCHEMA, VIDEOS_COLLECTION_TAG } from '../const';

save(ext());

/**
 * The collections under allVideos are looked up by feed address, so several menu entries can each
 * have their own feed.
 */
export const reducer = combineReducers({
  videos: storage(RSS_VIDEOS_SCHEMA),
  allVideos: rssFeed(RSS_VIDEOS_SCHEMA, VIDEOS_COLLECTION_TAG),
});

/**
 * Picks this extension's part out of the whole state.
 */
const sliceOf = sliceReader<typeof reducer>(ext());

/** The films of the feed at the address. */
export const getVideosFeed = (state: unknown, feedUrl = ''): FeedItem[] =>
  getCollection<FeedItem>(sliceOf(state).allVideos[feedUrl], state);
