import { type Booking, createActivity } from '~/backend/members/Activity';
import type { Member } from '~/backend/members/Member';
import type { Reward } from '~/backend/rewards/Reward';

/** Writes the booking into the history and changes the member's balance. */
export function book(member: Member, booking: Booking) {
  const activity = createActivity(booking);
  member.activities.unshift(activity);
  member.relationship.points += booking.points;
  return activity;
}

/** The same for the points or stamps of one pool. */
export function bookInPool(member: Member, pool: { id: string; type: string }, booking: Booking) {
  member.activities.unshift(createActivity({ ...booking, point_pool_type: pool.type }));
  member.pools[pool.id] = (member.pools[pool.id] ?? 0) + booking.points;
}

/** The same for the points that count in one shop only. */
export function bookAtShop(
  member: Member,
  shop: { value: number; title: string; logo?: string },
  booking: Booking,
) {
  const reference = { value: shop.value, title: shop.title };
  member.activities.unshift(
    createActivity({ ...booking, shop: reference, customer_relationship: { shop: reference } }),
  );
  addShopPoints(member, shop, booking.points);
}

/** Shop points that come with a purchase; the history shows the purchase alone. */
export function addShopPoints(
  member: Member,
  { value, title, logo }: { value: number; title: string; logo?: string },
  points: number,
) {
  let relationship = member.shops.find(({ shop }) => shop.value === value);
  if (!relationship) {
    relationship = {
      id: String(value),
      shop: { value, title, logo: logo ?? '' },
      points: 0,
      checkin_count: 0,
    };
    member.shops.push(relationship);
  }
  relationship.points += points;
}

/** Takes what a reward costs from wherever its points are counted. */
export function pay(member: Member, reward: Reward, quantity = 1) {
  const booking: Booking = {
    message: `${reward.name} eingelöst`,
    activity_code: 'REWARD',
    points: -reward.needed_points * quantity,
  };
  if (reward.point_pool) bookInPool(member, reward.point_pool, booking);
  else if (reward.shop) {
    bookAtShop(member, { value: Number(reward.shop.id), title: reward.shop.name }, booking);
  } else book(member, booking);
}
