/*
 * Plays one video of a feed and shows its text below. The route carries only an id and the feed's
 * address, so the video is looked up in the store on each render. If a valid feed lacks it, an
 * alert offers to close the modal; until the feed is there, a spinner or a notice stands in.
 */
import { useEffect, useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';
import { formatRelativeTime } from '~/extensions/trellik.cms/app/services/formatRelativeTime';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { drawHeaderShareButton } from '~/extensions/trellik.layouts/app/components/drawHeaderShareButton';
import { ContentUnavailable } from '~/extensions/trellik.navigation/app/components/ContentUnavailable';
import { closeModal } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { createRenderAttachment } from '~/extensions/trellik.rss/app/components/createRenderAttachment';
import { ext as rss } from '~/extensions/trellik.rss/app/const';
import { getLeadAttachment } from '~/extensions/trellik.rss/app/services/attachments';
import {
  Alert,
  Caption,
  Html,
  Screen,
  ScrollView,
  Spinner,
  Tile,
  Title,
  VideoPlayer,
  View,
} from '~/platform/kit';
import { isBusy, isValid } from '~/platform/resource-store';
import { getVideosFeed } from '../state/reducer';

/** One film of a feed, as long as the feed holds it. */
export function VideoDetails(props: ScreenProps) {
  const { navigation } = props;
  const { id, feedUrl } = getRouteParams<{ id: string; feedUrl?: string }>(props);
  const feed = useSelector((state) => getVideosFeed(state, feedUrl));
  const video = feed.find((item) => item.id === id);
  // Waits for a valid feed, since a video missing from one that is still loading may yet arrive.
  const isGone = isValid(feed) && !video;
  // The same lead attachment gives the player its source, the header its share address and the
  // text renderer the one to leave out.
  const lead = video && getLeadAttachment(video, 'video');

  // biome-ignore lint/correctness/useExhaustiveDependencies: the header is set once
  useLayoutEffect(() => {
    const title = video?.title ?? '';
    navigation.setOptions({
      title,
      headerRight: drawHeaderShareButton({ title, url: lead?.src ?? '' }),
    });
  }, []);
  // Depends on the flag alone, so further renders do not raise the alert again while the video
  // stays missing.
  useEffect(() => {
    if (!isGone) return;
    Alert.alert(I18n.t(rss('itemNotFoundTitle')), I18n.t(rss('itemNotFoundMessage')), [
      { text: 'OK', onPress: closeModal },
    ]);
  }, [isGone]);

  // Comes after all hooks, whose order must not change between renders. A video already in the
  // store is shown even while the feed is refreshing.
  if (!video && isBusy(feed)) {
    return (
      <Screen styleName="paper center">
        <Spinner />
      </Screen>
    );
  }
  // Reached when nothing is loading and the video is not there, so it also stands behind the
  // alert.
  if (!video) return <ContentUnavailable />;
  return (
    <Screen styleName="paper">
      <ScrollView>
        {lead?.src ? <VideoPlayer source={lead.src} poster={lead.thumbnailUrl} /> : null}
        <Tile styleName="text-centric">
          <Title styleName="sm-gutter-bottom">{video.title}</Title>
          <Caption>{formatRelativeTime(video.timeCreated)}</Caption>
        </Tile>
        <View styleName="solid md-gutter">
          <Html body={video.body} renderElement={createRenderAttachment(video, 'video')} />
        </View>
      </ScrollView>
    </Screen>
  );
}
