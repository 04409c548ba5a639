/*
 * Shows one video with its player, title, age, duration and description. The record comes whole
 * from the route parameters, where openDetailsScreen puts it, so nothing is loaded here. A layout
 * effect fills the header with the title, a share button and the favorite mark, while the app's
 * state decides whether the player is mounted.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { formatRelativeTime } from '~/extensions/trellik.cms/app/services/formatRelativeTime';
import { Favorite } from '~/extensions/trellik.favorites/app/components/Favorite';
import { drawHeaderShareButton } from '~/extensions/trellik.layouts/app/components/drawHeaderShareButton';
import type { HeaderButtonProps } from '~/extensions/trellik.navigation/app/components/header/HeaderIconButton';
import { needsRecord } from '~/extensions/trellik.navigation/app/components/needsRecord';
import { composeNavigationStyles } from '~/extensions/trellik.navigation/app/services/HeaderStyles';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { AppState, os } from '~/platform/device/system';
import {
  Caption,
  connectStyle,
  Screen,
  ScrollView,
  SimpleHtml,
  type Style,
  Tile,
  Title,
  VideoPlayer,
  View,
} from '~/platform/kit';
import { ext, VIDEOS_SCHEMA } from '../const';
import type { Video } from '../state/types';

/** Android would play on in the background. */
function useIsPlayerShown() {
  // Starting as active mounts the player on the first render, before any change event has arrived.
  const [appState, setAppState] = useState('active');
  useEffect(() => {
    const listener = AppState.addEventListener('change', setAppState);
    // Without the removal the listener would go on setting state after the screen is gone.
    return () => listener.remove();
  }, []);
  // Away from iOS, each state other than active takes the player out of the tree; on iOS it stays
  // mounted throughout.
  return appState === 'active' || os() === 'ios';
}

/**
 * The component reads fields of the video at once and would throw without a record, so needsRecord
 * wraps it from outside.
 */
export const VideoDetails = needsRecord(
  'video',
  connectStyle(ext('VideoDetails'))((props: ScreenProps & { style: Style }) => {
    const { navigation } = props;
    const params = getRouteParams<{ video: Video }>(props);
    const { video: item } = params;
    // The inner video is the media object with the addresses, not the record. It may be missing,
    // hence the optional access below.
    const { name = '', video, description, duration, timeCreated } = item;
    // Only an explicit false hides the share button; a missing setting counts as true.
    // VideoDetailsWithoutShare is this same component, so the difference has to come from the
    // route's settings.
    const isShareable = params.screenSettings?.shareable ?? true;
    const isPlayerShown = useIsPlayerShown();

    // A layout effect runs before the screen is painted, so the header doesn't first appear
    // without its title.
    useLayoutEffect(() => {
      navigation.setOptions({
        ...composeNavigationStyles(['boxing']),
        title: name,
        headerRight: (button: HeaderButtonProps) => (
          <View styleName="container">
            {isShareable ? drawHeaderShareButton({ title: name, url: video?.url })(button) : null}
            <Favorite
              item={item}
              schema={VIDEOS_SCHEMA}
              navBarButton
              iconProps={{ style: button.tintColor }}
            />
          </View>
        ),
      });
    }, [navigation, item, name, video, isShareable]);

    // Without an address the player is left out and the rest still shows. A missing duration adds
    // neither text nor the spaces before it.
    return (
      <Screen styleName="paper">
        <ScrollView>
          {isPlayerShown && video?.url ? (
            <VideoPlayer source={{ uri: video.url }} poster={video.thumbnailurl} />
          ) : null}
          <Tile styleName="text-centric">
            <Title styleName="md-gutter-bottom">{name}</Title>
            <Caption>
              {formatRelativeTime(timeCreated)}
              {duration ? `    ${duration}` : ''}
            </Caption>
          </Tile>
          <SimpleHtml body={description} />
        </ScrollView>
      </Screen>
    );
  }),
);
