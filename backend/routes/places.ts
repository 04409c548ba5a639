/*
 * Lists shops, place categories and the places themselves. A request for places is first narrowed
 * by `select`; the minimal form then answers at once, clustered or not. The full form adds the
 * caller's points and distance, sorts, and answers in one of three shapes depending on what the
 * caller accepts and whether it set a limit.
 */
import { Hono } from 'hono';
import { PARENT_CATEGORY, placeCategories } from '~/backend/data/places';
import { sendRecords, wantsJsonApi } from '~/backend/http/answers';
import type { Call, Env } from '~/backend/http/env';
import { pageOf } from '~/backend/http/lists';
import { allowGuests, findMember } from '~/backend/http/login';
import { contains, filterItems, sortItems } from '~/backend/http/select';
import { APP_ID } from '~/backend/ids';
import { clusterPlaces } from '~/backend/places/clusters';
import { distanceTo, type Position } from '~/backend/places/distance';
import type { Place } from '~/backend/places/Place';

/** Shops, cafés and partners. */
export const places = new Hono<Env>().basePath(`/clients/${APP_ID}`);

places.get('/shops/', (call) =>
  call.json(call.var.world.places.map(({ id, name }) => ({ value: Number(id), title: name }))),
);

places.get('/locations/categories/', (call) => {
  // Categories are listed just for the one known parent; another parent, or none, gets an empty
  // list.
  const isParent = call.req.query('parent_category') === PARENT_CATEGORY;
  return sendRecords(call, 'marivo.locations.categories', isParent ? placeCategories : []);
});

/** `point` is written "lng,lat". */
function positionOf(call: Call): Position | undefined {
  // "16.37,48.2" becomes lng 16.37 and lat 48.2. With no `point`, or a half that is not a number,
  // the result is undefined and no distance is worked out later.
  const [lng, lat] = (call.req.query('point') ?? '').split(',').map(Number);
  return lng && lat ? { lat, lng } : undefined;
}

function select(call: Call): Place[] {
  const { id, search, featured, category, categoryId } = call.req.query();
  // `category` wins when both names are sent. The parent category stands for all places, so asking
  // for it filters nothing out below.
  const wanted = category || categoryId;
  const ids = id?.split(',');
  return filterItems(call, call.var.world.places).filter(
    (place) =>
      (!ids || ids.includes(place.id)) &&
      (!wanted || wanted === PARENT_CATEGORY || wanted === place.category) &&
      (!featured || place.featured) &&
      (!search ||
        [place.name, place.address.street, place.address.city].some((text) =>
          contains(text, search),
        )),
  );
}

function withFigures(call: Call, items: Place[]) {
  // Guests, and members without an entry for a place, get 0 points there. Shop values are turned
  // into strings because place ids are strings.
  const shops = findMember(call)?.shops ?? [];
  const position = positionOf(call);
  return items.map((place) => ({
    ...place,
    shop_cr_points: shops.find(({ shop }) => String(shop.value) === place.id)?.points ?? 0,
    ...(position && { distance: distanceTo(place, position) }),
  }));
}

function sort(call: Call, items: ReturnType<typeof withFigures>) {
  // Any sort key ending in "location" means nearest first, whatever precedes it; other keys are
  // left to `sortItems`.
  if (!call.req.query('sort')?.endsWith('location')) return sortItems(call, items);
  // Places without a distance go last. When the caller sent no position, each pair compares as 0
  // and the stable sort keeps the existing order.
  const far = Number.MAX_VALUE;
  return items.toSorted((a, b) => (a.distance ?? far) - (b.distance ?? far));
}

places.get('/locations/', allowGuests, (call) => {
  const selected = select(call);
  const { serializer, cluster, zoom, gridSize, coordinates } = call.req.query();
  if (serializer === 'minimal') {
    // `coordinates` is JSON text, and just its first element is handed on as the ring. It is
    // parsed only when clusters are wanted, so a plain overview can do without it.
    const overview = cluster
      ? clusterPlaces(selected, {
          ring: JSON.parse(coordinates)[0],
          zoom: Number(zoom),
          gridSize: Number(gridSize),
        })
      : selected.map(({ id, coord, name, logo }) => ({ id, coord, name, logo }));
    return sendRecords(call, 'marivo.locations.placesOverview', overview);
  }
  // The figures have to be added before sorting, since `sort` reads the distance that
  // `withFigures` puts on each place.
  const items = sort(call, withFigures(call, selected));
  if (wantsJsonApi(call)) return sendRecords(call, 'marivo.locations.places', items);
  if (!call.req.query('limit')) return call.json(items);
  const page = pageOf(call, items);
  return call.json({ results: page.items, next: page.next ?? '' });
});
