/*
 * Checks that alerts of the app survive whatever comes over them: further pushes, a stay in the
 * background, a lost activity or a restart. The scenarios raise alerts by pushes or by redeeming a
 * reward, then answer them by their buttons and compare which one shows next. `phone.alert` holds
 * the one that is open, so the order of the waits is the order a member would see. Where the app
 * has to start anew, the restart is awaited after the alerts have been answered.
 */
import { wait } from '../hands';
import { findRequest, startAsMember } from '../member';
import type { Phone, Scenarios } from '../types';

/**
 * The data names a message, so 'Anzeigen' leads to its detail screen. Pushes below without such
 * data are merely closed.
 */
const news = {
  notification: { title: 'Frische Krapfen', body: 'Jetzt' },
  data: { open_type: 'message_details', server_message_id: 'm-1' },
};

/** An outcome that a member has to confirm, on a screen that leaves with it. */
async function orderBag(phone: Phone) {
  // Tapping a push for the reward goes straight to its screen, without a way through the tabs.
  phone.tapPush({ data: { open_type: 'reward_details', reward_id: '1008' } });
  await phone.press('reward.action');
  await phone.press('reward.redeem');
}
const bagIsOnItsWay = 'Dein Brotsackerl ist in den nächsten Tagen bei dir.';

export default {
  async 'pushes that arrive over an outcome leave it to be confirmed'(phone) {
    // A second after the outcome, the question for a rating would lie over all.
    const ratings = { prompt_after_reward_redeem: false };
    const patch = { extensions: { 'appstore-ratings': ratings } };
    await phone.control('settings', { patch });
    await startAsMember(phone);
    await orderBag(phone);
    await phone.until(() => phone.alert?.message === bagIsOnItsWay, 'the outcome');
    phone.push(news);
    await phone.until(() => phone.alert?.title === 'Frische Krapfen', 'the push');
    phone.push({ notification: { title: 'Frisches Brot' } });
    await phone.until(() => phone.alert?.title === 'Frisches Brot', 'the next push');
    // The newest alert lies on top. Closing it brings back the push before it, and answering that
    // one brings back the outcome, which has been waiting since the start.
    await phone.answerAlert('Schließen');
    await phone.until(() => phone.alert?.title === 'Frische Krapfen', 'the first push');
    await phone.answerAlert('Anzeigen');
    await phone.until(() => phone.alert?.message === bagIsOnItsWay, 'the outcome once more');
    await phone.answerAlert('OK');
    // 'Anzeigen' was pressed before the outcome was confirmed, and its screen must still open
    // afterwards.
    await phone.see('screen.MessageDetail');
    await phone.goBack();
    await phone.miss('screen.MessageDetail');
    // With the message closed, the reward screen must be gone too, since it leaves with its
    // confirmed outcome.
    await phone.miss('reward.redeem');
    if (phone.alert) throw new Error(`"${phone.alert.title}" has come once more`);
  },

  async 'an outcome that arrives while the app is behind is told at the return'(phone) {
    await startAsMember(phone);
    // Two seconds of delay leave time to put the app behind before the answer comes.
    await phone.control('faults', [{ path: '/clients/*/bounties/redeem/', delay: 2000 }]);
    await orderBag(phone);
    // The request has to be on its way before the app goes behind; otherwise this would test an
    // order that was never sent.
    await findRequest(phone, 'POST', '/bounties/redeem/');
    await phone.away(async () => {
      await phone.until(() => !phone.isLoading(), 'the answer');
      await wait(500); // the app reads it
    });
    await phone.until(() => phone.alert?.message === bagIsOnItsWay, 'the outcome');
    await phone.answerAlert('OK');
    await phone.miss('reward.redeem');
  },

  async 'two alerts from behind the app are told one after the other'(phone) {
    await startAsMember(phone);
    await phone.away(async () => {
      phone.push(news);
      phone.push({ notification: { title: 'Frisches Brot' } });
      await wait(200);
    });
    // The later push is told first, as it is when both arrive in front of the member.
    for (const title of ['Frisches Brot', 'Frische Krapfen']) {
      await phone.until(() => phone.alert?.title === title, title);
      await phone.answerAlert('Schließen');
    }
    if (phone.alert) throw new Error(`"${phone.alert.title}" has come once more`);
  },

  async 'after a journey the app starts anew once the open alert is answered'(phone) {
    await startAsMember(phone);
    phone.push(news);
    await phone.until(() => phone.alert, 'the push');
    await phone.away(() => {
      // Two hours pass and the time zone changes, which calls for a new start. The open alert has
      // to hold it back until it is answered.
      phone.pass(2 * 3_600_000);
      phone.device.timeZone = 'Europe/Lisbon';
    });
    await wait(500);
    await phone.answerAlert('Anzeigen');
    await phone.untilRestarted();
    // The message chosen before the restart has to be open after it.
    await phone.see('screen.MessageDetail');
  },

  async 'a login that has ended leads out, also with a push below the news of it'(phone) {
    await startAsMember(phone);
    const { url, headers } = await findRequest(phone, 'GET', '/users/profile/');
    // Ends the login on the server with the app's own headers, without the app's knowledge: the
    // path from /users/ on becomes /users/logout/. The app learns of it by its next request.
    await phone.send('POST', url.replace(/\/users\/.*/, '/users/logout/'), headers);
    phone.push({ notification: { title: 'Frisches Brot' } }); // the app asks for its message
    await phone.until(() => phone.alert?.title === 'Sitzung abgelaufen', 'the end of the login');
    await phone.answerAlert('OK');
    if (phone.os === 'ios') await phone.answerAlert('Schließen'); // still open below
    await phone.untilRestarted();
    await phone.see('Hier einloggen');
  },

  async 'an alert whose activity or scene has ended comes again before the app starts anew'(phone) {
    await startAsMember(phone);
    phone.push(news);
    await phone.until(() => phone.alert, 'the push');
    // The alert goes with the old activity, so the answer below succeeds only if the app shows it
    // again.
    await phone.reopen();
    await phone.answerAlert('Schließen');
    await phone.untilRestarted();
    await phone.see('tabBarItem.Mehr');
  },
} satisfies Scenarios;
