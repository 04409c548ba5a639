/*
 * Makes a video list class on top of the RSS list for a given row component. A row shows the
 * title, the age and the thumbnail of the lead video, with a play icon over it. A press sends the
 * id and the feed's address to the details screen, which finds the video in the store again.
 */
import { formatRelativeTime } from '~/extensions/trellik.cms/app/services/formatRelativeTime';
import type {
  CompactListItem,
  ListItemProps,
} from '~/extensions/trellik.layouts/app/components/CompactListItem';
import { getImageSource } from '~/extensions/trellik.layouts/app/services/getImageSource';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import {
  RssListScreen,
  type RssListScreenProps,
} from '~/extensions/trellik.rss/app/screens/RssListScreen';
import { getLeadAttachment } from '~/extensions/trellik.rss/app/services/attachments';
import type { FeedItem } from '~/extensions/trellik.rss/app/state/types';
import { Icon } from '~/platform/kit';
import { RSS_VIDEOS_SCHEMA, VIDEO_DETAILS_SCREEN, VIDEOS_COLLECTION_TAG } from '../const';

/** The films of an outside feed, in rows of the given look. */
export const createVideosList = (
  ListItem: typeof CompactListItem,
  look: Pick<ListItemProps, 'numberOfLines' | 'overlayStyleName' | 'imageSize'>,
) =>
  class VideosList extends RssListScreen {
    constructor(props: RssListScreenProps) {
      super(props);
      // The same schema and tag that the reducer gives to rssFeed, so the list and the store speak
      // of one collection.
      this.state = { schema: RSS_VIDEOS_SCHEMA, tag: VIDEOS_COLLECTION_TAG };
    }

    /**
     * The feed address must go along, because the store keeps videos by feed and the id alone
     * would not find one.
     */
    openDetailsScreen({ id, title }: FeedItem) {
      navigateTo(VIDEO_DETAILS_SCREEN, {
        id,
        feedUrl: this.props.feedUrl,
        analyticsPayload: { itemId: id, itemName: title },
      });
    }

    /**
     * The overlay props follow the spread look, so the play icon is there whatever look is given.
     */
    override renderRow(video: FeedItem) {
      return (
        <ListItem
          item={video}
          title={video.title ?? ''}
          subtitle={formatRelativeTime(video.timeCreated)}
          imageSource={getImageSource(getLeadAttachment(video, 'video')?.thumbnailUrl)}
          {...look}
          hasOverlay
          renderOverlayChild={() => <Icon name="play" />}
          onPress={this.openDetailsScreen}
        />
      );
    }
  };
