/*
 * Follows what leaves the app for others: a review, an invitation and a link with points. What
 * reaches the system is read from `phone.left`, `phone.clipboard` and `phone.shared`, since the
 * app's own screens don't show it. The second scenario is about timing: the answer that calls for
 * a share sheet arrives while the app is in the background, and the sheet must wait for the
 * return.
 */
import { wait } from '../hands';
import { findRequest, openMenu, startAsMember } from '../member';
import type { Scenarios } from '../types';

export default {
  async 'a pleased member reviews the app and invites a friend'(phone) {
    await startAsMember(phone);
    phone.tapPush({ data: { open_type: 'appstore_rating' } });
    await phone.press('ratingPicker.confirm');
    await phone.until(() => phone.left.includes('review'), "the store's question");
    await phone.press('Freunde einladen');
    await phone.press('invite.copy');
    await phone.until(() => phone.clipboard === 'ANNA12', 'the code in the clipboard');
    if (phone.os === 'ios') await phone.answerAlert('OK');
    phone.device.isSharing = false; // who closes the sheet hears no complaint
    await phone.press('Einladung versenden');
    // `until` hands back what its condition found, here the first thing shared.
    const { message } = await phone.until(() => phone.shared[0], 'the share sheet');
    if (!message?.includes('ANNA12')) throw new Error(`No code in "${message}"`);
    // A complaint would come a moment after the sheet has closed, so the check for an alert waits
    // for it.
    await wait(100);
    if (phone.alert) throw new Error(`"${phone.alert.message}" is told for nothing`);
  },

  async 'a share sheet that is due behind the app opens at the return'(phone) {
    await startAsMember(phone);
    for (const step of ['tabBarItem.News', 'header.account', 'modal.close'])
      await phone.press(step);
    // Minus 3,600,000 ms is one hour back. A modal has just been closed, so a time noted at its
    // closing would now lie in the future.
    phone.pass(-3_600_000); // a clock that is set back holds up no sheet
    await openMenu(phone, 'Schaufenster', 'Club', 'Vitrine', 'Punkte versenden');
    await phone.until(() => !phone.isLoading(), 'the list of links');
    // The delay of two seconds leaves room to get the app into the background before the answer is
    // there.
    await phone.control('faults', [{ method: 'POST', path: '*/u2u-transfer/', delay: 2000 }]);
    await phone.press('sendPoints.send');
    await phone.answerAlert('Fortfahren');
    await findRequest(phone, 'POST', '/u2u-transfer/');
    await phone.away(async () => {
      await phone.until(() => !phone.isLoading(), 'the answer');
      await wait(500); // the app reads it
    });
    // Exactly one sheet may have opened by now. The second order then shows that the late sheet
    // doesn't block the next.
    await phone.until(() => phone.shared.length === 1, 'the share sheet');
    await phone.press('sendPoints.send');
    await phone.answerAlert('Fortfahren');
    await phone.until(() => phone.shared.length === 2, 'the next one');
  },
} satisfies Scenarios;
