/*
 * Starts, restarts and reopens the app in many ways and checks where it arrives. A start can carry
 * a message or a link, and its target must open once, even if a login, an update or a restart
 * comes between. Other scenarios start without a network, with an outdated app, with a broken
 * keychain or in another time zone. Those in `android` deal with activities that end while the
 * script lives on, with Recents and with starts in the background. Where the app restarts by
 * itself, `phone.untilRestarted()` has to come before the next check, which could otherwise still
 * meet the old screen.
 */
import type { Device } from '../device';
import { wait } from '../hands';
import { findRequest, logIn, openMenu, startAsGuest, startAsMember, toLink } from '../member';
import type { View } from '../native/tree';
import type { Launch, Phone, Scenarios } from '../types';

const reward = { open_type: 'reward_details', reward_id: '1002' };
const inbox = { open_type: 'message_details' };

/** On phones the push or link is known long before the first answer of the server. */
const slowDown = (phone: Phone) => phone.control('faults', [{ path: '*', delay: 300 }]);

export default {
  async 'a tapped push and a link start the app with their target'(phone) {
    await startAsMember(phone);
    await slowDown(phone);
    await phone.restart({ message: { messageId: '1', data: reward } });
    await phone.see('reward.details');

    await phone.restart({ link: toLink(phone, reward) });
    await phone.see('reward.details');
  },

  async 'what started the app opens once, and not again after a restart for other colours'(phone) {
    await startAsMember(phone);
    // Expects the target to be open: it goes back from it, changes the colours and lets the app
    // restart. Each theme passed in differs from the one before, so there is something to change.
    const restartIn = async (theme: string) => {
      await phone.goBack();
      await openMenu(phone, 'Schaufenster', 'App', 'Farben', theme);
      await phone.answerAlert('Neu starten');
      await phone.untilRestarted();
      await phone.see('tabBarItem.Mehr');
      // The system's own picture comes only once.
      if (!phone.views.hasDrawn('splash')) throw new Error('The restart shows an empty screen');
      await phone.miss('splash');
      // A target that opens again would do so a little after the tab bar, so one look right away
      // would prove nothing.
      await wait(1000);
      if (phone.findAll('reward.details').length > 0) throw new Error('The target is back');
    };
    await slowDown(phone);
    await phone.restart({ link: toLink(phone, reward) });
    await phone.see('reward.details');
    if (phone.views.hasDrawn('splash')) throw new Error('A broken update would count as good');
    await restartIn('Tesmar bei Nacht');
    // The same target comes three ways: by a link that starts the app, by a link while it runs,
    // and by a push tapped while it is away. A restart follows each.
    await phone.open(toLink(phone, reward));
    await phone.see('reward.details');
    await restartIn('Tesmar');
    await phone.away(() => phone.tapPush({ messageId: '1', data: reward }));
    await phone.see('reward.details');
    // A later push without a target. Closing its alert must not bring back what message 1 has
    // opened.
    phone.push({ messageId: '2', notification: { title: 'Neu' }, data: {} });
    await phone.answerAlert('Schließen');
    await restartIn('Tesmar bei Nacht');
  },

  async 'what ends the app as it opens does so once'(phone) {
    // Restarts as soon as the target shows, with no `away` before it. The app must therefore have
    // noted the opening already and can't leave that to its next trip to the background.
    const endAtTarget = async () => {
      await phone.see('reward.details');
      await phone.restart();
      await phone.see('tabBarItem.Mehr');
      await wait(1000);
      if (phone.findAll('reward.details').length > 0) throw new Error('It has opened again');
    };
    await startAsGuest(phone, { link: toLink(phone, reward) });
    await logIn(phone);
    await phone.press('Später');
    await endAtTarget();

    await phone.away(() => phone.tapPush({ messageId: '1', data: reward }));
    await phone.see('reward.details');
    // Two hours away and another time zone make the app restart by itself while the target of the
    // push is open. That restart, and the one in `endAtTarget`, must not open it again.
    await phone.away(() => {
      phone.pass(2 * 3_600_000);
      phone.device.timeZone = 'Europe/Lisbon';
    });
    await phone.untilRestarted();
    await endAtTarget();
  },
  async 'a guest who tapped a push sees its target after the login'(phone) {
    await startAsGuest(phone, { message: { messageId: '1', data: reward } });
    await logIn(phone);
    await phone.press('Später');
    await phone.see('reward.details');
  },

  async 'without a network the app says so, and has the member back as soon as there is one'(
    phone,
  ) {
    // The network returns while the app is in the background, so the app can find out at its
    // return.
    const comeBack = () =>
      phone.away(() => {
        phone.device.isOnline = true;
      });
    await startAsMember(phone);
    await phone.see('Anna Berger');
    // Two ways back to a network: behind the app, and by `reconnect` while it stays in front. Each
    // round goes offline and restarts first, so the member isn't simply left over from the round
    // before.
    for (const connect of [comeBack, () => phone.reconnect()]) {
      phone.device.isOnline = false;
      await phone.restart();
      await phone.press('tabBarItem.Tesmar Club');
      await phone.see('Internetverbindung benötigt');
      await connect();
      await phone.see('Anna Berger');
    }
  },

  async 'an app that is too old leads to the store, and nowhere else'(phone) {
    await phone.control('settings', { profile: 'outdated' });
    await phone.start();
    await phone.see('Zum Update');
    if (phone.os === 'android') {
      // The way back must lead out of the app and not to a screen behind the notice.
      await phone.back();
      await phone.back();
      await phone.until(() => phone.left.includes('home'), 'the home screen');
    }
    await phone.press('Zum Update');
    await phone.until(() => phone.left.some((url) => url.endsWith('/store.html')), 'the store');
  },

  async 'a newer script is offered, and the app starts with it at what was tapped'(phone) {
    await startAsMember(phone);
    phone.device.hasUpdates = true;
    // Pairs a way of starting with a kind of update: a push with a script that has an id, a link
    // with the script of the store.
    const tapped: [target: string, how: Launch, update: Device['update']][] = [
      ['screen.MessageList', { message: { messageId: '1', data: inbox } }, { id: 'newer' }],
      ['reward.details', { link: toLink(phone, reward) }, 'the script of the store'],
    ];
    for (const [target, how, update] of tapped) {
      await phone.away(); // saves that the last target has been opened
      phone.device.update = update;
      await phone.restart(how);
      // The target shows under the old script before the update is accepted. It must show again
      // after the restart, although it has been opened once.
      await phone.see(target);
      await phone.answerAlert('Ja');
      // Taken away before the app is up again, so that the new start finds no further update to
      // offer.
      phone.device.update = null;
      await phone.untilRestarted();
      await phone.see(target);
      // The target alone would also show after an ordinary restart, so the reason of the last one
      // is checked too.
      if (phone.restarts.at(-1) !== 'update') throw new Error('The old script has started again');
    }
  },

  async 'after a journey the app shows the time of the new place, and forgets no order for it'(
    phone,
  ) {
    // Lets two hours pass in the background and then sets the zone, so the app meets both at its
    // return.
    const travel = (timeZone: string) =>
      phone.away(() => {
        phone.pass(2 * 3_600_000);
        phone.device.timeZone = timeZone;
      });
    // Compares only the end of a text, since the time follows other words or a date.
    const see = (time: string) =>
      phone.until(() => phone.texts().some((text) => text.endsWith(time)), `a message of ${time}`);
    await startAsMember(phone);
    await openMenu(phone, 'Schaufenster', 'Club', 'Vitrine', 'Punkte versenden');
    await phone.press('sendPoints.send');
    // The question whether to send is open during this trip and is answered after it, so the app
    // mustn't have restarted and lost it.
    await travel('Europe/Lisbon');
    await phone.until(() => !phone.isLoading(), 'the list of links');
    const path = '*/u2u-transfer/';
    // The answer to the order is lost once, and the first look at the list fails with 500. For a
    // while the app can't know whether the order has arrived.
    await phone.control('faults', [
      { method: 'POST', path, lost: true, times: 1 },
      { method: 'GET', path, status: 500, times: 1 },
    ]);
    await phone.answerAlert('Fortfahren'); // an order, which the new start must not cut off
    await phone.answerAlert('OK');
    // The zone stays the same this time; the trip gives the app time and a return at which to look
    // for the order again.
    await travel('Europe/Lisbon');
    await phone.until(() => phone.alert?.title === 'Angekommen', 'word of the order');
    await phone.answerAlert('OK');

    await phone.restart({ message: { messageId: '1', data: inbox } });
    // Vienna is an hour ahead of Lisbon, so the same message reads 17:00:00 here and 18:00:00
    // after the next trip. The message stays open during that trip and has to be there again after
    // the restart.
    await see('17:00:00');
    await travel('Europe/Vienna');
    await phone.untilRestarted();
    await see('18:00:00');
  },

  async 'a broken keychain and a missing push service still let members in'(phone) {
    phone.device.isKeychainBroken = true;
    phone.device.hasPushService = false;
    await startAsMember(phone);
    await phone.see('Anna Berger');
    // What the keychain can't keep is gone after a restart: the member got in before, but now has
    // to log in again.
    await phone.restart();
    await phone.see('Hier einloggen');
  },
} satisfies Scenarios;

