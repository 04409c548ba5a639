/*
 * Builds the actions and requests through which loyalty data is loaded and changed. Simple
 * creators return plain actions for the reducer, while most fetchers go through one helper that
 * wraps the find of the resource store in a thunk. Schema, tag and query together describe a
 * request. A few creators return the store request itself, for callers that dispatch it
 * themselves.
 */
import { dispatchWithPrefetch } from '~/extensions/marivo.auth/app/start/dispatchWithPrefetch';
import {
  isPrefetchFresh,
  prefetchCustomerRelationship,
} from '~/extensions/marivo.auth/app/start/prefetch';
import type { AppDispatch, Load } from '~/extensions/trellik.state/app/AppDispatch';
import type { Sent } from '~/platform/http';
import { create, find, type Scalar, update } from '~/platform/resource-store';
import * as schemas from '../schemas';
import * as types from './actionTypes';
import { readBountyList } from './readRecords';
import type { Bounty, BountyList, PreferredShop } from './types';

type Query = Record<string, Scalar>;

/**
 * The amount is passed on as it is; the direction lies in the action type, so both creators expect
 * a positive number.
 */
export const increaseCrPoints = (points: number) => ({ type: types.CR_INCREASE_POINTS, points });
export const decreaseCrPoints = (points: number) => ({ type: types.CR_DECREASE_POINTS, points });
/**
 * Accepts the grouped lists as well as a flat one; readBountyList converts them before the action
 * reaches the reducer.
 */
export const setAllBounties = (bounties: Sent<BountyList> | Sent<Bounty>[]) => ({
  type: types.SET_ALL_BOUNTIES,
  bounties: readBountyList(bounties),
});
export const setReceivedInviteCode = (inviteCode?: string) => ({
  type: types.SET_RECEIVED_INVITE_CODE,
  inviteCode,
});
export const setInviteCodeRedeemed = () => ({ type: types.INVITE_CODE_REDEEMED });
export const addPreferredShop = (shop: PreferredShop, user: { id: string }) => ({
  type: types.ADD_PREFERRED_SHOP,
  shop,
  user,
});
export const setQrCodeAnimationShowCount = () => ({ type: types.SHOW_QR_CODE_ANIMATION });

export const startBackgroundScanning = (beaconList?: unknown[]) => (dispatch: AppDispatch) =>
  dispatch({ type: types.START_BACKGROUND_SCANNING, payload: { beacon_list: beaconList } });
export const stopBackgroundScanning = () => (dispatch: AppDispatch) =>
  dispatch({ type: types.STOP_BACKGROUND_SCANNING, payload: {} });

/**
 * The query is wrapped only when there is one, so a load without it passes undefined, not an
 * object with an empty query.
 */
const load =
  (schema: string, query?: Query, tag = '') =>
  (dispatch: AppDispatch) =>
    dispatch(find(schema, tag, query && { query }));

export const fetchBounties = () => load(schemas.CLIENT_BOUNTY_SCHEMA);

/** For the caller to dispatch; at start the answer comes from the prefetch. */
export const fetchCustomerRelationship = (usePrefetch = false): Load =>
  usePrefetch && isPrefetchFresh()
    ? dispatchWithPrefetch(prefetchCustomerRelationship, schemas.CUSTOMER_RELATIONSHIP_SCHEMA)
    : find(schemas.CUSTOMER_RELATIONSHIP_SCHEMA);

export const fetchShopCustomerRelationships = () =>
  load(schemas.SHOP_CUSTOMER_RELATIONSHIP_SCHEMA, undefined, 'popularItems');
export const fetchShopBounties = (shopId: string | number) =>
  load(schemas.SHOP_BOUNTIES_SCHEMA, { shop_id: shopId });

/**
 * An empty or zero id counts as no shop and loads the general feed without a tag. The tag is the
 * same for every shop; only shop_id in the query tells them apart.
 */
export const fetchActivityFeed = (shopId?: string | number) =>
  shopId
    ? load(
        schemas.ACTIVITY_FEED_SCHEMA,
        { type: schemas.ACTIVITY_FEED_SCHEMA, shop_id: shopId },
        'shopActivities',
      )
    : load(schemas.ACTIVITY_FEED_SCHEMA, { type: schemas.ACTIVITY_FEED_SCHEMA });
/**
 * The caller's query is spread last and may replace the type.
 */
export const fetchFilteredActivityFeed = (query: Query = {}) =>
  load(
    schemas.ACTIVITY_FEED_SCHEMA,
    { type: schemas.ACTIVITY_FEED_SCHEMA, ...query },
    'filteredActivities',
  );
/**
 * PURCHASE is a default that the query can override. The answer goes under the same tag as other
 * filtered activities.
 */
export const fetchPurchasesFromActivityFeed = (query: Query = {}) =>
  fetchFilteredActivityFeed({ activity_code: 'PURCHASE', ...query });

/**
 * The order of the spread matters: callers may replace ordering and filter, but not the two fields
 * after the query. The defaults must be sent even when nothing is filtered, because
 * createKeyManager treats a query with neither field as meant for every list. With { ordering:
 * '-name' } the filter stays '{}' and the list key ends in "__sort_-name".
 */
const loadFiltered = (schema: string, query: Query) =>
  load(schema, { ordering: '', filter: '{}', ...query, ignore_bounty_type: true, type: schema });

export const fetchFilteredBounties = (query: Query = {}) =>
  loadFiltered(schemas.FILTERED_BOUNTIES_SCHEMA, query);
export const fetchFilteredContests = (query: Query = {}) =>
  loadFiltered(schemas.FILTERED_CONTESTS_SCHEMA, query);
export const fetchFavouriteRewards = () =>
  load(schemas.FAVOURITE_REWARDS, { type: schemas.FAVOURITE_REWARDS });
export const fetchFetchedPromoBounties = () => load(schemas.FETCHED_PROMO_BOUNTIES_SCHEMA);
export const fetchActivatedPromoBounties = () => load(schemas.ACTIVATED_PROMO_BOUNTIES_SCHEMA);
export const fetchPointPoolRelationships = () =>
  load(schemas.POINT_POOL_RELATIONSHIP_SCHEMA, { type: schemas.POINT_POOL_RELATIONSHIP_SCHEMA });
export const fetchSendPointsList = () =>
  load(schemas.SEND_POINTS_SCHEMA, {
    transfer_type: 'SEND_POINTS',
    type: schemas.SEND_POINTS_SCHEMA,
  });
export const fetchShops = () => load(schemas.CLIENT_SHOP_SCHEMA);

/** For the caller to dispatch and await; the answer carries the link to share. */
export const createSendPointsLink = (points: number) =>
  create(
    schemas.SEND_POINTS_SCHEMA,
    { points, transfer_type: 'SEND_POINTS' },
    { query: { type: schemas.SEND_POINTS_SCHEMA } },
  );

/**
 * The query leaves out filter and ordering on purpose, so the changed reward reaches every
 * filtered list and not just one. The id and type come after the attributes, which therefore
 * cannot replace them.
 */
export const updateFilteredBounties =
  (bountyId: string, attributes: Record<string, unknown> = {}) =>
  (dispatch: AppDispatch) => {
    const type = schemas.FILTERED_BOUNTIES_SCHEMA;
    const item = { ...attributes, id: bountyId, type };
    return dispatch(update(type, item, { bountyId, query: { ignore_bounty_type: true, type } }));
  };
