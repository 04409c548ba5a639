/*
 * Shows what a member has at the club: the relationship itself, figures per shop, activities,
 * expiring points and rewards already fetched or activated. The routes only read from the member.
 * Promo records hold just a reward id, so they are joined with the world's reward before they are
 * answered.
 */
import { Hono } from 'hono';
import { day } from '~/backend/data/dates';
import { sendRecords } from '~/backend/http/answers';
import type { Env } from '~/backend/http/env';
import { requireMember } from '~/backend/http/login';
import { filterItems, sortItems } from '~/backend/http/select';
import { APP_ID, CLIENT_ID } from '~/backend/ids';
import { activatedBounty, fetchedBounty } from '~/backend/rewards/promoRecords';

/** What members have at the club. */
export const relationships = new Hono<Env>().basePath('/customer-relationships');

relationships.get(`/client/${APP_ID}/`, (call) => call.json(requireMember(call).relationship));

relationships.get('/shop/', (call) =>
  sendRecords(call, 'marivo.loyalty.shopCustomerRelationships', requireMember(call).shops),
);

relationships.get(`/${APP_ID}/activity-feed/`, (call) => {
  const { shop_id: shopId, activity_code: code } = call.req.query();
  // Both conditions are optional and must hold together when given. An activity without a shop
  // drops out as soon as a shop is asked for.
  const activities = requireMember(call).activities.filter(
    ({ shop, activity_code }) =>
      (!shopId || String(shop?.value) === shopId) && (!code || activity_code === code),
  );
  const items = sortItems(call, filterItems(call, activities));
  return sendRecords(call, 'marivo.loyalty.activities', items);
});

/** Points live for a year. */
relationships.get(`/${CLIENT_ID}/points-expiring/`, (call) => {
  // Days left are stored as a count and turned into a date when asked, at 12:00 of that day.
  const activities = requireMember(call).expiring.map(({ uuid, daysLeft, points }) => ({
    uuid,
    remaining_points: points,
    expiration_date: day(daysLeft, '12:00'),
  }));
  // Starting from 0 gives a sum of 0 when nothing expires. Entries of 30 and 20 points give 50.
  const sum = activities.reduce((total, each) => total + each.remaining_points, 0);
  return call.json({ sum, activities });
});

relationships.get('/promo-bounties/', (call) => {
  const member = requireMember(call);
  // Records are answered in the order the member holds them, without filtering or paging.
  return call.json(
    member.fetchedPromos.map((record) =>
      fetchedBounty(record, call.var.world.reward(record.rewardId), member),
    ),
  );
});

relationships.get('/activated-promo-bounties/', (call) => {
  const member = requireMember(call);
  return call.json(
    member.activatedPromos.map((record) =>
      activatedBounty(record, call.var.world.reward(record.rewardId), member),
    ),
  );
});
