/*
 * Redeems rewards while answers get lost, come late or meet an app that is not in front, and
 * checks that the member pays once and hears of the result once. Faults on the redeem request set
 * the timing, pushes with a reward's id open its screen, and the points or alerts at the end show
 * the outcome. A fault has to be set before the button is pressed, and the app may be sent behind
 * only after the request has left.
 */
import { wait } from '../hands';
import { findRequest, startAsMember } from '../member';
import type { Phone, Scenarios } from '../types';

/** The member leaves while the order is under way, and the system ends the app after its answer. */
async function endBehind(phone: Phone) {
  // Waiting for the request first makes sure that the order is out before the app goes behind.
  await findRequest(phone, 'POST', '/bounties/redeem/');
  phone.turn('background');
  await phone.until(() => !phone.isLoading(), 'the answer');
  await wait(500); // the app reads it, if it still can
  // Six minutes, 360,000 ms, pass on the phone's clock without a real wait.
  phone.pass(6 * 60_000); // longer than a voucher lasts
  await phone.restart();
}

export default {
  async 'a reward is paid for once, though the connection breaks before the answer'(phone) {
    await startAsMember(phone);
    await phone.restart({
      message: { messageId: '1', data: { open_type: 'reward_details', reward_id: '1001' } },
    });
    await phone.see('reward.action');
    await wait(1500); // what lies over a push's target closes first, and no member is faster
    await phone.press('reward.action');
    // The backend gets the order, but its answer is lost once; a second try would be answered.
    await phone.control('faults', [{ path: '/clients/*/bounties/redeem/', lost: true, times: 1 }]);
    await phone.press('reward.redeem');
    await phone.answerAlert('Einlösen');
    await phone.press('voucher.later');
    await phone.restart();
    await phone.press('tabBarItem.Tesmar Club');
    // Read after a restart, so the balance does not come from a screen that was open during the
    // order. A second payment would have lowered it further.
    await phone.see('1140 Punkte');
  },

  async 'what was paid for behind the app is told at its next start'(phone) {
    await startAsMember(phone);
    const open = async (id: string) => {
      phone.tapPush({ data: { open_type: 'reward_details', reward_id: id } });
      await phone.press('reward.action');
      await phone.press('reward.redeem');
    };
    // Nothing but the answer tells of it where nobody counts redemptions.
    await phone.control('faults', [
      { path: '/clients/*/bounties/redeem/', delay: 2000, otherWords: true },
      { path: '/api/*', otherWords: true },
    ]);
    await open('1001');
    await phone.answerAlert('Einlösen');
    await endBehind(phone);
    await phone.press('voucher.later'); // it still runs

    // This reward has no question to confirm, unlike the one before, so the order leaves at once.
    await open('1008');
    await endBehind(phone);
    await phone.answerAlert('OK');
    // One more start has to stay silent, as the alert was already answered.
    await phone.restart();
    await phone.press('tabBarItem.Tesmar Club');
    // This is 400 points below the 1140 that are left in the scenario above after reward 1001
    // alone.
    await phone.see('740 Punkte');
    if (phone.alert) throw new Error(`"${phone.alert.title}" has come once more`);
  },

  async 'of two rewards by post each is told, in the same words'(phone) {
    await startAsMember(phone);
    // Both orders share time and member and differ in the reward's id alone. Since the name is the
    // same, too, nothing but the id tells them apart.
    const sent = { sentAt: Date.now() - 5000, count: -1, member: 'anna' };
    const open = ['1008', '1009'].map((id) => ({
      ...sent,
      order: { reward: { id, name: 'Prämie' }, way: 'byPost' },
    }));
    // Written straight into the store, so the restart finds two orders that look as if an earlier
    // run had left them open.
    phone.disk.store.set('marivo.loyalty.openRedemptions', JSON.stringify(open));
    await phone.restart();
    // One answer for each order: if equal words were merged into one alert, the second turn would
    // find none.
    for (const _ of open) await phone.answerAlert('OK');
  },
} satisfies Scenarios;

export const ios = {
  async 'a voucher whose answer came below the control centre needs no network any more'(phone) {
    await startAsMember(phone);
    await phone.control('faults', [{ path: '/clients/*/bounties/redeem/', delay: 2000 }]);
    phone.tapPush({ data: { open_type: 'reward_details', reward_id: '1001' } });
    await phone.press('reward.action');
    await phone.press('reward.redeem');
    await phone.answerAlert('Einlösen');
    await findRequest(phone, 'POST', '/bounties/redeem/');
    // Inactive is less than the background: the app is covered but keeps running, so it can read
    // the answer now.
    phone.turn('inactive');
    await phone.until(() => !phone.isLoading(), 'the answer');
    await wait(500); // the app reads it
    // The network goes before the app is active again, so the voucher can only come from the
    // answer already read.
    phone.device.isOnline = false;
    phone.turn('active');
    await phone.see('Gutschein: Frühstückskipferl');
  },
} satisfies Scenarios;
