/*
 * Takes members through login, logout, sign-up and deletion, and looks at what the phone and the
 * backend hold afterwards. The scenarios set up the phone's accounts, permissions and faults
 * first, then act through the shared member helpers and the buttons on the screen, and at last
 * read requests, disk or alerts. Within a scenario the order matters, as each login starts from
 * what the logout or refusal before it has left behind. Those in the second export need Apple's
 * login or the question about tracking.
 */
import { wait } from '../hands';
import {
  acceptTerms,
  findRequest,
  logIn,
  logOut,
  openMenu,
  signInWith,
  startAsGuest,
  startAsMember,
} from '../member';
import type { Request, Scenarios } from '../types';

export default {
  async 'a member allows pushes, stays logged in, and leaves nothing for the next one'(phone) {
    // Allows answers to be cached for 600 seconds, which makes it harder to leave nothing of one
    // member for the next.
    phone.device.cacheControl = 'private, max-age=600';
    // Of a page inside the app.
    phone.disk.cookies = 'shop=anna';
    phone.disk.pageStorage = 'anna';
    await startAsGuest(phone);
    await logIn(phone);
    await phone.press('Benachrichtigungen aktivieren');
    await phone.until(
      () => phone.questions.includes('notifications'),
      'the question of the system',
    );
    // The address is compared first, so bodies of other requests are never parsed. A token sent
    // with any permission but true does not count as the allowance.
    const isAllowance = ({ url, body }: Request) =>
      url.includes('/fcm-registration-token/') && JSON.parse(String(body)).fcm_permission === true;
    await phone.until(() => phone.requests.find(isAllowance), 'the backend to hear of it');
    // Kept from before the logout to be compared with the token after it.
    const { pushToken } = phone.disk;

    await phone.restart();
    await phone.see('Anna Berger');
    // The request is remembered with its headers while the login is valid, so that it can be sent
    // again unchanged after the logout.
    const last = await findRequest(phone, 'GET', '/users/profile/');
    await logOut(phone);
    const { status } = await phone.send('GET', last.url, last.headers);
    // Forgetting the login on the phone is not enough: the backend has to refuse the old headers
    // with 401.
    if (status !== 401) throw new Error(`The login is still valid: ${status}`);
    if (phone.disk.cookies || phone.disk.pageStorage) throw new Error('Web pages know the member');
    // Looks through keys and values of both stores at once; the pattern ignores case, so "Anna
    // Berger" would be found as well as "anna".
    const kept = JSON.stringify([...phone.disk.store, ...phone.disk.keychain]);
    if (/anna/i.test(kept)) throw new Error('The phone still knows the member');
    if (phone.disk.pushToken === pushToken) throw new Error('Pushes still come for the member');

    await logIn(phone, 'petra');
    await phone.see('Petra Kern');
    // Cookies of web pages must not travel with the app's own requests, whoever is logged in.
    if (phone.requests.some(({ headers }) => headers.cookie))
      throw new Error('The backend gets the cookies of web pages');
  },

  async 'Google, Facebook and Apple log in; the first two ask for the account again after a refusal'(
    phone,
  ) {
    phone.disk.granted.notifications = true;
    const logInAs = async (account: string, service: string) => {
      // The whole set of accounts is replaced, so "Google" with gina leaves { google: 'gina' } and
      // no account for another service.
      phone.device.accounts = { [service.toLowerCase()]: account };
      await signInWith(phone, service);
    };
    await startAsGuest(phone);
    // No account is set yet, so the window of the service opens without a login coming of it.
    await signInWith(phone, 'Google');
    await phone.until(() => phone.questions.includes('google'), 'the window of Google');

    // Who has closed it stays at the login.
    for (const service of ['Google', 'Facebook']) {
      await logInAs('gina', service);
      await phone.see('Gina Lang');
      await logOut(phone);
      // A refused account comes between two good logins. If the service went on with the account
      // it had, the third login would be refused again and Gina's name would not appear.
      await logInAs('gesperrt', service);
      await phone.answerAlert('OK');
      await logInAs('gina', service);
      await phone.see('Gina Lang');
      await logOut(phone);
    }
    // On Android the scenario ends here, since the rest is Apple's login.
    if (phone.os === 'android') return;
    await logInAs('gina', 'Apple');
    await phone.see('Gina Lang');
    await logOut(phone);
  },

  async 'an account is deleted, though the network goes before the answer'(phone) {
    await startAsMember(phone);
    await openMenu(phone, 'Schaufenster', 'Club', 'Mein Profil');
    // The answer is lost once, after 500 ms. The app therefore has to find out by itself that the
    // account is gone.
    const fault = { path: '/users/delete/', lost: true, delay: 500, times: 1 };
    await phone.control('faults', [fault]);
    await phone.press('Account löschen');
    await phone.press('Löschen');
    await findRequest(phone, 'DELETE', '/users/delete/');
    phone.device.isOnline = false;
    // Outlasts the delay of 500 ms, so the fault is over before the network comes back.
    await wait(2000);
    phone.reconnect();
    await phone.untilRestarted();
    await phone.see('Hier einloggen');
  },

  async 'a new member signs up, with the birthday from the system'(phone) {
    // Makes the phone number required, so the sign-up cannot pass without it.
    const patch = { extensions: { auth: { attributes: { phone: { required: true } } } } };
    await phone.control('settings', { patch });
    await startAsGuest(phone);
    await phone.press('Neu registrieren');
    await phone.suggest('auth.input.email', 'nina@tesmar.example');
    await phone.type('Email wiederholen', 'nina@tesmar.example');
    await phone.type('auth.input.firstName', 'Nina');
    await phone.type('auth.input.lastName', 'Neu');
    await phone.type('auth.input.password', 'Kipferl2024');
    // iPhones give the number as it stands in the contacts.
    if (phone.os === 'ios') await phone.suggest('auth.input.phone', '+43 (0)664 123 45-67');
    else await phone.type('auth.input.phone', '+436641234567');
    await phone.press('button.next');
    await phone.pickDate('auth.picker.birthday');
    await phone.see('01.02.1990');
    await wait(300); // sooner, it would be a double press
    await phone.press('button.next');
    await acceptTerms(phone);
    const { body } = await findRequest(phone, 'POST', '/users/create/');
    // On iPhones "+43 (0)664 123 45-67" has to lose its "(0)", spaces and hyphen on the way, and
    // 01.02.1990 has to become 1990-02-01. The quotation marks in the check demand the whole
    // value, not a part of a longer one.
    for (const answer of ['1990-02-01', '+436641234567'])
      if (!String(body).includes(`"${answer}"`)) throw new Error(`No ${answer} in ${body}`);
  },
} satisfies Scenarios;

