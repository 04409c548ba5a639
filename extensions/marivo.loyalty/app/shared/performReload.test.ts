/*
 * Runs the reload actions against a test store with canned answers and checks which data is due
 * afterwards. Each test calls setUp for a store and a points total of its own. The array from
 * areDue holds the filtered rewards first and the shop relationships second.
 */
import { isValid, shouldRefresh } from '~/platform/resource-store';
import { FILTERED_BOUNTIES_SCHEMA } from '../schemas';
import { fetchFilteredBounties, fetchShopCustomerRelationships } from '../state/actions';
import { getFilteredBounties, getShopCustomerRelationships } from '../state/selectors';
import { createTestStore } from '../testing/createTestStore';
import { performReload } from './performReload';
import { refreshOnReturn } from './refreshOnReturn';

function setUp() {
  let points = 100;
  // Requests are told apart by parts of their text, lists before the account, so one that holds
  // both '/shop/' and '/client/' gets the list.
  const store = createTestStore((request) =>
    request.includes('/bounties/') || request.includes('/shop/')
      ? { body: { data: [{ type: FILTERED_BOUNTIES_SCHEMA, id: '1', attributes: {} }] } }
      : { body: request.includes('/client/') ? { points } : { in_shop: [] } },
  );
  const areDue = () =>
    [getFilteredBounties, getShopCustomerRelationships].map((read) =>
      shouldRefresh(read(store.getState())),
    );
  const earn = () => {
    points += 10;
  };
  return { ...store, areDue, earn };
}

test('a points event loads account and rewards, and makes due what else depends on points', async () => {
  const { dispatch, getState, requests, areDue } = setUp();
  await dispatch(fetchFilteredBounties());
  await dispatch(fetchShopCustomerRelationships());
  expect(areDue()).toEqual([false, false]);

  // Drops the requests made so far, so that the count below covers the reload alone.
  requests.length = 0;
  await dispatch(performReload());
  expect(requests).toHaveLength(2);
  expect(areDue()).toEqual([true, true]);
  // Being due does not make the loaded rows invalid.
  expect(isValid(getFilteredBounties(getState()))).toBe(true);
});

test('lists keep their place on a return to the app, unless the account has changed', async () => {
  const { dispatch, areDue, earn } = setUp();
  // Loads the account with 100 points first, so that the first return has an equal one to compare
  // with. After earn the next answer says 110, which counts as a change.
  await dispatch(performReload());
  await dispatch(fetchFilteredBounties());
  await dispatch(refreshOnReturn());
  expect(areDue()[0]).toBe(false);
  earn();
  await dispatch(refreshOnReturn());
  expect(areDue()[0]).toBe(true);
});
