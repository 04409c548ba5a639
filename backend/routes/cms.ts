/*
 * Serves the models and lets members list, write and delete entries made from them. Both writing
 * routes go through write, which takes over the fields the model knows, and then requireFields,
 * which refuses incomplete entries. An entry reaches the world's list only after both have passed.
 */
import { Hono } from 'hono';
import type { CmsInstance } from '~/backend/data/CmsModel';
import { cmsModels } from '~/backend/data/cms';
import { sendRecord, sendRecords } from '~/backend/http/answers';
import { forClient } from '~/backend/http/clientId';
import type { Call, Env } from '~/backend/http/env';
import { allowGuests, requireMember } from '~/backend/http/login';
import { Refusal } from '~/backend/http/refusal';
import { filterItems } from '~/backend/http/select';
import { isRecord } from '~/backend/isRecord';
import type { World } from '~/backend/world';

/** Entries that the club defines and members write. */
export const cms = new Hono<Env>().basePath('/cms');

function findModel(key: string) {
  const model = cmsModels.find((each) => each.key === key);
  if (!model) throw new Refusal(404, 'UNKNOWN_MODEL');
  return model;
}

/**
 * Returns the stored object itself, not a copy. Changing and deleting both build on that.
 */
function findInstance(call: Call) {
  const instance = call.var.world.cmsInstances.find(({ id }) => id === call.req.param('id'));
  if (!instance) throw new Refusal(404, 'UNKNOWN_INSTANCE');
  return instance;
}

cms.get('/model/:key/', forClient, allowGuests, (call) => {
  const model = findModel(call.req.param('key'));
  return sendRecord(call, 'marivo.cms.models', call.var.world.fill({ id: model.key, ...model }));
});

cms.get('/instances/:key/', (call) => {
  requireMember(call);
  const { key } = findModel(call.req.param('key'));
  const instances = call.var.world.cmsInstances.filter(({ model }) => model === key);
  const items = filterItems(call, instances, ({ data }) => data);
  return sendRecords(call, 'marivo.cms.model-instances', items);
});

/** New pictures arrive as data addresses; unchanged ones as the address they were served with. */
function write(world: World, instance: CmsInstance, { data }: Record<string, unknown>) {
  // A body without a usable data record changes nothing. Keys that the model doesn't define are
  // dropped, since the loop runs over the model's fields.
  const changes = isRecord(data) ? data : {};
  const { fields } = findModel(instance.model).definition;
  for (const { key, type } of fields) {
    // A field that wasn't sent keeps its value, which is what lets a patch carry just the changes.
    if (!(key in changes)) continue;
    const value = changes[key];
    if (type !== 'image') {
      instance.data[key] = value;
      continue;
    }
    // null and an empty text both become '', which removes the picture.
    const address = String(value ?? '');
    const image = address.startsWith('data:') ? world.saveUpload(address) : address;
    // The old picture of the field is taken out first, so a field has at most one.
    const others = instance.images.filter((each) => each.key !== key);
    instance.images = image ? [...others, { key, image }] : others;
  }
  return instance;
}

function requireFields(instance: CmsInstance) {
  const { fields } = findModel(instance.model).definition;
  // Any falsy value counts as missing, so 0 and false don't satisfy a required field either.
  const missing = fields.filter(({ key, required }) => required && !instance.data[key]);
  if (missing.length === 0) return;
  // One list of messages per field key, so that each can be shown at its field.
  const texts = missing.map(({ key, name }) => [key, [`${name} fehlt.`]]);
  throw new Refusal(400, 'INVALID_FIELDS', Object.fromEntries(texts));
}

cms.post('/instances/:key/', (call) => {
  requireMember(call);
  const { world, body } = call.var;
  const { key } = findModel(call.req.param('key'));
  const id = `${key}-${Date.now()}`;
  // Checked before it is pushed: an incomplete entry is refused and doesn't show up in the list.
  const instance = write(world, { id, model: key, data: {}, images: [], files: [] }, body);
  requireFields(instance);
  world.cmsInstances.push(instance);
  return call.json(instance, 201);
});

cms.patch('/instance/:id/', (call) => {
  requireMember(call);
  const { world, body } = call.var;
  const instance = findInstance(call);
  // Works on a copy, because write alters what it is given and requireFields may still refuse.
  // Only a complete result is copied back, into the same object that the list holds.
  const changed = write(world, structuredClone(instance), body);
  requireFields(changed);
  return call.json(Object.assign(instance, changed));
});

cms.delete('/instance/:id/', (call) => {
  requireMember(call);
  const instance = findInstance(call);
  const { world } = call.var;
  // Compares objects, not ids, which works because findInstance returns the one from this list.
  world.cmsInstances = world.cmsInstances.filter((each) => each !== instance);
  return call.body(null, 204);
});
