import type { Post } from './types';

const getAttachment = (post: Post) => post.attachments?.data?.[0];
const getParts = (post: Post) => getAttachment(post)?.subattachments?.data ?? [];

/** The picture that stands for the post in a list. */
export const getFirstPicture = (post: Post) =>
  getParts(post)[0]?.media?.image?.src ?? getPicture(post);

export const getPicture = (post: Post) => getAttachment(post)?.media?.image?.src;

/** What can be paged through; a post with one picture has none. */
export function getSlides(post: Post) {
  const parts = getParts(post);
  if (parts.length < 2) return [];
  return parts
    .filter(({ type }) => type === 'photo' || type === 'share')
    .map(({ media }) => media?.image?.src ?? '');
}

export const getCounts = ({ likes, comments }: Post) => ({
  likeCount: likes?.summary?.total_count ?? 0,
  commentCount: comments?.summary?.total_count ?? 0,
});
