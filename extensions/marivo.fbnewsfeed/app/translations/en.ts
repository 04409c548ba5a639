/**
 * Holds the English texts under the same keys as the German ones; here one like and several differ
 * in wording.
 */
export const en = {
  marivo: {
    fbnewsfeed: {
      listPostView: {
        postLikesComments: '{{likeCount}} Likes - {{commentCount}} Comments',
      },
      postDetailScreen: {
        postHeaderLikesComments: '{{likeCount}} Likes - {{commentCount}} Comments',
      },
      newsfeed: {
        likeCountText: {
          zero: '',
          one: '{{count}} Like',
          other: '{{count}} Likes',
        },
      },
    },
  },
};
