/*
 * Connects the two video lists to the feed that their menu entry names. Both share one connector
 * and differ in the row component and its look.
 */
import { connect } from 'react-redux';
import { CompactListItem } from '~/extensions/trellik.layouts/app/components/CompactListItem';
import { LargeListItem } from '~/extensions/trellik.layouts/app/components/LargeListItem';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenComponent, ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { RssListScreen } from '~/extensions/trellik.rss/app/screens/RssListScreen';
import { connectStyle } from '~/platform/kit';
import { ext } from '../const';
import { getVideosFeed } from '../state/reducer';
import { createVideosList } from './createVideosList';

/**
 * The feed address selects the data and is also passed as a prop, which the list hands on to the
 * details screen.
 */
function mapStateToProps(state: unknown, ownProps: ScreenProps) {
  const { shortcut } = getRouteParams(ownProps);
  const feedUrl = shortcut?.settings?.feedUrl;
  return { shortcutId: shortcut?.id, feedUrl, data: getVideosFeed(state, feedUrl) };
}

/**
 * Reuses the actions of the general RSS list.
 */
const connectFeed = connect(mapStateToProps, RssListScreen.createMapDispatchToProps());

export const VideosList = connectFeed(
  createVideosList(LargeListItem, { overlayStyleName: 'rounded-small' }) as ScreenComponent,
);

/**
 * The styles are applied inside the store connection, so the styled list receives the feed's
 * props.
 */
export const VideosSmallList = connectFeed(
  connectStyle(ext('SmallVideosList'))(
    createVideosList(CompactListItem, {
      numberOfLines: 3,
      imageSize: 'medium',
    }) as ScreenComponent,
  ),
);
