/*
 * Draws one post of the list as a single touchable area: author and text, then the first picture
 * if there is one, then the row's end. The connected style is also handed down to PostAuthor,
 * which has no theme entry of its own.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import {
  Caption,
  connectStyle,
  Divider,
  Image,
  type Style,
  Tile,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { getCounts, getFirstPicture } from '../services/postRecord';
import type { Post } from '../services/types';
import { PostAuthor } from './PostAuthor';
import { PostMessage } from './PostMessage';

interface Props {
  post: Post;
  profilePicture: string;
  showUserGeneratedContent: boolean;
  /**
   * Receives the whole post, not an id, because the detail screen shows it without loading it
   * again.
   */
  onPress: (post: Post) => void;
  style: Style;
}

/**
 * showUserGeneratedContent decides how the row ends: with the counts of likes and comments, or
 * with a bare divider.
 */
function PostView({ post, profilePicture, showUserGeneratedContent, onPress, style }: Props) {
  const picture = getFirstPicture(post);
  return (
    <Touchable accessibilityRole="button" onPress={() => onPress(post)} style={style.post}>
      <View styleName="content" style={style.texts}>
        <PostAuthor post={post} profilePicture={profilePicture} numberOfLines={3} style={style} />
        {post.message ? (
          <PostMessage linkColor={style.featuredColor}>{post.message}</PostMessage>
        ) : null}
      </View>
      {picture ? (
        <Tile>
          <Image
            source={{ uri: picture }}
            resizeMode="contain"
            styleName="large placeholder"
            style={style.picture}
          />
        </Tile>
      ) : null}
      {showUserGeneratedContent ? (
        <Caption styleName="md-gutter">
          {I18n.t(ext('listPostView.postLikesComments'), getCounts(post))}
        </Caption>
      ) : (
        <Divider />
      )}
    </Touchable>
  );
}

/** A post in the list. */
export const ListPostView = connectStyle(ext('ListPostView'))(PostView);
