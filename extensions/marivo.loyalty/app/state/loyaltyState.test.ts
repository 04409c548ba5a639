/*
 * Runs the actions, reducer and selectors together on a test store whose backend is a function in
 * each test. The cases cover the separate lists per sort order, the two shapes of a reward list,
 * changes of the points and the order of preferred shops.
 */
import { getStatus, loaded } from '~/platform/resource-store';
import { findReward } from '../rewards/findReward';
import { CUSTOMER_RELATIONSHIP_SCHEMA, FILTERED_BOUNTIES_SCHEMA } from '../schemas';
import { createTestStore } from '../testing/createTestStore';
import {
  addPreferredShop,
  decreaseCrPoints,
  fetchBounties,
  fetchFilteredBounties,
  increaseCrPoints,
  setAllBounties,
  updateFilteredBounties,
} from './actions';
import { assembleFilterKey } from './filterKeys';
import { reducer } from './reducer';
import { getBounties, getCustomerRelationship, getFilteredBounties } from './selectors';
import type { Bounty } from './types';

/**
 * Builds a reward as the backend sends it, with its fields under attributes; the selectors give
 * them back at the top level, next to the id.
 */
const record = (id: string, attributes = {}) => ({
  type: FILTERED_BOUNTIES_SCHEMA,
  id,
  attributes: { name: `Prämie ${id}`, ...attributes },
});

test('every sort order keeps its own list, and a changed reward shows in all of them', async () => {
  // A PATCH answers with the changed reward alone, so the lists can only show the change if the
  // store spreads it. The list is built anew for each request, so reversing it in place does not
  // affect the next answer.
  const { dispatch, getState } = createTestStore((request) => {
    if (request.startsWith('PATCH')) return { body: { data: record('1', { is_activated: true }) } };
    const list = [record('1'), record('2')];
    return { body: { data: request.includes('ordering=-name') ? list.reverse() : list } };
  });
  await dispatch(fetchFilteredBounties());
  await dispatch(fetchFilteredBounties({ ordering: '-name' }));

  // The filter '{}' is the default that fetchFilteredBounties sends, so this key matches its
  // lists; without an ordering the key has no sort suffix.
  const read = (ordering?: string): Bounty[] =>
    getFilteredBounties(getState(), assembleFilterKey('{}', ordering));
  expect(getFilteredBounties(getState()).map(({ id }) => id)).toEqual(['1', '2']);
  expect(read('-name').map(({ id }) => id)).toEqual(['2', '1']);

  // Reward 1 stands first in the default list and second in the one sorted by "-name", hence the
  // places 0 and 1 below.
  await dispatch(updateFilteredBounties('1', { is_activated: true }));
  expect([read()[0], read('-name')[1]]).toMatchObject([
    { id: '1', is_activated: true },
    { id: '1', is_activated: true },
  ]);
});

// The same two rewards come once in groups and once as a flat list. Each shape goes in by a
// request and then by setAllBounties, and both ways must find reward 2.
test.each([
  [{ in_shop: [{ id: '1' }], contest: [], partners: [{ id: '2', name: 'Strudel' }] }],
  [[{ id: '1' }, { id: '2', name: 'Strudel' }]],
])('a reward is found in whichever list of %j it stands', async (body) => {
  const { dispatch, getState } = createTestStore(() => ({ body }));
  await dispatch(fetchBounties());
  expect(findReward(getBounties(getState()), '2')?.name).toBe('Strudel');
  dispatch(setAllBounties(body));
  expect(findReward(getBounties(getState()), '2')?.name).toBe('Strudel');
});

test('points move on a loaded account only, and leave it as fresh as it was', () => {
  const { dispatch, getState } = createTestStore(() => undefined);
  // Nothing is loaded yet, so the 30 points must not create a balance.
  dispatch(increaseCrPoints(30));
  expect(getCustomerRelationship(getState())).not.toHaveProperty('points');

  dispatch(loaded({ points: 100 }, CUSTOMER_RELATIONSHIP_SCHEMA, '', { source: 'json' }));
  // The status is taken before the change, because a local change of points must not make the
  // account look newly loaded: 100 becomes 70 and the status stays equal.
  const before = getStatus(getCustomerRelationship(getState()));
  dispatch(decreaseCrPoints(30));
  const relationship = getCustomerRelationship(getState());
  expect(relationship.points).toBe(70);
  expect(getStatus(relationship)).toEqual(before);
});

// Choosing 1, 2 and 1 gives [1], then [2, 1], then [1, 2]: the shop moves and is not listed twice.
test('a shop that is chosen again moves to the front', () => {
  const anna = { id: 'anna' };
  const choose = (state: any, id: string) => reducer(state, addPreferredShop({ id }, anna));
  const state = ['1', '2', '1'].reduce(choose, undefined);
  expect(state?.userPreferredShops).toEqual({ anna: [{ id: '1' }, { id: '2' }] });
});
