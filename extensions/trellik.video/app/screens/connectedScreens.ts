/*
 * Assembles the four list screens from two choices: all videos or the member's favorites, in a
 * large or a compact layout. The create functions supply the class, and the connect helpers add
 * the style name and the selector. Both kinds read the same latestVideos collection.
 */
import { connectContentList } from '~/extensions/trellik.cms/app/screens/connectContentList';
import { connectFavoritesList } from '~/extensions/trellik.favorites/app/screens/connectFavoritesList';
import { CompactListLayout } from '~/extensions/trellik.layouts/app/components/CompactListLayout';
import { LargeListLayout } from '~/extensions/trellik.layouts/app/components/LargeListLayout';
import type { ScreenComponent } from '~/extensions/trellik.navigation/app/types';
import { ext, VIDEOS_SCHEMA } from '../const';
import { playMark } from '../services/videoRows';
import { getLatestVideos } from '../state/reducer';
import { createMyVideosList } from './createMyVideosList';
import { createVideosList } from './createVideosList';

const connectList = (name: string, Screen: ScreenComponent) =>
  connectContentList(Screen, { styleName: ext(name), selectCollections: getLatestVideos });

/**
 * The schema tells which favorites are meant, and selectLoaded gives access to videos already in
 * the store.
 */
const connectFavorites = (name: string, Screen: ScreenComponent) =>
  connectFavoritesList(Screen, {
    styleName: ext(name),
    schema: VIDEOS_SCHEMA,
    selectLoaded: getLatestVideos,
  });

/**
 * Only the large layouts get the play mark; the compact ones fall back to empty layout props.
 */
export const VideosList = connectList('VideosList', createVideosList(LargeListLayout, playMark));
/**
 * The style name here is VideosCompact, shorter than the export, so a theme has to use that key.
 */
export const VideosCompactList = connectList('VideosCompact', createVideosList(CompactListLayout));
export const MyVideosList = connectFavorites(
  'MyVideosList',
  createMyVideosList(LargeListLayout, playMark),
);
export const MyVideosCompactList = connectFavorites(
  'MyVideosCompactList',
  createMyVideosList(CompactListLayout),
);
