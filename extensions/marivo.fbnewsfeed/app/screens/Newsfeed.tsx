/*
 * Lists the posts of the Facebook page that the shortcut names. useNewsfeed delivers the page's
 * details, the posts and any failure, and the screen picks one of four views from them: a network
 * message, the page on the web, a loading view or the list. Pressing a post opens the detail
 * screen.
 */
import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import { LoadingScreen } from '~/extensions/trellik.application/app/components/LoadingScreen';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import {
  getRouteParams,
  navigateTo,
} from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { ListView, Screen, WebView } from '~/platform/kit';
import { ListPostView } from '../components/ListPostView';
import { PageHeader } from '../components/PageHeader';
import { ext, getPageAddress } from '../const';
import type { Post } from '../services/types';
import { useNewsfeed } from '../services/useNewsfeed';

/**
 * Without the setting this is false, which hides the page header, the counts and the comments.
 */
export const selectShowUserGeneratedContent = (state: unknown): boolean =>
  getPelnaSettings(state, 'facebook')?.show_user_generated_content ?? false;

/** What the club's page in the social network shows; the page itself when the posts can't be had. */
export function Newsfeed(props: ScreenProps) {
  const fbPageName: string = getRouteParams(props).shortcut?.settings?.fbPageName ?? '';
  const showUserGeneratedContent = useSelector(selectShowUserGeneratedContent);
  const { info, posts, isLoading, failure, retry, loadMore, refresh } = useNewsfeed(fbPageName);
  const profilePicture = info?.picture?.data?.url ?? '';
  const infoId = info?.id ?? '';
  // Hands over everything that the detail screen shows, under the names that its Params expect.
  // The callback stays the same until one of the listed values changes.
  const openPost = useCallback(
    (post: Post) =>
      navigateTo(ext('PostDetailScreen'), {
        showUserGeneratedContent,
        post,
        profilePicture,
        infoId,
      }),
    [showUserGeneratedContent, profilePicture, infoId],
  );

  // Tested before the general failure, because without a network the web page could not be loaded
  // either.
  if (failure?.isOffline) {
    const message = I18n.t('trellik.application.networkErrorMessage');
    return (
      <Screen>
        <LoadFailedView message={message} onRetry={retry} />
      </Screen>
    );
  }
  // A changed failure.count gives the WebView a new key, so React mounts it afresh and the page is
  // loaded again.
  if (failure) {
    return (
      <Screen>
        <WebView
          key={failure.count}
          renderError={() => <LoadFailedView onRetry={retry} />}
          source={{ uri: getPageAddress(fbPageName) }}
          cacheEnabled={false}
          scalesPageToFit
        />
      </Screen>
    );
  }
  // Must come after the failures: a first load that fails leaves no info, and the loading view
  // would then hide the failure.
  if (!info) return <LoadingScreen />;
  return (
    <Screen>
      <ListView
        data={posts}
        renderRow={(post) => (
          <ListPostView
            post={post}
            profilePicture={profilePicture}
            showUserGeneratedContent={showUserGeneratedContent}
            onPress={openPost}
          />
        )}
        ListHeaderComponent={showUserGeneratedContent ? <PageHeader info={info} /> : null}
        loading={isLoading}
        onLoadMore={loadMore}
        onRefresh={refresh}
      />
    </Screen>
  );
}