/** Leaves the app and opens it again, while Android keeps its script. */
const leaveAndReturn = (isEarly: boolean) => async (phone: Phone) => {
  // Opens the app again, by its icon if `how` is left out, and waits for the new start that each
  // reopening must bring.
  const reopen = async (how?: Launch) => {
    await phone.reopen({ isEarly, ...how });
    await phone.untilRestarted();
  };
  await startAsGuest(phone);
  await phone.see('Hier einloggen');
  // Reward 1001 replaces the 1002 of `reward`, so the targets opened further down can't be
  // mistaken for this one.
  await reopen({ message: { messageId: '1', data: { ...reward, reward_id: '1001' } } });
  await logIn(phone);
  await phone.press('Später');

  // Nothing but the answer tells of the order where nobody counts redemptions.
  await phone.control('faults', [
    { path: '/clients/*/bounties/redeem/', delay: 2000, otherWords: true },
    { path: '/api/*', otherWords: true },
  ]);
  await phone.press('reward.action');
  await phone.press('reward.redeem');
  await phone.answerAlert('Einlösen');
  await findRequest(phone, 'POST', '/bounties/redeem/');
  await wait(500); // until it has reached the backend
  // The answer takes 2000 ms and only about 500 have passed, so the app starts anew while the
  // order is under way. The voucher must appear all the same.
  await reopen();
  await phone.press('voucher.later');
  await phone.see('Anna Berger');

  await reopen({ message: { messageId: '2', data: reward } });
  await phone.see('reward.details');
  await reopen({ link: toLink(phone, reward) });
  await phone.see('reward.details');
  // The app was reopened four times: with message 1, during the order, with message 2 and with the
  // link. More than four restarts mean that one of them took several.
  if (phone.restarts.length > 4) throw new Error('One start was not enough');
};

