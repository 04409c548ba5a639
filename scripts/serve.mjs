// Serves a built browser app from a folder: `node scripts/serve.mjs dist/demo 8785`.
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

const [root, port] = process.argv.slice(2);
const app = new Hono();
app.use('*', serveStatic({ root }));
app.get('*', serveStatic({ root, path: 'index.html' }));
serve({ fetch: app.fetch, port: Number(port) });
