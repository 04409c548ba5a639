/*
 * Puts a paid reward with promo codes into the store and renders the layer on top of it. The codes
 * carry no bounty of their own, so the name Kochkurs can only come from the reward handed over
 * beside them.
 */
import { render, screen } from '@testing-library/react-native';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import type { PromoRecord } from '../../state/types';
import { createAppStore } from '../../testing/createAppStore';
import { PaidRewardLayer } from './PaidRewardLayer';
import { showPaidReward } from './paidReward';

test('promo codes show also when the answer leaves out their reward', () => {
  const store = createAppStore();
  const codes = { id: '1', fetched_promo_codes: [{ code: 'BROT-77' }] } as PromoRecord;
  store.dispatch(showPaidReward({ reward: { id: '7', name: 'Kochkurs' }, codes }));
  render(<PaidRewardLayer />, { wrapper: withStore(store) });
  expect(screen.getByText('BROT-77')).toBeTruthy();
  expect(screen.getByText('Kochkurs')).toBeTruthy();
});
