/*
 * Answers requests for pictures, fonts, documents and uploads. A name is first looked up in STATIC
 * and read from disk; otherwise drawPicture may have an SVG for it, and if not the answer is 404.
 * Uploads come from the world's memory by a route of their own, and /resize leads back to the same
 * sources.
 */
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { Hono } from 'hono';
import { drawPicture } from '~/backend/files/pictures';
import type { Call, Env } from '~/backend/http/env';

export const files = new Hono<Env>();

/** Files may be kept for a while; everything else is asked for anew. */
const CACHE = { 'Cache-Control': 'max-age=600' };

const FOLDER = 'backend/static';
const FONTS = 'node_modules/@expo-google-fonts/rubik';

/** Files that can't be drawings: where they lie and what they are. */
const STATIC: Record<string, [path: string, type: string]> = {
  'nav/navigation-bar.png': [`${FOLDER}/navigation-bar.png`, 'image/png'],
  'nav/navigation-bar-notch.png': [`${FOLDER}/navigation-bar-notch.png`, 'image/png'],
  'backstube.mp4': [`${FOLDER}/backstube.mp4`, 'video/mp4'],
  'brotkarte.pdf': [`${FOLDER}/brotkarte.pdf`, 'application/pdf'],
  'bauernbrot.pdf': [`${FOLDER}/bauernbrot.pdf`, 'application/pdf'],
  'fonts/Rubik-Regular.ttf': [`${FONTS}/400Regular/Rubik_400Regular.ttf`, 'font/ttf'],
  'fonts/Rubik-Bold.ttf': [`${FONTS}/700Bold/Rubik_700Bold.ttf`, 'font/ttf'],
};

function send(call: Call, content: Buffer<ArrayBuffer>, type: string) {
  // The length is in bytes, since content is a buffer and not a text.
  const headers = { 'Content-Type': type, 'Content-Length': String(content.length), ...CACHE };
  return call.body(content, 200, headers);
}

async function sendFile(call: Call, file: string) {
  // The asked name is only a key here: the path that gets read comes from the table.
  if (Object.hasOwn(STATIC, file)) {
    const [location, type] = STATIC[file];
    return send(call, await readFile(path.join(__dirname, '../..', location)), type);
  }
  // The ending is cut off, so brot.png asks for the drawing "brot". It is sent as SVG whatever the
  // ending said.
  const drawing = drawPicture(file.replace(/\.\w+$/, ''));
  return drawing ? send(call, Buffer.from(drawing), 'image/svg+xml') : call.notFound();
}

files.get('/files/uploads/:name', (call) => {
  // An upload is kept as a data address. "data:image/png;base64,AAAA" splits at the comma into the
  // head, which holds the type, and the content. An unknown name leaves both undefined.
  const [head, content] = call.var.world.uploads.get(call.req.param('name'))?.split(',') ?? [];
  if (!content) return call.notFound();
  const type = head.match(/^data:([^;]+)/)?.[1] ?? 'application/octet-stream';
  return send(call, Buffer.from(content, 'base64'), type);
});

// Has to stay below the uploads route: handlers run in the order they are added, and this pattern
// matches uploads too.
files.get('/files/*', (call) =>
  sendFile(call, decodeURIComponent(call.req.path.replace('/files/', ''))),
);

/** The picture service. Drawings fit any size as they are. */
files.get('/resize', (call) => {
  const folder = `${call.var.world.url}/files/`;
  const picture = call.req.query('url') ?? '';
  // Only addresses in this server's own files folder are served; nothing is fetched from
  // elsewhere.
  if (!picture.startsWith(folder)) return call.notFound();
  // sendFile doesn't know uploads, so the caller is sent to their route.
  if (picture.startsWith(`${folder}uploads/`)) return call.redirect(picture);
  return sendFile(call, decodeURIComponent(picture.slice(folder.length)));
});
