import { Hono } from 'hono';
import type { Env } from '~/backend/http/env';
import { APP_ID } from '~/backend/ids';
import { readConfiguration } from '~/config';

/** The app-builder platform's own services. */
export const platform = new Hono<Env>().basePath(`/v1/apps/${APP_ID}`);

platform.get('/configurations/current', (call) =>
  call.body(JSON.stringify(readConfiguration(call.var.world.url)), 200, {
    'Content-Type': 'application/vnd.api+json',
  }),
);
