/*
 * Names the kinds of data that the extension's actions and selectors refer to in the store. Some
 * of them are listed in pointsData.ts as dependent on the member's points; a new kind that changes
 * with points has to be registered there too, or a points event leaves it stale.
 */
import { ext } from './const';

export const CLIENT_BOUNTY_SCHEMA = ext('bounties');
export const SHOP_BOUNTIES_SCHEMA = ext('shopBounties');
export const FILTERED_BOUNTIES_SCHEMA = ext('filteredBounties');
export const FILTERED_CONTESTS_SCHEMA = ext('filteredContests');
export const CLIENT_SHOP_SCHEMA = ext('shops');
export const CUSTOMER_RELATIONSHIP_SCHEMA = ext('customerRelationship');
export const SHOP_CUSTOMER_RELATIONSHIP_SCHEMA = ext('shopCustomerRelationships');
export const ACTIVITY_FEED_SCHEMA = ext('activities');
export const FETCHED_PROMO_BOUNTIES_SCHEMA = ext('fetchedPromoBounties');
export const ACTIVATED_PROMO_BOUNTIES_SCHEMA = ext('activatedPromoBounties');
export const REDEEM_COUPON_SCHEMA = ext('redeem-coupon');
export const FAVOURITE_REWARDS = ext('favouriteRewards');
export const POINT_POOL_RELATIONSHIP_SCHEMA = ext('pointPoolRelationships');
export const SEND_POINTS_SCHEMA = ext('sendPointsItems');
