/*
 * Checks everything that moves points: rewards, coupons, receipts, transfers and invitations. Most
 * tests send a request with `post` and then read the balance anew with `account`, so they compare
 * the answer with what was really booked. The sums start from 1240 points for anna and 300 for
 * petra, so no booking may carry over from one test to the next.
 */
import { testServer } from '~/backend/testing/testServer';

const { ask } = testServer();

const post = (path: string, body: unknown, as = 'anna') => ask(path, { method: 'POST', as, body });
const account = async (as = 'anna') =>
  (await ask('/customer-relationships/client/101/', { as })).body;

it('shows a history that adds up to the balance', async () => {
  const { body } = await ask('/customer-relationships/101/activity-feed/', { as: 'anna' });
  const entries = body.data.map(({ attributes }: any) => attributes);
  // Follows the rule of `balanceOf`: entries of a pool or a single shop don't count towards the
  // general balance, and the sign comes from the class.
  const sum = entries
    .filter((entry: any) => !entry.point_pool_type && !entry.customer_relationship.shop)
    .reduce((total: number, { activity_class: kind, points }: any) => {
      if (kind === 2) return total;
      return kind === 0 ? total + points : total - points;
    }, 0);
  // Counted before the filter, so pool and shop entries are among the 27.
  expect(entries).toHaveLength(27);
  expect(sum).toBe(1240);
  expect(await account()).toMatchObject({ points: 1240 });
});

it('takes the points of a reward once and keeps count', async () => {
  // Two at 100 points each take 1240 down to 1040.
  const answer = await post('/clients/7/bounties/redeem/', { bounty_id: '1001', quantity: 2 });
  expect(answer.body).toMatchObject({ success: true, promo_code: '' });
  expect((await account()).points).toBe(1040);
  // Three a week: one before, two now.
  const again = await post('/clients/7/bounties/redeem/', { bounty_id: '1001' });
  // A refused redemption is still delivered with status 200; only `success` and the code tell it
  // from a good one.
  expect(again).toMatchObject({
    status: 200,
    body: { success: false, code: 'BOUNTY_NOT_REDEEMABLE' },
  });
  expect((await account()).points).toBe(1040);
});

it('hands out promo codes on redemption and on activation', async () => {
  const redeemed = await post('/clients/7/bounties/redeem/', { bounty_id: '1003' });
  const activated = await post('/clients/7/bounties/activate/', { bounty_id: '1004' });
  expect(redeemed.body.promo_code).toBeTruthy();
  // Redeeming returns the code itself, while activating returns the reward with its codes and the
  // lists of rewards along with it.
  expect(activated.body.activated_bounty.activated_promo_codes).toHaveLength(1);
  expect(activated.body.bounties.in_shop.length).toBeGreaterThan(30);
  const own = (path: string) => ask(`/customer-relationships/${path}/`, { as: 'anna' });
  expect((await own('promo-bounties')).body).toHaveLength(2);
  // Three after a single activation, so the list also holds what anna had activated before.
  expect((await own('activated-promo-bounties')).body).toHaveLength(3);
});

// Each kind of coupon reports its points under a name of its own: general, shop or pool. Refused
// coupons come with status 200 too.
it.each([
  ['BROT10', { success: true, loyalty_points: 10 }],
  ['FILIALE', { success: true, shop_points: 5, shop: { value: 201 } }],
  ['STEMPEL', { success: true, point_pool_points: 1, point_pool: { type: 'SC' } }],
  ['LIMIT', { success: false, code: 'COUPON_THROTTLE_LIMIT_REACHED', wait: 90061 }],
  ['GIBTSNICHT', { success: false, code: 'COUPON_DOES_NOT_EXIST' }],
])('answers the coupon %s', async (code, answer) => {
  expect(await post('/clients/7/redeem/?without_bounties=true', { code })).toMatchObject({
    status: 200,
    body: answer,
  });
});

it('counts a receipt for the member and the shop, but only once', async () => {
  const receipt =
    '_R1-AT1_K202_1001_2024-05-02T08:15:00_4,20_0,00_0,00_0,00_0,00_Zm9v_1a2b_YmFy_c2ln';
  const { body } = await post('/clients/7/rksv-redeem/', { receipt });
  expect(body).toMatchObject({ success: true, loyalty_points: 42, shop: { value: 202 } });
  // The receipt is for 4,20 euros and brings ten points a euro, so 1240 becomes 1282.
  expect((await account()).points).toBe(1282);
  const info = await ask(`/receipt/info/${body.rksv_bon_id}/`, { as: 'anna' });
  // The image is a path on the same server and has to load without a member.
  expect((await ask(info.body.image)).status).toBe(200);
  const again = await post('/clients/7/rksv-redeem/', { receipt });
  expect(again.body.code).toBe('ALREADY_REDEEMED');
});

it('moves points from one member to another', async () => {
  const path = '/customer-relationships/u2u-transfer/';
  const send = (points: number) => post(path, { points, transfer_type: 'SEND_POINTS' });
  // 1200 is less than the 1240 she has and is refused all the same, so a transfer must leave more
  // than 40 points behind. Sending 100 leaves 1140 and goes through.
  expect(await send(1200)).toMatchObject({
    status: 400,
    body: { data: { code: 'NOT_ENOUGH_REMAINING_POINTS' } },
  });
  const { id } = (await send(100)).body.data;
  const take = (as: string) =>
    ask(`${path}${id}/`, { method: 'PATCH', as, body: { status: 'REDEEMED' } });
  // The sender tries first: her refusal must not use up the transfer, or petra could no longer
  // take it.
  expect((await take('anna')).body.code).toBe('CANNOT_REDEEM_OWN_SEND_POINTS');
  expect((await take('petra')).body).toEqual({ status: 'REDEEMED', points: 100 });
  expect((await take('petra')).body.code).toBe('ALREADY_REDEEMED');
  // 1240 less 100 for anna, 300 and 100 for petra; the refused attempts have moved nothing.
  expect([(await account()).points, (await account('petra')).points]).toEqual([1140, 400]);
});

it('rewards both sides of an invitation', async () => {
  const redeem = (code: string) =>
    post('/clients/7/invite-code-redeem/', { invite_code: code }, 'nora');
  // An invalid code must not cost nora her one chance, so it comes before the good one. After that
  // even another member's code is refused, with a different answer.
  expect((await redeem('NORA15')).body.code).toBe('INVITE_CODE_INVALID');
  expect((await redeem('PETRA1')).body).toEqual({ success: true, points: 100 });
  expect((await redeem('ANNA12')).body.code).toBe('CANNOT_REDEEM_INVITE_CODE');
  // Nora starts from 0 and petra from 300, and each gets 100.
  expect([(await account('nora')).points, (await account('petra')).points]).toEqual([100, 400]);
});
