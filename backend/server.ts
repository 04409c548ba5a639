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
    const server = serve({ fetch: (request, env) => app.fetch(request, env), port }, (address) => {
      const url = `http://localhost:${address.port}`;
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
