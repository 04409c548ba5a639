/*
 * Lists content categories and the items of a schema. For items, select first drops what the query
 * filters out, then sort puts the rest in order, and sendRecords answers with the result. Guests
 * may read both lists.
 */
import { Hono } from 'hono';
import type { ContentItem } from '~/backend/data/content/ContentItem';
import { contentCategories } from '~/backend/data/content/categories';
import { sendJsonApi, sendRecords } from '~/backend/http/answers';
import type { Call, Env } from '~/backend/http/env';
import { allowGuests } from '~/backend/http/login';
import { Refusal } from '~/backend/http/refusal';
import { contains, sortItems } from '~/backend/http/select';
import { APP_ID } from '~/backend/ids';
import { kilometresBetween } from '~/backend/places/distance';

/** The content service, which the club runs itself. */
export const content = new Hono<Env>().basePath(`/clients/${APP_ID}/v1/apps/${APP_ID}`);

content.get('/categories/', allowGuests, (call) => {
  // Without the parameter, parent is undefined and matches the categories that have none, so the
  // top level comes back.
  const parent = call.req.query('filter[parent]');
  return sendJsonApi(call, {
    data: contentCategories
      .filter((category) => category.parent === parent)
      .map(({ id, name, schema }) => ({
        type: 'trellik.core.categories',
        id,
        attributes: { id, name },
        relationships: { schema: { data: { type: 'trellik.core.schemas', id: schema } } },
      })),
  });
});

function matchesQuery(item: ContentItem, query: string) {
  // One matching field is enough.
  return ['name', 'title', 'author', 'description'].some((key) => contains(item[key], query));
}

function select(call: Call, items: ContentItem[]) {
  const query = call.req.query();
  const categories = query['filter[categories]']?.split(',');
  const ids = query['filter[id]']?.split(',');
  const after = query['filter[endTime][gt]'];
  // A filter that wasn't sent lets every item pass; those that were sent must all match. An item
  // without endTime is judged by its startTime. With neither, the date is invalid, the comparison
  // is false and the item drops out.
  return items.filter(
    (item) =>
      (!categories || categories.includes(item.category)) &&
      (!ids || ids.includes(item.id)) &&
      (!after || new Date(String(item.endTime ?? item.startTime)) > new Date(after)) &&
      (!query.query || matchesQuery(item, query.query)),
  );
}

/** Nearest first; items without a place come last. */
function sort(call: Call, items: ContentItem[]) {
  const { sort: order, latitude, longitude } = call.req.query();
  // Looking at the end of the word accepts "-location" as well as "location". Both sort nearest
  // first; other orders are left to sortItems.
  if (!order?.endsWith('location')) return sortItems(call, items);
  const here = { lat: Number(latitude), lng: Number(longitude) };
  const distance = ({ location }: ContentItem) => {
    const place = location as { latitude: number; longitude: number } | undefined;
    // Without a latitude from the caller, all items get the same distance. The sort is stable, so
    // they then keep the order they came in.
    if (!place || !latitude) return Number.MAX_VALUE;
    return kilometresBetween(here, { lat: place.latitude, lng: place.longitude });
  };
  return items.toSorted((a, b) => distance(a) - distance(b));
}

content.get('/resources/:schema/', allowGuests, (call) => {
  const schema = call.req.param('schema');
  const items = call.var.world.content[schema];
  // A schema the world has no content for is a 404; a known one with no matching items gives an
  // empty list.
  if (!items) throw new Refusal(404, 'UNKNOWN_SCHEMA');
  return sendRecords(call, schema, sort(call, select(call, items)), 10);
});
