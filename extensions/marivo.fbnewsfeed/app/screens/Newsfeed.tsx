import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { LoadingScreen } from '~/extensions/trellik.application/app/components/LoadingScreen';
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

export const selectShowUserGeneratedContent = (state: unknown): boolean =>
  getPelnaSettings(state, 'facebook')?.show_user_generated_content ?? false;

/** What the club's page in the social network shows; the page itself when the posts can't be had. */
export function Newsfeed(props: ScreenProps) {
  const fbPageName: string = getRouteParams(props).shortcut?.settings?.fbPageName ?? '';
  const showUserGeneratedContent = useSelector(selectShowUserGeneratedContent);
  const { info, posts, isLoading, hasFailed, loadMore, refresh } = useNewsfeed(fbPageName);
  const profilePicture = info?.picture?.data?.url ?? '';
  const infoId = info?.id ?? '';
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

  if (hasFailed) {
    return (
      <Screen>
        <WebView
          source={{ uri: getPageAddress(fbPageName) }}
          cacheEnabled={false}
          scalesPageToFit
        />
      </Screen>
    );
  }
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
