/*
 * Builds the loyalty slice of the store, mostly from ready-made resource, storage and collection
 * reducers that are told apart by schema and tag. Lists that exist once per shop or filter are
 * wrapped in keyed, and the selectors later index them by that key. The hand-written reducers for
 * points and rewards put their own actions on top of a resource reducer and carry its status over
 * to the object they create. The member's preferred shops are also saved and restored.
 */
import { combineReducers, type UnknownAction } from 'redux';
import type { CustomerRelationship } from '~/extensions/marivo.auth/app/services/pointsAccount';
import { loadedByLogin } from '~/extensions/marivo.auth/app/state/loadedByLogin';
import { forceStateRehydration, save } from '~/platform/persistence';
import {
  byParam,
  collection,
  copyStatus,
  keyed,
  resource,
  storage,
} from '~/platform/resource-store';
import { ext } from '../const';
import { paidRewards } from '../rewards/vouchers/paidReward';
import * as schemas from '../schemas';
import * as types from './actionTypes';
import { createKeyManager } from './filterKeys';
import type { Bounty, BountyList, PreferredShop, PromoRecord } from './types';

/** Of these members an action has those that belong to it. */
type Action = UnknownAction & {
  points?: number;
  bounties?: BountyList | Bounty[];
  shop?: PreferredShop;
  user?: { id: string };
  inviteCode?: string;
};

const EXPIRY = { expirationTime: 900 };

const relationship = resource<CustomerRelationship>(schemas.CUSTOMER_RELATIONSHIP_SCHEMA);

/** Points move without a reload, but only on an account that is there. */
function customerRelationship(state: CustomerRelationship | undefined, action: Action) {
  // The resource reducer sees every action first, so loading works as usual and a change of points
  // builds on its result.
  const next = relationship(state, action);
  // Gives 1, -1 or, for any other action, undefined. With 120 points, a decrease of 20 gives 120 +
  // -1 * 20 = 100; an action without points changes nothing in the sum.
  const sign = { [types.CR_INCREASE_POINTS]: 1, [types.CR_DECREASE_POINTS]: -1 }[action.type];
  // The type check lets a balance of 0 move too, which a plain truth check would refuse.
  if (!sign || typeof next.points !== 'number') return next;
  return copyStatus(next, { ...next, points: next.points + sign * (action.points ?? 0) });
}

const bountyList = resource<BountyList | Bounty[]>(schemas.CLIENT_BOUNTY_SCHEMA);

function bounties(state: BountyList | Bounty[] | undefined, action: Action) {
  // Only this action replaces the rewards directly; loading and everything else stays with the
  // resource reducer.
  if (action.type !== types.SET_ALL_BOUNTIES) return bountyList(state, action);
  // Copies the payload one level deep, so copyStatus gets a new object and not the one inside the
  // action. An action without bounties gives an empty object.
  const replaced = Array.isArray(action.bounties) ? [...action.bounties] : { ...action.bounties };
  return copyStatus(state, replaced);
}

/**
 * The value goes before the id when an entry has both. As text, 7 and '7' are the same shop.
 */
const getShopId = (shop: PreferredShop) => String(shop.value ?? shop.id);

function userPreferredShops(state: Record<string, PreferredShop[]> = {}, action: Action) {
  const { type, shop, user } = action;
  // Returning the same object tells combineReducers that nothing changed.
  if (type !== types.ADD_PREFERRED_SHOP || !shop || !user) return state;
  // Takes out an earlier entry of the same shop, so choosing it again moves it to the front:
  // adding shop 5 to [3, 5] gives [5, 3].
  const others = (state[user.id] ?? []).filter((entry) => getShopId(entry) !== String(shop.id));
  return { ...state, [user.id]: [shop, ...others] };
}

/**
 * An action without a code leaves the earlier code in place.
 */
const receivedInviteCode = (state = '', action: Action): string =>
  (action.type === types.SET_RECEIVED_INVITE_CODE && action.inviteCode) || state;
/**
 * Once true it stays true; no action handled here sets it back.
 */
const inviteCodeRedeemed = (state = false, action: Action) =>
  state || action.type === types.INVITE_CODE_REDEEMED;
const qrCodeAnimationShowCount = (state = { count: 0 }, action: Action) =>
  action.type === types.SHOW_QR_CODE_ANIMATION ? { count: state.count + 1 } : state;

/**
 * Files a list under the shop_id of its request's query; selectors must ask with that same shop
 * id.
 */
const byShop = byParam('query', 'shop_id');

// Names the same key as forceStateRehydration in the reducer below; the two have to stay in step.
save(ext(), 'userPreferredShops');

/**
 * The selectors read the slice by these key names, so renaming one means changing its selector as
 * well. Entries with the same schema belong together.
 */
export const reducer = combineReducers({
  activities: storage(schemas.ACTIVITY_FEED_SCHEMA),
  allActivities: collection(schemas.ACTIVITY_FEED_SCHEMA, '', EXPIRY),
  shopActivities: keyed(collection(schemas.ACTIVITY_FEED_SCHEMA, 'shopActivities', EXPIRY), byShop),
  filteredActivitiesCollection: collection(
    schemas.ACTIVITY_FEED_SCHEMA,
    'filteredActivities',
    EXPIRY,
  ),
  bounties,
  customerRelationship: loadedByLogin(customerRelationship),
  fetchedPromoBounties: resource<PromoRecord[]>(schemas.FETCHED_PROMO_BOUNTIES_SCHEMA),
  activatedPromoBounties: resource<PromoRecord[]>(schemas.ACTIVATED_PROMO_BOUNTIES_SCHEMA),
  shops: resource(schemas.CLIENT_SHOP_SCHEMA),
  shopCustomerRelationships: storage(schemas.SHOP_CUSTOMER_RELATIONSHIP_SCHEMA),
  shopCustomerRelationshipsCollection: loadedByLogin(
    collection(schemas.SHOP_CUSTOMER_RELATIONSHIP_SCHEMA, 'popularItems'),
  ),
  filteredBounties: storage(schemas.FILTERED_BOUNTIES_SCHEMA),
  filteredBountiesCollection: keyed(
    collection(schemas.FILTERED_BOUNTIES_SCHEMA, '', EXPIRY),
    createKeyManager(schemas.FILTERED_BOUNTIES_SCHEMA),
  ),
  filteredContests: storage(schemas.FILTERED_CONTESTS_SCHEMA),
  filteredContestsCollection: keyed(
    collection(schemas.FILTERED_CONTESTS_SCHEMA, '', EXPIRY),
    createKeyManager(schemas.FILTERED_CONTESTS_SCHEMA),
  ),
  favouriteRewards: storage(schemas.FAVOURITE_REWARDS),
  favouriteRewardsCollection: collection(schemas.FAVOURITE_REWARDS, '', EXPIRY),
  shopBounties: storage(schemas.SHOP_BOUNTIES_SCHEMA),
  shopBountiesCollection: keyed(collection(schemas.SHOP_BOUNTIES_SCHEMA, '', EXPIRY), byShop),
  receivedInviteCode,
  userPreferredShops: forceStateRehydration([ext(), 'userPreferredShops'], userPreferredShops),
  pointPoolRelationships: storage(schemas.POINT_POOL_RELATIONSHIP_SCHEMA),
  pointPoolRelationshipsCollection: collection(schemas.POINT_POOL_RELATIONSHIP_SCHEMA),
  inviteCodeRedeemed,
  qrCodeAnimationShowCount,
  sendPointsItems: storage(schemas.SEND_POINTS_SCHEMA),
  sendPointsCollection: collection(schemas.SEND_POINTS_SCHEMA),
  paidRewards,
});
