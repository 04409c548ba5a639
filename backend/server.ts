import { serve } from '@hono/node-server';
import { Hono } from 'hono';

export interface RunningServer {
  url: string;
  close(): Promise<void>;
}

/** Starts the stand-in server; port 0 takes any free one. */
export function startServer(port: number): Promise<RunningServer> {
  const app = new Hono();
  app.all('*', (context) => context.json({}));
  return new Promise((resolve) => {
    const server = serve({ fetch: app.fetch, port }, (address) => {
      resolve({
        url: `http://localhost:${address.port}`,
        close: () => new Promise((done) => server.close(() => done())),
      });
    });
  });
}
