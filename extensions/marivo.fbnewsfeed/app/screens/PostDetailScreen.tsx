/*
 * Shows one post in full, from the route parameters that the list handed over. Pictures, author,
 * text and counts form one block, which stands either above the list of comments or alone in a
 * scroll view. Only further comments are loaded here, through fetchNext. needsRecord wraps the
 * screen with 'post' as the parameter that it depends on.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { needsRecord } from '~/extensions/trellik.navigation/app/components/needsRecord';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import {
  Caption,
  Carousel,
  connectStyle,
  Divider,
  Image,
  ListView,
  Screen,
  ScrollView,
  type Style,
  Tile,
  View,
} from '~/platform/kit';
import { ListCommentView } from '../components/ListCommentView';
import { PostAuthor } from '../components/PostAuthor';
import { PostMessage } from '../components/PostMessage';
import { ext } from '../const';
import { fetchNext } from '../services/graphApi';
import { getCounts, getPicture, getSlides } from '../services/postRecord';
import type { Post, PostComment } from '../services/types';

/**
 * Must match what openPost in Newsfeed passes to navigateTo.
 */
interface Params {
  post: Post;
  profilePicture: string;
  infoId: string;
  showUserGeneratedContent: boolean;
}

const renderSlide = (uri: string) => (
  <Image source={{ uri }} resizeMode="contain" styleName="large-square" />
);

/**
 * Slides take precedence and go into a carousel; without them the single picture is shown, and
 * without that nothing.
 */
function PostPictures({ post, style }: { post: Post; style: Style }) {
  // The width serves as the height too, so the carousel is square: 390 wide gives 390 by 390. The
  // hook renders again when the window turns.
  const { width } = useWindowDimensions();
  const slides = getSlides(post);
  const picture = getPicture(post);
  if (slides.length > 0) {
    return (
      <Tile>
        <Carousel
          data={slides}
          renderItem={renderSlide}
          width={width}
          height={width}
          autoplayTimeout={6}
          dotStyle={style.dot}
          activeDotStyle={style.activeDot}
          paginationStyle={style.dots}
        />
      </Tile>
    );
  }
  return picture ? (
    <Tile>
      <Image source={{ uri: picture }} styleName="large-square" />
    </Tile>
  ) : null;
}

/** The comments that came with the post, and further ones on demand. */
function useComments({ comments }: Post) {
  // The post's comments are only the starting value; a different post given to the mounted screen
  // would not replace the list.
  const [list, setList] = useState(comments);
  const [isLoading, setLoading] = useState(false);
  async function loadMore() {
    // Without a next address the last page has been reached, and further calls do nothing.
    if (!list?.paging?.next) return;
    setLoading(true);
    const page = await fetchNext<PostComment>(list.paging);
    // The new page's paging replaces the old one, so the next call goes on from there, while its
    // entries join those already shown: 10 and 10 more make 20. If fetchNext gives nothing, the
    // list keeps its old paging and the same page can be asked for again.
    if (page) setList({ ...page, data: [...(list.data ?? []), ...page.data] });
    // fetchNext catches its own request failures and answers undefined, so the loading mark is
    // also taken back after one.
    setLoading(false);
  }
  return { comments: list?.data, isLoading, loadMore };
}

function PostDetailScreenView({ style, ...props }: ScreenProps & { style: Style }) {
  const params = getRouteParams<Params>(props);
  const { post, profilePicture, infoId, showUserGeneratedContent } = params;
  const { comments, isLoading, loadMore } = useComments(post);

  const content = (
    <>
      <PostPictures post={post} style={style} />
      <View styleName="content">
        <PostAuthor post={post} profilePicture={profilePicture} numberOfLines={2} style={style} />
      </View>
      <Divider styleName="line" />
      {post.message ? (
        <View styleName="content">
          <PostMessage linkColor={style.featuredColor}>{post.message}</PostMessage>
        </View>
      ) : null}
      {showUserGeneratedContent ? (
        <Caption styleName="md-gutter">
          {I18n.t(ext('postDetailScreen.postHeaderLikesComments'), getCounts(post))}
        </Caption>
      ) : null}
    </>
  );

  // Comments need both the setting and a comments entry in the post. The block goes in as the
  // list's header so that it scrolls along with the comments.
  return (
    <Screen>
      {showUserGeneratedContent && post.comments ? (
        <ListView
          data={comments}
          renderRow={(comment) => (
            <ListCommentView comment={comment} infoId={infoId} profilePicture={profilePicture} />
          )}
          ListHeaderComponent={content}
          loading={isLoading}
          onLoadMore={loadMore}
        />
      ) : (
        <ScrollView>{content}</ScrollView>
      )}
    </Screen>
  );
}

/** One post with its pictures and comments. */
export const PostDetailScreen = needsRecord(
  'post',
  connectStyle(ext('PostDetailScreen'))(PostDetailScreenView),
);
