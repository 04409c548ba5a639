/*
 * Shows the author line of a post, both in the list and on the detail screen. The picture is the
 * page's, handed in by the caller, whose style must bring the author and profilePicture entries.
 */
import { formatRelativeTime } from '~/extensions/trellik.cms/app/services/formatRelativeTime';
import { Caption, Image, type Style, Subtitle, View } from '~/platform/kit';
import type { Post } from '../services/types';

interface Props {
  post: Post;
  profilePicture: string;
  /**
   * The list allows 3 lines for the name, the detail screen 2.
   */
  numberOfLines: number;
  style: Style;
}

/** Who wrote a post, and when. */
export const PostAuthor = ({ post, profilePicture, numberOfLines, style }: Props) => (
  <View styleName="horizontal" style={style.author}>
    <Image source={{ uri: profilePicture }} styleName="placeholder" style={style.profilePicture} />
    <View styleName="flexible">
      <Subtitle numberOfLines={numberOfLines}>{post.from?.name}</Subtitle>
      <Caption>{formatRelativeTime(post.created_time)}</Caption>
    </View>
  </View>
);