export const ios = {
  async 'the name that Apple tells only once outlasts a login that fails'(phone) {
    phone.disk.granted.notifications = true;
    phone.device.accounts = { apple: 'gina' };
    // Only the first login fails, after Apple has told the name; the second one has to bring the
    // name from what the phone kept through the restart.
    await phone.control('faults', [{ path: '*/apple-login/', status: 500, times: 1 }]);
    await startAsGuest(phone);
    await signInWith(phone, 'Apple');
    await phone.answerAlert('OK');

    await phone.restart();
    await signInWith(phone, 'Apple');
    await phone.see('Gina Lang');
    const { body } = await findRequest(phone, 'POST', '/apple-login/');
    if (!String(body).includes('"Gina"')) throw new Error(`No name in ${body}`);
  },

  async 'Facebook logs in whom the app may track; who refuses reads of the other ways'(phone) {
    phone.disk.granted.notifications = true;
    phone.device.accounts = { facebook: 'gina' };
    phone.device.answers.tracking = 'denied';
    await startAsGuest(phone);
    await signInWith(phone, 'Facebook');
    // The message is optional because no alert may be open yet; the wait then simply goes on.
    await phone.until(
      () => phone.alert?.message?.includes('E-Mail, Apple, Google'),
      'the other ways',
    );
    await phone.answerAlert('OK');

    // The permission changes while the app is behind, as it would in the system's settings, so the
    // app has to read it anew on its return.
    await phone.away(() => {
      phone.disk.granted.tracking = true;
    });
    await phone.press('Mit Facebook anmelden');
    await phone.press('button.tosModalAccept'); // the box is still ticked
    await phone.see('Gina Lang');
  },
} satisfies Scenarios;
