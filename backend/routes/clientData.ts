/*
 * Hands out the settings, extensions, banners and custom fields of the current world. The plain
 * settings go out as they are, while a banner is looked up by its key and passed through
 * world.fill first.
 */
import { Hono } from 'hono';
import { banners } from '~/backend/data/banners';
import { sendRecord } from '~/backend/http/answers';
import type { Env } from '~/backend/http/env';
import { allowGuests } from '~/backend/http/login';
import { Refusal } from '~/backend/http/refusal';
import { APP_ID } from '~/backend/ids';

/** What the club sets for its app. */
export const clientData = new Hono<Env>().basePath(`/clients/${APP_ID}`);

clientData.get('/app-settings/', (call) => call.json(call.var.world.settings['app-settings']));
clientData.get('/extensions/', (call) => call.json(call.var.world.settings.extensions));
clientData.get('/app-banner/:key/', allowGuests, (call) => {
  // An unknown key ends in a 404 refusal instead of an empty record.
  const banner = banners.find(({ key }) => key === call.req.param('key'));
  if (!banner) throw new Refusal(404, 'UNKNOWN_BANNER');
  const { world } = call.var;
  // The key doubles as the id that the record needs; an id of the banner's own would replace it.
  return sendRecord(
    call,
    'marivo.pelnova.BANNER_SCHEMA',
    world.fill({ id: banner.key, ...banner }),
  );
});
clientData.get('/custom-fields/', (call) => call.json(call.var.world.customFields));
