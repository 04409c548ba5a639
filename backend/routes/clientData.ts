import { Hono } from 'hono';
import { customFields } from '~/backend/data/customFields';
import type { Env } from '~/backend/http/env';
import { APP_ID } from '~/backend/ids';

/** What the club sets for its app. */
export const clientData = new Hono<Env>().basePath(`/clients/${APP_ID}`);

clientData.get('/app-settings/', (call) => call.json(call.var.world.settings['app-settings']));
clientData.get('/extensions/', (call) => call.json(call.var.world.settings.extensions));
clientData.get('/custom-fields/', (call) => call.json(customFields));
