/*
 * Shows members their balances in the point pools. The pools' descriptions are shared data, while
 * the balances sit in `member.pools` under the pool id. The two routes treat a pool without a
 * balance differently: the list leaves it out, the single view shows 0.
 */
import { Hono } from 'hono';
import { pointPools } from '~/backend/data/pointPools';
import { sendRecords } from '~/backend/http/answers';
import type { Env } from '~/backend/http/env';
import { requireMember } from '~/backend/http/login';
import { Refusal } from '~/backend/http/refusal';
import { APP_ID, CLIENT_ID } from '~/backend/ids';

/** Stamp passes and other points that are counted apart. */
export const pools = new Hono<Env>().basePath('/clients');

pools.get(`/${APP_ID}/point-pool-relationships/`, (call) => {
  const member = requireMember(call);
  // The test is whether the member has an entry, not how much is in it, so a pool with 0 points is
  // still listed.
  const balances = pointPools
    .filter(({ id }) => id in member.pools)
    .map(({ id, type, name }) => ({
      id,
      point_pool: { id, type, name },
      points: member.pools[id],
    }));
  return sendRecords(call, 'marivo.loyalty.pointPoolRelationships', balances);
});

pools.get(`/${CLIENT_ID}/point_pool/:key/`, (call) => {
  const member = requireMember(call);
  // The path names the pool by its key, but the balance is stored under its id, so the pool must
  // be found first.
  const pool = pointPools.find(({ key }) => key === call.req.param('key'));
  if (!pool) throw new Refusal(404, 'UNKNOWN_POINT_POOL');
  const { id, key, name, images, metadata } = pool;
  const { world } = call.var;
  return call.json(world.fill({ key, name, points: member.pools[id] ?? 0, images, metadata }));
});
