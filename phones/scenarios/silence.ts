// Natives that answer late or never.
import { findRequest, logOut, openMenu, signInWith, startAsGuest, startAsMember } from '../member';
import type { Phone, Scenarios } from '../types';

const USER_AGENT = 'RNDeviceInfo.getUserAgent';

/** How often the phone was asked for it; `isSilent`: it gives no answer. */
function countCalls(phone: Phone, call: string, isSilent = (_name: string) => false) {
  // An object and not a bare number, so that the caller sees the count grow after this function
  // has returned.
  const calls = { count: 0 };
  // `isMute` is given the name of a native call and decides whether it stays unanswered, so it can
  // count too. Setting it replaces whatever was there before.
  phone.isMute = (name) => {
    if (name === call) calls.count += 1;
    return isSilent(name);
  };
  return calls;
}

/** The record of the phone that goes out at each start of a member. */
async function readRecord(phone: Phone) {
  // Callers restart the app first, so that a start of the member has sent this request.
  const { body } = await findRequest(phone, 'POST', '/fcm-registration-token/');
  return JSON.parse(String(body)).device_info;
}

export default {
  async 'a phone that tells nothing of itself keeps nobody from logging in'(phone) {
    const record = /^RNDeviceInfo\.get(UserAgent|AndroidId|DeviceToken)$/;
    // Three questions stay unanswered, but only those for the user agent are counted.
    const calls = countCalls(phone, USER_AGENT, (name) => record.test(name));
    await startAsMember(phone);
    await phone.see('Anna Berger');

    // Android's app may have ended for it.
    await phone.restart();
    const { user_agent } = await readRecord(phone);
    // With no answer the record must say null, and it must still be sent.
    if (user_agent !== null) throw new Error(`An answer from nowhere: ${user_agent}`);
    // The app has started twice by now. A count of 1 means that the second start didn't repeat the
    // question that was never answered.
    if (phone.os === 'android' && calls.count !== 1) throw new Error('It would end again');
  },

  async 'the browser engine starts once to tell its name, and not at each start'(phone) {
    // Without a third argument nothing is silenced; the calls are merely counted.
    const calls = countCalls(phone, USER_AGENT);
    await startAsMember(phone);
    await phone.restart();
    // The name must be in the record of the second start although the phone was asked once, so it
    // has to come from what the first start kept.
    const { user_agent } = await readRecord(phone);
    if (!user_agent) throw new Error('Its name is forgotten');
    if (calls.count !== 1) throw new Error(`It has started ${calls.count} times`);
  },

  async "while Google's services are silent there are shops, and a way out"(phone) {
    phone.disk.granted.notifications = true;
    phone.device.accounts.google = 'gina';
    await startAsGuest(phone);
    await signInWith(phone, 'Google');
    await phone.see('Gina Lang');

    // Silenced after the login, which needs its answers. The pattern looks at the end of the name,
    // so it holds whichever module the method belongs to.
    phone.isMute = (name) => /\.(getLastKnownPositionAsync|signOut)$/.test(name);
    await openMenu(phone, 'Filialfinder');
    await phone.see('FILIALE LANDSTRASSE');
    await phone.goBack();
    // Logging out must come to its end although `signOut` never answers.
    await logOut(phone);

    // The services answer again, and the phone now has another account.
    phone.isMute = () => false;
    phone.device.accounts.google = 'gesperrt';
    await signInWith(phone, 'Google');
    await phone.answerAlert('OK'); // the account of the last member would have got in
  },

  async "a login with Facebook doesn't wait for the renewal of an earlier one"(phone) {
    phone.disk.granted = { notifications: true, tracking: true };
    phone.disk.facebookAccount = 'gina';
    phone.device.accounts.facebook = 'gina';
    // Set before the start, because the phone already holds an earlier Facebook account that the
    // app may want to renew as it starts.
    phone.isMute = (name) => name === 'FBAccessToken.refreshCurrentAccessTokenAsync';
    await startAsGuest(phone);
    await signInWith(phone, 'Facebook');
    await phone.see('Gina Lang');
  },
} satisfies Scenarios;
