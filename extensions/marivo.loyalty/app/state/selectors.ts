/*
 * Reads the loyalty slice for screens and for the points account. sliceOf finds the slice, then
 * getCollection or getRecord turns stored lists and ids into records, while plain values are
 * returned directly. Since useSelector compares results by reference, missing values fall back on
 * shared constants, and the single shop relationship is cached per list. Ids are compared as text,
 * because callers may hold them as numbers or strings.
 */
import type {
  CustomerRelationship,
  UserStatusItem,
} from '~/extensions/marivo.auth/app/services/pointsAccount';
import { getPelnaSettings, getUser } from '~/extensions/marivo.auth/app/state/selectors';
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { copyStatus, getCollection, getRecord, isValid } from '~/platform/resource-store';
import { ext } from '../const';
import { FILTERED_BOUNTIES_SCHEMA } from '../schemas';
import { NO_FILTER_KEY } from './filterKeys';
import type { reducer } from './reducer';
import type {
  Activity,
  Bounty,
  BountyList,
  FavouriteReward,
  PointPoolRelationship,
  PointTransfer,
  PreferredShop,
  PromoRecord,
  ShopCustomerRelationship,
} from './types';

type State = unknown;

/**
 * The reducer is imported as a type only, which gives the slice its shape without loading the
 * reducer's module here.
 */
const sliceOf = sliceReader<typeof reducer>(ext());

/**
 * One shared array for each fallback: a new [] per call would look like a change to useSelector
 * and redraw the component.
 */
const NO_STATUS: UserStatusItem[] = [];
const NO_SHOPS: PreferredShop[] = [];
const NO_SETTINGS: { minimum_amount?: number; minimum_points_left?: number } = {};

/**
 * May be undefined when the slice isn't there, which is why the readers below use ?. on the
 * result.
 */
export const getCustomerRelationship = (state: State): CustomerRelationship =>
  sliceOf(state)?.customerRelationship;
/** The member's points; nothing until they are known. */
export function getPoints(state: State): number | undefined {
  const relationship = getCustomerRelationship(state);
  // A valid account without a points field counts as 0; without a valid account the result stays
  // undefined, so callers can tell "none" from "not known yet".
  return relationship?.points ?? (isValid(relationship) ? 0 : undefined);
}
/** What the member invites friends with. */
export const getInviteCode = (state: State): string =>
  getCustomerRelationship(state)?.invite_code ?? '';
export const getUserStatus = (state: State): UserStatusItem[] =>
  getCustomerRelationship(state)?.status ?? NO_STATUS;

/**
 * Without a shop this gives the whole list, with one it gives that shop's entry.
 */
export function getShopCustomerRelationships(state: State): ShopCustomerRelationship[];
export function getShopCustomerRelationships(
  state: State,
  shopId: string | number,
): Partial<ShopCustomerRelationship>;
export function getShopCustomerRelationships(state: State, shopId?: string | number) {
  const list = getCollection<ShopCustomerRelationship>(
    sliceOf(state).shopCustomerRelationshipsCollection,
    state,
  );
  // A shopId of 0 or '' also counts as none. An empty list is handed back even when one shop was
  // asked for; reading points from it gives undefined.
  if (!shopId || list.length === 0) return list;
  return findRelationship(list, String(shopId));
}

/** The same list gives the same entry, or its readers would redraw with every change. */
const relationships = new WeakMap<object, Map<string, Partial<ShopCustomerRelationship>>>();

/**
 * Looks a shop up once per list and remembers the answer, also when nothing was found. A changed
 * list must be a new array, or old entries would be served; the WeakMap lets the cache go together
 * with its list.
 */
function findRelationship(list: ShopCustomerRelationship[], shopId: string) {
  const known = relationships.get(list) ?? new Map();
  relationships.set(list, known);
  if (!known.has(shopId)) {
    // Compares as text, so a shop value of 12 is found with '12'.
    const found = list.find((entry) => String(entry.shop?.value) === shopId);
    // The copy keeps the stored record untouched while it takes on the status of the list. A shop
    // that isn't in the list gives an empty object with that status, so callers can still see how
    // the loading went.
    known.set(shopId, copyStatus(list, { ...found }));
  }
  return known.get(shopId);
}

