/*
 * Walks through the app after the camera, the position or the calendar was refused, and checks
 * that it goes on without them or leads to the settings. A scenario first puts the refusal into
 * `phone.device.answers`, so that it is there when the app asks, and then starts as a member. What
 * the user changes later in the settings is written to `phone.disk.granted`. The default scenarios
 * name no system, while those in `ios` rest on an iOS version.
 */
import { findRequest, openMenu, startAsMember } from '../member';
import type { Scenarios } from '../types';

export default {
  async 'a refused camera works once the settings allow it'(phone) {
    phone.device.answers.camera = 'denied';
    await startAsMember(phone);
    await phone.press('tabBarItem.Tesmar Club');
    await phone.press('loyalty.couponScan');
    await phone.press('Jetzt Zugriff erlauben');
    await phone.until(() => phone.left.includes('settings'), 'the settings');
    // The permission changes while the app is away, so the app has to notice it at its return: the
    // scanner must show with no further press.
    await phone.away(() => {
      phone.disk.granted.camera = true;
    });
    await phone.see('Bitte mit der Kamera den QR Code scannen');
    await phone.scan(`${phone.server}/c/at/code/BROT10/`);
    await phone.see('Herzlichen Glückwunsch');
  },

  async 'shops are found without a position, by their names'(phone) {
    phone.device.answers.position = 'denied';
    await startAsMember(phone);
    await openMenu(phone, 'Filialfinder');
    await phone.see('FILIALE ALTSTADT');
    // The other way to have no position: the permission is there, but the phone knows no place.
    // The list of shops must come up in both cases.
    phone.disk.granted.position = true;
    phone.device.position = null; // switched off for the whole phone
    await phone.restart();
    await openMenu(phone, 'Filialfinder');
    await phone.see('FILIALE ALTSTADT');
  },

  async 'who has refused the position for good is led to the settings, and back'(phone) {
    phone.device.answers.position = 'denied';
    await startAsMember(phone);
    await openMenu(phone, 'Filialfinder');
    await phone.see('FILIALE ALTSTADT');
    // Seeing the shops doesn't prove that the system has asked, so this waits for the question.
    // The alert further down needs a refusal that has really happened.
    await phone.until(() => phone.questions.includes('position'), 'the question of the system');
    await phone.goBack();
    await phone.away();
    await phone.press('Filialfinder');
    await phone.answerAlert('Aktivieren');
    await phone.until(() => phone.left.includes('settings'), 'the settings');
    phone.device.isPositionKnown = false; // no app has asked for it lately
    await phone.away(() => {
      phone.disk.granted.position = true;
    });
    // The request is looked up by the phone's latitude, which proves that the position granted in
    // the settings was used for the search.
    await findRequest(phone, 'GET', String(phone.device.position?.latitude));
  },
} satisfies Scenarios;

export const ios = {
  async 'iOS 16 asks for the calendar, and a refusal leads to the settings'(phone) {
    phone.device.iosVersion = '16.4';
    phone.device.answers.calendar = 'denied';
    await startAsMember(phone);
    await openMenu(phone, 'Schaufenster', 'Inhalte', 'Veranstaltungen');
    await phone.press('Zum Kalender hinzufügen');
    await phone.answerAlert('Zu den Einstellungen');
    await phone.until(() => phone.left.includes('settings'), 'the settings');
  },
} satisfies Scenarios;
