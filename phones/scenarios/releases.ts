// What an older release has left on the phone.
import type { Scenarios } from '../types';

/** What the first release has left on members' phones. Add to it; never change what is there. */
const SESSION = '{"access_token":"demo-anna"}';
const KEYCHAIN = {
  android: { 'key_v1-app-101_marivo.auth.session': SESSION },
  ios: { 'app-app-101_marivo.auth.session': SESSION },
};
const createStore = (now: number) => ({
  'secure:app-101:marivo.auth.session': '1',
  onbaordingShown: '1',
  last_push_dialog_timestamp: new Date(now).toISOString(),
  'marivo.loyalty.openRedemptions': JSON.stringify([
    {
      order: {
        reward: { id: '1001', name: 'Frühstückskipferl', reward_type: 1 },
        way: 'inShop',
        quantity: 1,
      },
      member: 'anna',
      sentAt: now - 5000,
      count: 0,
    },
  ]),
});

export default {
  async 'the next release finds the member and what they have paid for'(phone) {
    const { keychain, store } = phone.disk;
    for (const [key, value] of Object.entries(KEYCHAIN[phone.os])) keychain.set(key, value);
    for (const [key, value] of Object.entries(createStore(Date.now()))) store.set(key, value);
    await phone.start();
    await phone.see('Gutschein: Frühstückskipferl');
  },
} satisfies Scenarios;
