/*
 * Answers the app's configuration and relays feeds for it. The feeds come from local data, not
 * from the network: the requested address serves only to pick one by name.
 */
import { Hono } from 'hono';
import { createFeeds } from '~/backend/data/feeds';
import { sendJsonApi, sendRecords } from '~/backend/http/answers';
import type { Env } from '~/backend/http/env';
import { Refusal } from '~/backend/http/refusal';
import { APP_ID } from '~/backend/ids';
import { readDemoConfiguration } from '~/config/demo';

/** The app-builder platform's own services. */
export const platform = new Hono<Env>().basePath(`/v1/apps/${APP_ID}`);

platform.get('/configurations/current', (call) =>
  sendJsonApi(call, readDemoConfiguration(call.var.world.url)),
);

/** Reads an outside feed for the app. */
platform.get('/proxy/resources/:schema', (call) => {
  // Only the part after the last slash counts, so "some/path/news" asks for the feed "news".
  const name = call.req.query('filter[url]')?.split('/').at(-1) ?? '';
  // This reserved name always fails with a 500, which gives the app a broken feed to deal with,
  // distinct from the 404 for an unknown name.
  if (name === 'kaputt') throw new Refusal(500, 'FEED_UNREADABLE');
  const items = createFeeds()[name];
  if (!items) throw new Refusal(404, 'UNKNOWN_FEED');
  return sendRecords(call, call.req.param('schema'), call.var.world.fill(items), 20);
});
