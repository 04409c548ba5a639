import { Hono } from 'hono';
import { drawMenuArtwork } from '~/backend/files/menuArtwork';
import { placeholder } from '~/backend/files/placeholder';
import type { Env } from '~/backend/http/env';

export const files = new Hono<Env>();

files.get('/files/*', (call) =>
  call.body(
    drawMenuArtwork(decodeURIComponent(call.req.path.slice('/files/'.length))) ?? placeholder,
    200,
    {
      'Content-Type': 'image/svg+xml',
      'Cache-Control': 'max-age=600',
    },
  ),
);

/** The picture service: pictures are drawings, which fit any size. */
files.get('/resize', (call) => {
  const { url } = call.var.world;
  const picture = call.req.query('url') ?? '';
  return picture.startsWith(`${url}/files/`) ? call.redirect(picture) : call.notFound();
});
