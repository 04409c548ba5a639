/*
 * Plays the social network for the app, with a page, its posts and their comments. Posts are
 * created from local data on each request and put into the nested shape of a graph API by
 * `toGraph`. A post carries its first comments, and the link it gives for more leads back to the
 * comments route here.
 */
import { Hono } from 'hono';
import { createPosts, type Post, socialPage } from '~/backend/data/social';
import type { Call, Env } from '~/backend/http/env';
import { pageOf } from '~/backend/http/lists';
import { APP_ID } from '~/backend/ids';

/**
 * Also used for the comments embedded in a post and for the offset of their next link,
 * `COMMENTS_PER_PAGE` must match what the comments route serves.
 */
const POSTS_PER_PAGE = 6;
const COMMENTS_PER_PAGE = 10;

/** The social network, and the club's key to its own page there. */
export const social = new Hono<Env>();

social.get(`/api/v1/clients/${APP_ID}/fb-page-accesstoken/`, (call) =>
  call.json({ success: true, accessToken: 'demo-page' }),
);

/** Whatever a client calls its page. */
social.get('/graph/:page', (call) => call.json(call.var.world.fill(socialPage)));

function toGraph(call: Call, { id, pictures, likes, comments, ...post }: Post) {
  // One picture becomes a single attachment. With several, the first is the attachment and all of
  // them, the first included, follow as its subattachments. Without pictures the field is left
  // out.
  const media = pictures.map((src) => ({ type: 'photo', media: { image: { src } } }));
  // With 12 comments, the post carries 10 and a link with offset 10 for the other 2. With exactly
  // 10 there is no link.
  const hasMore = comments.length > COMMENTS_PER_PAGE;
  const next = `${call.var.world.url}/graph/${id}/comments?offset=${COMMENTS_PER_PAGE}`;
  return {
    id,
    ...post,
    from: { id: socialPage.id, name: socialPage.name },
    ...(media.length > 0 && {
      attachments: {
        data: [{ ...media[0], ...(media.length > 1 && { subattachments: { data: media } }) }],
      },
    }),
    likes: { summary: { total_count: likes } },
    comments: {
      summary: { total_count: comments.length },
      data: comments.slice(0, COMMENTS_PER_PAGE),
      paging: hasMore ? { next } : {},
    },
  };
}

social.get('/graph/:page/posts', (call) => {
  const posts = call.var.world.fill(createPosts()).map((post) => toGraph(call, post));
  const { items, next } = pageOf(call, posts, POSTS_PER_PAGE);
  return call.json({ data: items, paging: next ? { next } : {} });
});

social.get('/graph/:post/comments', (call) => {
  const post = createPosts().find(({ id }) => id === call.req.param('post'));
  // An unknown post is answered with an empty list, not with a refusal.
  const { items, next } = pageOf(call, post?.comments ?? [], COMMENTS_PER_PAGE);
  return call.json({ data: items, paging: next ? { next } : {} });
});
