/*
 * Stores readable and unreadable redemptions together and checks that just the readable ones come
 * back.
 */
import storage from '~/platform/device/storage';
import { getOpenRedemptions } from './openRedemptions';

test('what another release has stored in another shape stops no other redemption', async () => {
  const readable = { order: { reward: { id: 'voucher' }, way: 'inShop' }, sentAt: 1, count: 0 };
  const { order, sentAt, count } = readable;
  // In turn: no record at all, a reward under another name, no count and no time.
  const others = [
    null,
    { order: { bounty: order.reward, way: 'inShop' }, sentAt, count },
    // Without these it would pass for a paid one, or be asked for without end.
    { order, sentAt },
    { order, count },
  ];
  // A count of null is a valid answer, unlike a missing one.
  const uncounted = { ...readable, order: { reward: { id: 'other' }, way: 'direct' }, count: null };
  const stored = JSON.stringify([...others, readable, uncounted]);
  // Has to come before the first read, whose result is kept in memory.
  await storage.setItem('marivo.loyalty.openRedemptions', stored);
  expect(await getOpenRedemptions()).toEqual([readable, uncounted]);
});
