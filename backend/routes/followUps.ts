/*
 * Tells the app which follow-up to offer after points, and takes in the answers: a posting, a shop
 * rating, an app rating, a push token. What a member has already done is kept on the member, as
 * flags and as the list ratedEvents. Postings and shop ratings book points by the club's settings,
 * and 0 where none are set.
 */
import { Hono } from 'hono';
import type { Env } from '~/backend/http/env';
import { requireMember } from '~/backend/http/login';
import { Refusal } from '~/backend/http/refusal';
import { APP_ID, CLIENT_ID } from '~/backend/ids';
import { book } from '~/backend/members/account';
import { allBounties } from '~/backend/routes/rewards';

/** What the app offers after points have come in: a rating, a post, a word in the store. */
export const followUps = new Hono<Env>().basePath('/customer-relationships');

/** Names of the event behind the points, in the order in which one is looked for. */
const EVENTS = {
  rksv_bon_id: 'LOCATION_RATING',
  coupon: 'APP_RATING',
  checkin_id: 'FACEBOOK_POSTING',
};

followUps.post('/available-actions-after-notification/', (call) => {
  requireMember(call);
  // The first name with a value in the body wins: a receipt id together with a check-in id leads
  // to LOCATION_RATING. No match gives an empty list.
  const event = Object.entries(EVENTS).find(([name]) => call.var.body[name]);
  return call.json({ actions: event ? [{ key: event[1] }] : [] });
});

followUps.post('/facebook-posting/v2/', (call) => {
  const member = requireMember(call);
  const points = Number(call.var.world.settings['app-settings'].facebook_posting_points ?? 0);
  // A member is rewarded for one posting. Later tries book nothing and answer without an error
  // status.
  if (member.hasPosted) return call.json({ success: false });
  member.hasPosted = true;
  book(member, { message: 'Danke für deinen Beitrag', activity_code: 'FACEBOOK', points });
  return call.json({ success: true, loyalty_points: points, bounties: allBounties(call) });
});

/** Pages outside the club where shops can be rated as well. */
const REVIEW_PAGES: Record<string, Record<string, string>> = {
  '201': { google: '{W}/bewertung.html', facebook: '{W}/bewertung.html' },
  '202': { google: '{W}/bewertung.html' },
};

followUps.post(`/${CLIENT_ID}/ratings/`, (call) => {
  const { world, body } = call.var;
  const member = requireMember(call);
  // A score of 0 is refused just like a missing or unreadable one.
  if (!Number(body.score)) throw new Refusal(400, 'SCORE_MISSING');
  // What is left after score, comment and shop describes the event being rated. As text it serves
  // as the key, so a second rating with a different score still counts as the same.
  const { score, comment, shop, ...event } = body;
  const key = JSON.stringify(event);
  // A rating with no event behind it can't be told from another, so it isn't refused as a repeat.
  const isNamed = Object.values(event).some(Boolean);
  if (isNamed && member.ratedEvents.includes(key)) {
    throw new Refusal(400, 'RATING_ALREADY_SUBMITTED');
  }
  member.ratedEvents.push(key);
  const points = Number(world.settings.extensions['user-ratings']?.rating_points ?? 0);
  book(member, { message: 'Danke für deine Bewertung', activity_code: 'RATING', points });
  return call.json(world.fill({ referral: REVIEW_PAGES[String(shop)] }));
});

followUps.get('/app-ratings/status/', (call) =>
  call.json({ quota_reached: requireMember(call).hasRatedApp }),
);

followUps.post('/app-ratings/review/', (call) => {
  // Sets the flag that the status route reports as quota_reached.
  requireMember(call).hasRatedApp = true;
  return call.json({});
});

followUps.post(`/${APP_ID}/fcm-registration-token/`, (call) => {
  // One token per member: a new one replaces the last.
  requireMember(call).pushToken = String(call.var.body.fcm_registration_token ?? '');
  return call.json({});
});
