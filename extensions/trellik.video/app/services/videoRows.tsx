/*
 * Describes a video row once for all layouts. Some fields are given as paths into the record,
 * others as functions, and a press opens the details screen.
 */
import { formatRelativeTime } from '~/extensions/trellik.cms/app/services/formatRelativeTime';
import { Favorite } from '~/extensions/trellik.favorites/app/components/Favorite';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { Icon } from '~/platform/kit';
import { ext, VIDEOS_SCHEMA } from '../const';
import type { Video } from '../state/types';

/**
 * Passes the whole record, since VideoDetails reads it from the route and doesn't look it up by
 * id.
 */
const openDetailsScreen = (video: Video) => {
  navigateTo(ext('VideoDetails'), {
    video,
    analyticsPayload: { itemId: video.id, itemName: video.name },
  });
};

/** What every list of videos hands to its layout. */
export const videoRows = {
  imageUrlResolver: 'video.thumbnailurl',
  titleResolver: 'name',
  // A function rather than a path, because the stored time has to be formatted first.
  subtitleLeftResolver: ({ timeCreated }: Video) => formatRelativeTime(timeCreated),
  subtitleRightResolver: 'duration',
  renderActions: (video: Video) => <Favorite item={video} schema={VIDEOS_SCHEMA} />,
  onPress: openDetailsScreen,
};

/** Marks large pictures as films. */
export const playMark = {
  hasOverlay: true,
  overlayStyleName: 'rounded-small',
  renderOverlayChild: () => <Icon name="play" />,
};