export const android = {
  'the app starts anew after its activity has ended': leaveAndReturn(false),
  'the app starts anew while its last activity is ending': leaveAndReturn(true),

  async 'an app in Recents opens what was tapped last, and nothing old by its icon'(phone) {
    await startAsMember(phone);
    // Three starts in a row: a link, a push, then the icon alone. The push must win over the older
    // link, and the icon must bring back neither.
    await phone.restart({ link: toLink(phone, reward) });
    await phone.see('reward.details');
    await phone.restart({ message: { messageId: '1', data: inbox } });
    await phone.see('screen.MessageList');
    await phone.restart();
    await phone.see('tabBarItem.Mehr');
    await wait(1000);
    if (phone.findAll('reward.details').length > 0) throw new Error('The old link is back');
  },

  async 'an app that was started for a push opens with what holds now'(phone) {
    await startAsMember(phone);
    // Starts the script for a push without an activity. The points change on the server and five
    // minutes pass before one opens, so 7777 can't come from what was loaded at the start.
    await phone.restart({ isHeadless: true });
    await phone.pushBehind({ notification: { title: 'Neu' }, data: {} });
    await phone.control('member/anna', { points: 7777 });
    phone.pass(5 * 60_000);
    await phone.openActivity();
    await phone.press('tabBarItem.Tesmar Club');
    await phone.see('7777 Punkte');

    // Sheets stay clear of the system's bars, which had no size while there was no activity.
    await openMenu(phone, 'Profil');
    await phone.press('account.button.editProfile');
    await phone.press('Foto aufnehmen');
    // `see` also gives the views around the one it found. One of them has to keep the space of
    // both bars, top and bottom.
    const [, parents] = await phone.see('Kamera');
    const { top, bottom } = phone.insets;
    const isClear = ({ props }: View) => props.paddingTop === top && props.paddingBottom === bottom;
    if (!parents.some(isClear)) throw new Error("The sheet lies below the system's bars");
  },

  async 'a full device keeps nobody from logging in, and out again'(phone) {
    // 6 × 1,048,576 − 10 = 6,291,446 characters, ten short of 6 MiB, so next to nothing fits below
    // that size.
    phone.disk.store.set('more', 'x'.repeat(6 * 1024 ** 2 - 10));
    await startAsMember(phone);
    await phone.restart();
    await phone.press('Später'); // nor can it keep what the member has answered
    await openMenu(phone, 'Schaufenster', 'App', 'Abmelden');
    await phone.see('Hier einloggen');
  },

  async 'larger letters end no activity'(phone) {
    phone.demand('change fontScale', 'A new letter size while the app runs');
  },
} satisfies Scenarios;
