/*
 * Checks that a redemption kept on the device is settled later, and only where the right member
 * can see it. Most cases go through restart, which stores an open redemption, sets up a store with
 * a stubbed backend and runs settleOpenRedemptions. The tests then move a fake clock on and
 * compare two places: getPaidReward for what is shown, and getOpenRedemptions for what is still
 * kept.
 */
import * as auth from '~/extensions/marivo.auth/app/state/selectors';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { loyaltyApi } from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { keepApp } from '~/extensions/trellik.state/app/getApp';
import type { App } from '~/platform/app-builder';
import { Alert } from '~/platform/kit';
import { getPaidReward } from '../../state/selectors';
import { createTestStore } from '../../testing/createTestStore';
import {
  forgetRedemption,
  getOpenRedemptions,
  type OpenRedemption,
  rememberRedemption,
} from './openRedemptions';
import { leaveOpenRedemptions, redeemReward, settleOpenRedemptions } from './redeemReward';

const PROMO = { id: 'promo', name: 'Code', reward_type: 3 };
const VOUCHER = { id: 'voucher', name: 'Voucher' };
/**
 * Two records of the same reward, so that a test can tell whether the latest one is taken.
 */
const CODES = [
  { id: 'old', created: '2024-01-01', bounty: PROMO, fetched_promo_codes: [{ code: 'A' }] },
  { id: 'new', created: '2024-02-01', bounty: PROMO, fetched_promo_codes: [{ code: 'B' }] },
];

// The fake clock also drives Date.now(), so sentAt and the deadline counted from it follow the
// advanced time.
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(Alert, 'alert').mockImplementation(() => undefined);
});
// A test may leave the app in the background, where canTell is false and the next test would be
// shown nothing.
afterEach(() => {
  device?.appState('active');
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * The count is the number of redemptions before this one was sent: with 1 here, a redeem_count of
 * 2 from the backend means that it went through.
 */
const sent = (reward: typeof VOUCHER, member?: string): OpenRedemption => ({
  order: { reward, way: 'inShop' },
  sentAt: Date.now(),
  count: 1,
  member,
});

/** The app starts again after it was closed in the middle of a redemption. */
async function restart(
  reward: typeof VOUCHER,
  backend: { hasRedeemed(): boolean },
  member?: string,
) {
  // redeem stores its entry before it sends the request, so this is what an app closed in between
  // leaves behind.
  await rememberRedemption(sent(reward, member));
  const { dispatch, getState } = createTestStore((request) => {
    if (request.includes('/promo-bounties/')) return { body: CODES };
    return { body: { in_shop: [{ ...reward, redeem_count: backend.hasRedeemed() ? 2 : 1 }] } };
  });
  // Resolves once the watching has been started, not once the outcome is known, so the clock has
  // to be advanced before the result is read.
  await dispatch(settleOpenRedemptions());
  return () => getPaidReward(getState());
}

test('a redemption that the end of the app has cut off brings its latest promo code', async () => {
  const getPaid = await restart(PROMO, { hasRedeemed: () => true });
  await jest.advanceTimersByTimeAsync(1000);
  expect(getPaid()?.codes?.id).toBe('new');
  expect(await getOpenRedemptions()).toEqual([]);
});

test('it is waited for as long as the backend may be working on it, and then forgotten', async () => {
  const getPaid = await restart(VOUCHER, { hasRedeemed: () => false });
  // The deadline is sentAt + ANSWER_TIMEOUT + LONGEST_WORK: not yet reached after 60 seconds, but
  // passed after 60 + 120 = 180.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await getOpenRedemptions()).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(120_000);
  expect(await getOpenRedemptions()).toEqual([]);
  expect(getPaid()).toBeUndefined();
});

test("the next member on a phone neither gets the last one's redemption nor takes it away", async () => {
  jest.spyOn(auth, 'getUser').mockReturnValue({ id: 'petra' } as UserRecord);
  const getPaid = await restart(VOUCHER, { hasRedeemed: () => true }, 'anna');
  await jest.advanceTimersByTimeAsync(1000);
  expect(getPaid()).toBeUndefined();

  // Same reward, different member: forgetting one entry must leave the other, so the reward alone
  // does not identify it.
  await rememberRedemption(sent(VOUCHER, 'petra'));
  await forgetRedemption(sent(VOUCHER, 'petra'));
  expect(await getOpenRedemptions('anna')).toHaveLength(1);
});

test('an answer from behind the app is told at the return, also when no list shows the reward', async () => {
  const { dispatch, getState } = createTestStore(() => ({ body: { in_shop: [] } }));
  keepApp({ props: {}, getStore: () => ({ dispatch, getState }) } as unknown as App);
  // The app leaves the foreground while the request runs, so settle keeps the answer with the
  // redemption instead of showing it.
  jest.spyOn(loyaltyApi, 'redeemBounty').mockImplementation(async () => {
    device?.appState('background');
    return { verdict: 'done', answer: {} };
  });
  dispatch(redeemReward({ reward: VOUCHER, way: 'inShop' }, () => undefined));
  await jest.advanceTimersByTimeAsync(1000);
  expect(getPaidReward(getState())).toBeUndefined();

  // The reward list is empty throughout, so what is shown now can only come from the kept answer.
  device?.appState('active');
  await dispatch(settleOpenRedemptions());
  await jest.advanceTimersByTimeAsync(1000);
  expect(getPaidReward(getState())?.reward).toEqual(VOUCHER);
  expect(await getOpenRedemptions()).toEqual([]);
});

// leaveOpenRedemptions has to stay the last case, because it clears a module flag that nothing
// sets again; a later test in this module would be shown nothing.
test.each([
  ['behind the app', () => device?.appState('background')],
  ['after the end of the login', () => jest.spyOn(auth, 'isSessionRefused').mockReturnValue(true)],
  ['when the app shows nothing any more', leaveOpenRedemptions],
])('what comes %s stays open until somebody sees it', async (_, hide) => {
  hide();
  const getPaid = await restart(VOUCHER, { hasRedeemed: () => true });
  await jest.advanceTimersByTimeAsync(1000);
  expect(getPaid()).toBeUndefined();
  expect(await getOpenRedemptions()).toHaveLength(1);
});
