import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Alert } from '~/platform/kit';
import { getPaidReward } from '../../state/selectors';
import { createTestStore } from '../../testing/createTestStore';
import { de } from '../../translations/de';
import type { Order } from './order';
import { redeemReward } from './redeemReward';

const PROMO = { id: 'promo', name: 'Code', reward_type: 3, redeem_count: 1 };
const VOUCHER = { id: 'voucher', name: 'Voucher', redeem_count: 0 };
const PARCEL = { id: 'parcel', name: 'Parcel', redeem_count: 4 };
const CODES = [
  { id: 'old', created: '2024-01-01', bounty: PROMO, fetched_promo_codes: [{ code: 'A' }] },
  { id: 'new', created: '2024-02-01', bounty: PROMO, fetched_promo_codes: [{ code: 'B' }] },
];

const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);
beforeEach(() => {
  jest.useFakeTimers();
  alert.mockClear();
  I18n.store({ de });
  I18n.locale = 'de';
});
afterEach(() => jest.useRealTimers());

/** A backend that takes redemptions or not, and answers them with a proxy's page. */
function start(isTaken: boolean) {
  const count = (reward: { redeem_count: number }) => ({
    ...reward,
    redeem_count: reward.redeem_count + (isTaken ? 1 : 0),
  });
  return createTestStore((request) => {
    if (request.includes('/redeem/')) return { status: 502, body: undefined };
    if (request.includes('/promo-bounties/')) return { body: CODES };
    return { body: { in_shop: [count(PROMO), count(PARCEL)] } };
  });
}

const redeem = async (order: Order, isTaken: boolean) => {
  const { dispatch, getState, requests } = start(isTaken);
  const isRedeemed = await dispatch(redeemReward(order, () => undefined));
  return { isRedeemed, codes: getPaidReward(getState())?.codes, requests };
};

test('a redemption without an answer brings its latest promo code', async () => {
  const { isRedeemed, codes } = await redeem({ reward: PROMO, way: 'inShop' }, true);
  expect({ isRedeemed, id: codes?.id }).toEqual({ isRedeemed: true, id: 'new' });
  expect(alert).not.toHaveBeenCalled();
});

test('a parcel is on its way although the answer was lost; else nobody can say', async () => {
  const order: Order = { reward: PARCEL, way: 'byPost' };
  expect((await redeem(order, false)).isRedeemed).toBe(false);
  expect(alert).toHaveBeenLastCalledWith('Keine Antwort', expect.any(String));
  // The next press finds out first, and sends no second order.
  const { isRedeemed, requests } = await redeem(order, true);
  expect(isRedeemed).toBe(true);
  expect(requests.some((request) => request.includes('/redeem/'))).toBe(false);
});

test('a backend that is down for a while is asked until it tells what became of the order', async () => {
  let isDown = true;
  const { dispatch, getState } = createTestStore((request) => {
    if (isDown || request.includes('/redeem/')) return { status: 500, body: undefined };
    return { body: { in_shop: [{ ...VOUCHER, redeem_count: 1 }] } };
  });
  await dispatch(redeemReward({ reward: VOUCHER, way: 'inShop' }, () => undefined));
  await jest.advanceTimersByTimeAsync(20_000);
  expect(getPaidReward(getState())).toBeUndefined();
  isDown = false;
  await jest.advanceTimersByTimeAsync(10_000);
  expect(getPaidReward(getState())?.reward.id).toBe('voucher');
});
