/*
 * Checks how a redemption noted in this run of the app is merged with the count in the stored
 * list. The higher one wins: a noted 0 + 1 beats a listed 0 and gives 1, while a listed 2 stays 2.
 * A quantity of two is noted as null, so getLast drops the reward and its count is undefined.
 */
import { setAllBounties } from '../state/actions';
import { createAppStore } from '../testing/createAppStore';
import { findReward } from './findReward';
import { countRedemptions, noteRedemption, rewardList } from './rewardList';

test.each([
  ['an old list lacks', 1, 0, 1],
  ['the list has already', 1, 2, 2],
  // Some backends count the order, some each of them.
  ['was for two, in an old list', 2, 0, undefined],
])('the count after a redemption that %s', (name, quantity, listed, count) => {
  const reward = { id: name, name, redeem_count: listed };
  const store = createAppStore({ token: 'a' });
  store.dispatch(setAllBounties({ in_shop: [reward], contest: [] }));
  noteRedemption(reward, 0, quantity);
  expect(countRedemptions(findReward(rewardList.getLast?.(store.getState()), name))).toBe(count);
});
