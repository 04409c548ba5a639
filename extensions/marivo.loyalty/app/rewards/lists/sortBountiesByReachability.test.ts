/*
 * Checks how rewards are ordered by what the member still lacks.
 */
import type { Bounty } from '../../state/types';
import { sortBountiesByReachability } from './sortBountiesByReachability';

const reward = (id: string, fields: Partial<Bounty> = {}): Bounty => ({ id, name: id, ...fields });

test('the nearest rewards come first, in their order, without used ones', () => {
  const sorted = sortBountiesByReachability([
    reward('half', { needed_points: 100, cr_points: 50 }),
    reward('used', { single_use: true, redeem_count: 1, is_redeemable: true }),
    reward('free', { needed_points: 0 }),
    reward('near', { needed_points: 100, cr_points: 90 }),
    reward('ready', { needed_points: 100, is_redeemable: true }),
  ]);
  // 'free' and 'ready' keep their input order, then come 90 and 50 of 100 points; 'used' is
  // dropped although it is marked redeemable.
  expect(sorted.map(({ id }) => id)).toEqual(['free', 'ready', 'near', 'half']);
});
