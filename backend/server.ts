import { serve } from '@hono/node-server';
import type { Hono } from 'hono';
import { createApp } from '~/backend/app';
import type { Env } from '~/backend/http/env';

export interface RunningServer {
  url: string;
  close(): Promise<void>;
}

/** Starts the stand-in server; port 0 takes any free one. */
export function startServer(port: number): Promise<RunningServer> {
  return new Promise((resolve, reject) => {
    // The data holds the server's own address, which is known once it listens.
    let app: Hono<Env>;
    // Its record of what was typed into the app is for this machine alone.
    const at = { hostname: '127.0.0.1', port };
    const server = serve({ fetch: (request, env) => app.fetch(request, env), ...at }, (info) => {
      const url = `http://localhost:${info.port}`;
      app = createApp(url);
      resolve({
        url,
        close: () =>
          new Promise((done) => {
            server.close(() => done());
            if ('closeAllConnections' in server) server.closeAllConnections();
          }),
      });
    });
    server.on('error', reject);
  });
}
