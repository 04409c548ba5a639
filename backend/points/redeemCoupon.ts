/*
 * Turns a typed code into one booking on a member's account. Checks come first and change nothing;
 * then the code is noted in the member's usedCodes, and the coupon goes to a point pool, a shop or
 * the general account. The event that goes back carries the same figures as the booking.
 */
import { coupons } from '~/backend/data/coupons';
import { poolOf } from '~/backend/data/pointPools';
import { book, bookAtShop, bookInPool } from '~/backend/members/account';
import type { Member } from '~/backend/members/Member';
import { type PointsEvent, pointsEvent, type RefusedEvent } from '~/backend/points/PointsEvent';
import type { World } from '~/backend/world';

/** Redeems a typed or scanned coupon; every member can do that once with each. */
export function redeemCoupon(
  world: World,
  member: Member,
  typedCode: unknown,
): PointsEvent | RefusedEvent {
  // Upper case makes "brot5" and "BROT5" the same code, both for the lookup and for usedCodes.
  const code = String(typedCode ?? '').toUpperCase();
  const coupon = Object.hasOwn(coupons, code) ? coupons[code] : undefined;
  if (!coupon) return { success: false, code: 'COUPON_DOES_NOT_EXIST' };
  if (coupon.refusal) return { success: false, ...coupon.refusal };
  if (member.usedCodes.includes(code)) {
    return { success: false, code: 'COUPON_ALREADY_REDEEMED' };
  }
  member.usedCodes.push(code);

  const { points = 0, shopId, poolId, message } = coupon;
  const booking = { message: `Gutschein ${code}`, activity_code: 'COUPON', points };
  const couponId = { coupon_id: `coupon-${code.toLowerCase()}` };
  // A pool wins over a shop if a coupon names both. It brings exactly 1, whatever the coupon's
  // points say.
  if (poolId) {
    const pool = poolOf(poolId);
    bookInPool(member, pool, { ...booking, points: 1 });
    return pointsEvent({ ...couponId, point_pool_points: 1, point_pool: pool });
  }
  if (shopId) {
    const { name, logo } = world.place(shopId);
    const shop = { title: name, value: Number(shopId) };
    bookAtShop(member, { ...shop, logo }, booking);
    return pointsEvent({ ...couponId, shop_points: points, shop });
  }
  book(member, booking);
  // Without a message the spread adds nothing, so actions stays absent and the usual
  // congratulation isn't replaced.
  return pointsEvent({
    ...couponId,
    loyalty_points: points,
    ...(message && { actions: { aktion: { text: { message } } } }),
  });
}
