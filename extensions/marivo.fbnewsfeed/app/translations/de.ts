/**
 * Holds the German texts for likes and comments, nested by extension and view; a count of zero has
 * an empty text.
 */
export const de = {
  marivo: {
    fbnewsfeed: {
      listPostView: {
        postLikesComments: '{{likeCount}} Likes - {{commentCount}} Kommentare',
      },
      postDetailScreen: {
        postHeaderLikesComments: '{{likeCount}} Likes - {{commentCount}} Kommentare',
      },
      newsfeed: {
        likeCountText: {
          zero: '',
          one: '{{count}} gefällt das',
          other: '{{count}} gefällt das',
        },
      },
    },
  },
};
