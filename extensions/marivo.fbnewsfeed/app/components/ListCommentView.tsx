/*
 * Renders one comment with its author's name, its age and its text. A picture appears only beside
 * comments that the page itself wrote, found by comparing the author's id with infoId.
 */
import { formatRelativeTime } from '~/extensions/trellik.cms/app/services/formatRelativeTime';
import { Caption, connectStyle, Image, type Style, Subtitle, Text, View } from '~/platform/kit';
import { ext } from '../const';
import type { PostComment } from '../services/types';

interface Props {
  comment: PostComment;
  /** Of the page, whose own comments carry its picture. */
  infoId: string;
  profilePicture: string;
  style: Style;
}

function CommentView({ comment, infoId, profilePicture, style }: Props) {
  const { message, from, created_time } = comment;
  // A comment without text leaves its row empty.
  if (!message) return null;
  // Newsfeed passes an empty infoId when the page has no id; a comment without from still gets no
  // picture, since undefined doesn't equal an empty string.
  return (
    <View styleName="horizontal md-gutter-horizontal sm-gutter-vertical" style={style.author}>
      {from?.id === infoId ? (
        <Image source={{ uri: profilePicture }} style={style.profilePicture} />
      ) : null}
      <View styleName="flexible">
        <View styleName="horizontal v-center space-between">
          <Subtitle style={style.name}>{from?.name}</Subtitle>
          <Caption>{formatRelativeTime(created_time)}</Caption>
        </View>
        <Text styleName="multiline">{message}</Text>
      </View>
    </View>
  );
}

/** A comment below a post. */
export const ListCommentView = connectStyle(ext('ListCommentView'))(CommentView);