/** The paid reward on show. */
export const getPaidReward = (state: State) => sliceOf(state).paidRewards.at(0);

export const getBounties = (state: State): BountyList | Bounty[] => sliceOf(state).bounties;
/**
 * The shop id must be the one the list was requested with, as the reducer files these lists by
 * shop_id.
 */
export const getFetchedShopBounties = (state: State, shopId: string | number) =>
  getCollection<Bounty>(sliceOf(state).shopBountiesCollection[shopId], state);
/**
 * Without a key this reads the list that was loaded with no filter. A filtered list is found only
 * under the key it was stored with.
 */
export const getFilteredBounties = (state: State, key = NO_FILTER_KEY) =>
  getCollection<Bounty>(sliceOf(state).filteredBountiesCollection[key], state);
/** One reward of the filtered lists. */
export const selectRewardById = (state: State, rewardId: string) =>
  getRecord<Bounty>(FILTERED_BOUNTIES_SCHEMA, rewardId, state);
export const getFilteredContests = (state: State, key = NO_FILTER_KEY) =>
  getCollection<Bounty>(sliceOf(state).filteredContestsCollection[key], state);
export const getAllActivities = (state: State) =>
  getCollection<Activity>(sliceOf(state).allActivities, state);
export const getShopActivities = (state: State, shopId: string | number) =>
  getCollection<Activity>(sliceOf(state).shopActivities[shopId], state);
export const getFilteredActivityFeed = (state: State) =>
  getCollection<Activity>(sliceOf(state).filteredActivitiesCollection, state);
export const getFavouriteRewards = (state: State) =>
  getCollection<FavouriteReward>(sliceOf(state).favouriteRewardsCollection, state);
export const getPointPoolRelationships = (state: State) =>
  getCollection<PointPoolRelationship>(sliceOf(state).pointPoolRelationshipsCollection, state);
/**
 * Searches the loaded list and gives undefined when no relationship belongs to that pool.
 */
export const getPointPoolRelationshipByPointPoolId = (state: State, pointPoolId: string | number) =>
  getPointPoolRelationships(state).find(
    (relationship) => String(relationship.point_pool?.id) === String(pointPoolId),
  );
export const getFetchedPromoBounties = (state: State): PromoRecord[] =>
  sliceOf(state).fetchedPromoBounties;
export const getActivatedPromoBounties = (state: State): PromoRecord[] =>
  sliceOf(state).activatedPromoBounties;

/**
 * An empty object counts as no shops, so callers need only one check.
 */
export function getShops(state: State) {
  const { shops } = sliceOf(state);
  return Object.keys(shops).length > 0 ? shops : undefined;
}

export const getReceivedInviteCode = (state: State): string => sliceOf(state).receivedInviteCode;
export const getInviteCodeRedeemed = (state: State): boolean => sliceOf(state).inviteCodeRedeemed;
export function getPreferredShops(state: State): PreferredShop[] {
  const shops = sliceOf(state).userPreferredShops[getUser(state)?.id ?? ''];
  // A member who hasn't chosen a shop has no list here and gets the shared empty one.
  return Array.isArray(shops) ? shops : NO_SHOPS;
}
export const getQrCodeAnimationShowCount = (state: State): { count: number } =>
  sliceOf(state).qrCodeAnimationShowCount;
export const getSentPoints = (state: State) =>
  getCollection<PointTransfer>(sliceOf(state).sendPointsCollection, state);
/**
 * Falls back on a shared empty object, so callers can read both limits without checking the
 * settings first.
 */
export const getSendPointsSettings = (state: State): typeof NO_SETTINGS =>
  getPelnaSettings(state, 'loyalty')?.send_points ?? NO_SETTINGS;
