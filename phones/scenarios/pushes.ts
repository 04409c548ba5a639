/*
 * Delivers pushes to an app in front, behind or not running, and checks which screen, notification
 * or token comes of them. Tapping a push opens its target above whatever the member was doing, so
 * half-finished forms are looked at before and after. The later scenarios turn to the push token,
 * which has to change with the member, and to the question for permission. The state of the phone,
 * such as its network, permissions and clock, is set just before the step that depends on it.
 */
import { findRequest, logIn, openMenu, startAsMember } from '../member';
import type { Scenarios } from '../types';

const message = { open_type: 'message_details', server_message_id: 'm-1' };

export default {
  async 'a push leads to its message, whether the app is in front or behind'(phone) {
    await startAsMember(phone);
    phone.push({ notification: { title: 'Frische Krapfen', body: 'Jetzt' }, data: message });
    // In front, the app asks before it leaves the current screen; the tap on a push below needs no
    // such question.
    await phone.answerAlert('Anzeigen');
    await phone.see('screen.MessageDetail');
    await phone.goBack();
    await phone.miss('screen.MessageDetail');

    // Tapped while the app is behind, so the same message has to open on its return, without an
    // alert.
    await phone.away(() => phone.tapPush({ data: message }));
    await phone.see('screen.MessageDetail');
  },

  async 'a push opens above a half-edited profile, which comes back as it was'(phone) {
    await startAsMember(phone);
    await phone.press('tabBarItem.News');
    await phone.press('header.account');
    await phone.press('account.button.editProfile');
    await phone.type('Vorname', 'Annika');
    await phone.press('Lieblingsbrot: Nussbrot');
    await phone.see('Dinkelbrot');
    await phone.away(() => phone.tapPush({ data: message }));
    await phone.see('screen.MessageDetail');
    // The open list and the form must be out of reach while the message is in front, or presses
    // could go to them.
    await phone.miss('Dinkelbrot');
    await phone.miss('Vorname');
    await phone.goBack();
    // Works only if the list came back open; choosing here then has to replace the earlier bread.
    await phone.press('Dinkelbrot');
    await phone.miss('Nussbrot');
    // Reads the text from the field itself, since a field that is merely visible may have been
    // filled anew with the stored name.
    const checkName = async () => {
      const [field] = await phone.see('Vorname');
      if (field.props.text !== 'Annika') throw new Error(`The field says "${field.props.text}"`);
    };
    await checkName();
    await phone.press('Zurück');
    await phone.press('modal.close');
    await phone.miss('Vorname');

    // The account screen opens its form as a modal screen of the navigator.
    for (const step of ['tabBarItem.Tesmar Club', 'iconNode.user_profile', 'iconNode.edit_profile'])
      await phone.press(step);
    await phone.type('Vorname', 'Annika');
    // The same test for the form in its other place, where it is opened from the club's tab.
    await phone.away(() => phone.tapPush({ data: message }));
    await phone.see('screen.MessageDetail');
    await phone.goBack();
    await phone.miss('screen.MessageDetail');
    await checkName();
  },

  async 'a push to the open tab closes the profile over it, with the list that is open in there'(
    phone,
  ) {
    await startAsMember(phone);
    for (const step of ['tabBarItem.Umfragen', 'header.account', 'account.button.editProfile'])
      await phone.press(step);
    await phone.press('Lieblingsbrot: Nussbrot');
    await phone.see('Dinkelbrot');
    // The ids are a JSON text and not a list, as the data of a push holds strings.
    const data = { shortcut_ids: '["5e5f58ffaa3aedec6b3679cc"]' };
    await phone.away(() => phone.tapPush({ data }));
    await phone.miss('Dinkelbrot');
    await phone.miss('Vorname');
    // The press shows that the tab below can be used again, not only that the form is gone.
    await phone.press('Unser Winterbrot');
  },

  async 'a push behind the app opens nothing; Android leaves it to show a chat message'(phone) {
    await startAsMember(phone);
    await phone.away(() => phone.pushBehind({ data: message }));
    if (phone.findAll('screen.MessageDetail').length > 0) throw new Error('A screen has opened');
    if (phone.os === 'ios') return;
    // The system starts the app for it, without a screen.
    await phone.restart({ isHeadless: true });
    // A data push without a title or text for the system, so the notification can only be the
    // app's own work.
    await phone.pushBehind({ data: { sendbird: '{}', message: 'Bis gleich!' } });
    if (phone.notifications[0]?.content.body !== 'Bis gleich!')
      throw new Error('No notification shows the message');
  },

  async 'a silent push service holds up no logout, and the next member gets another address'(
    phone,
  ) {
    // The token is read from the request to the backend, which is what decides whose pushes go
    // where.
    const readAddress = async () => {
      const { body } = await findRequest(phone, 'POST', '/fcm-registration-token/');
      return JSON.parse(String(body)).fcm_registration_token;
    };
    await startAsMember(phone);
    const address = await readAddress();
    // From here on the push service does not answer, so a logout that waited for it would never
    // end.
    phone.device.isPushServiceSilent = true;
    await openMenu(phone, 'Schaufenster', 'App', 'Abmelden');
    await phone.restart(); // the system has ended the app before the end of the logout
    await phone.untilRestarted();
    await logIn(phone, 'petra');
    await phone.see('Petra Kern');
    phone.device.isPushServiceSilent = false;
    // With the service answering again, this start has to register an address of her own.
    await phone.restart();
    if ((await readAddress()) === address) throw new Error('Her pushes are for two members');

    // Nobody may log in for a long time after a logout without a network.
    await openMenu(phone, 'Schaufenster', 'App');
    phone.device.isOnline = false;
    await phone.press('Abmelden');
    await phone.untilRestarted();
    await phone.see('Internetverbindung benötigt');
    // Without a network the token cannot have been given up, so the app still has to remember that
    // this is to be done.
    if (!phone.disk.pushToken) throw new Error('The push service has heard of the logout');
    phone.reconnect();
    await phone.until(() => !phone.disk.pushToken, 'the end of her pushes');
  },

  async 'who puts pushes off is asked again after a week, who refuses them is led to the settings'(
    phone,
  ) {
    phone.device.answers.notifications = 'denied';
    await startAsMember(phone);
    // Eight days, one more than the week after which the app may ask again.
    phone.pass(8 * 86_400_000);
    await phone.restart();
    await phone.press('Später');
    await openMenu(phone, 'Profil', 'Aktivieren');
    await phone.until(() => phone.questions.includes('notifications'), 'the question');
    // The first press brought the system's question and its refusal. The second meets that
    // refusal, so an alert has to lead to the settings.
    await phone.press('Aktivieren');
    await phone.answerAlert('Benachrichtigungen aktivieren');
    await phone.until(() => phone.left.includes('settings'), 'the settings');
  },
} satisfies Scenarios;
