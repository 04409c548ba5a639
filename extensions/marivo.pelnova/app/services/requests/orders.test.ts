import { createApp } from '~/backend/app';
import { CLIENT_ID } from '~/backend/ids';
import { postOnFacebook } from '~/extensions/marivo.loyalty/app/collecting/postOnFacebook';
import { redeemCoupon } from '~/extensions/marivo.loyalty/app/collecting/redeemCoupon';
import { redeemInviteCode } from '~/extensions/marivo.loyalty/app/invites/redeemInviteCode';
import { activateReward } from '~/extensions/marivo.loyalty/app/rewards/details/activateReward';
import {
  saveForReward,
  stopSavingForReward,
} from '~/extensions/marivo.loyalty/app/rewards/details/favouriteReward';
import { setRewardActivation } from '~/extensions/marivo.loyalty/app/rewards/details/setRewardActivation';
import { findReward } from '~/extensions/marivo.loyalty/app/rewards/findReward';
import type { Order } from '~/extensions/marivo.loyalty/app/rewards/redemption/order';
import { redeemReward } from '~/extensions/marivo.loyalty/app/rewards/redemption/redeemReward';
import { redeemStamp } from '~/extensions/marivo.loyalty/app/stamps/stampPass';
import {
  fetchFavouriteRewards,
  fetchSendPointsList,
} from '~/extensions/marivo.loyalty/app/state/actions';
import { getBounties } from '~/extensions/marivo.loyalty/app/state/selectors';
import { participate } from '~/extensions/marivo.loyalty/app/sweepstakes/participate';
import { playOrder, type Row } from '~/extensions/marivo.loyalty/app/testing/playOrder';
import { gatewayTimeout, weathers } from '~/extensions/marivo.loyalty/app/testing/weathers';
import { redeemTransfer } from '~/extensions/marivo.loyalty/app/transfers/redeemTransfer';
import { sendPoints } from '~/extensions/marivo.loyalty/app/transfers/sendPoints';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { showUnknown } from './showUnknown';

const reward = (state: object, id: string) => findReward(getBounties(state), id)!;
const redeem = (id: string, way: Order['way']) => (state: object) =>
  redeemReward({ reward: reward(state, id), way }, onSeen);
const onSeen = () => undefined;
const ERROR = 'Es ist ein Fehler aufgetreten';

/** Every request that books something: whoever adds one adds a row. */
const orders: Row[] = [
  { name: 'a voucher', press: redeem('1001', 'inShop'), done: 'Bezahlt', failed: ERROR },
  { name: 'a parcel', press: redeem('1008', 'byPost'), done: 'Brotsackerl', failed: ERROR },
  { name: 'a reward', press: redeem('1001', 'direct'), done: 'erfolgreich', failed: ERROR },
  {
    name: 'an activation',
    press: (state) => activateReward(reward(state, '1005'), { codes: onSeen, message: onSeen }),
    done: 'erfolgreich aktiviert',
    failed: ERROR,
  },
  {
    name: 'an activation by the button of a card',
    press: (state) => async (dispatch: AppDispatch) => {
      if (await dispatch(setRewardActivation(reward(state, '1007'), true))) Alert.alert('aktiv');
    },
    done: 'aktiv',
    failed: 'Beim Aktivieren der Prämie ist ein Fehler',
    isQuiet: true,
  },
  {
    name: 'an entry for a sweepstake',
    press: (state) => participate(reward(state, '2001'), onSeen),
    done: 'erfolgreich',
    failed: ERROR,
  },
  {
    name: 'a stamp',
    press: () => redeemStamp('STEMPEL', { pass: { key: 'kaffeepass', points: 7 } }),
    done: 'Der Stempelpass wurde erweitert',
    failed: 'leider ein Fehler aufgetreten',
    isCountedOnce: true,
  },
  {
    name: 'a reward to save points for',
    press: (state) => saveForReward(reward(state, '1011')),
    done: 'erfolgreich gesetzt',
    failed: 'Unerwarteter Fehler',
    isQuiet: true,
  },
  {
    name: 'the end of saving for a reward',
    press: (state) => async (dispatch: AppDispatch) => {
      await dispatch(fetchFavouriteRewards()).catch(() => undefined);
      await dispatch(stopSavingForReward(reward(state, '1013')));
    },
    done: 'erfolgreich entfernt',
    failed: 'Unerwarteter Fehler',
    isQuiet: true,
  },
  {
    name: 'a coupon',
    press: () => redeemCoupon('BROT10', CLIENT_ID),
    done: 'Gratulation',
    failed: 'Unerwarteter Fehler',
    notSent: 'Keine Internetverbindung',
    isHidden: true,
    isCountedOnce: true,
  },
  {
    name: 'an invite code',
    press: () => redeemInviteCode('PETRA1', 7, onSeen),
    done: 'erfolgreich',
    failed: ERROR,
  },
  {
    name: 'a link for points',
    press: () => async (dispatch: AppDispatch) => {
      device!.calls.length = 0;
      await dispatch(fetchSendPointsList()).catch(() => undefined);
      await dispatch(sendPoints(100, { minPointsToSend: 1, minPointsLeft: 1 }));
      if (device!.calls.some(({ service }) => service === 'share')) Alert.alert('geteilt');
    },
    done: 'geteilt',
    failed: 'Punkte konnten nicht versendet werden',
    isQuiet: true,
  },
  {
    name: "a friend's link",
    press: () => async (dispatch: AppDispatch) => {
      const { title, message } = await dispatch(redeemTransfer('t-petra-1'));
      Alert.alert(title, message);
    },
    done: '25 Punkte erhalten',
    failed: 'Ein unbekannter Fehler',
    isHidden: true,
    isCountedOnce: true,
  },
  {
    name: 'a post on Facebook',
    press: () => async (dispatch: AppDispatch) => {
      const dialog = { canShow: async () => true, show: async () => ({ postId: '1' }) };
      const verdict = await dispatch(postOnFacebook(dialog, { checkin_id: '1' }));
      if (verdict === 'unknown') showUnknown(0);
      else Alert.alert(verdict);
    },
    done: 'done',
    failed: 'failed',
    notSent: 'notSent',
    isQuiet: true,
    isCountedOnce: true,
  },
];

const { fetch } = globalThis;
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  globalThis.fetch = fetch;
  device!.set({ online: true });
});

/** Where the backend shows nothing of an order, only its own answer counts. */
const cases = orders.flatMap((row) =>
  [...weathers, ...(row.isHidden ? [gatewayTimeout] : [])].map(
    (weather) => [`${row.name} ${weather.name}`, row, weather] as const,
  ),
);

test.each(cases)('%s', async (_name, row, weather) => {
  const server = createApp('http://localhost:8787');
  await server.request('/__test/member/anna', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: '{"can_redeem_invite_code":true}',
  });
  const { told, carriedOut } = await playOrder(
    row,
    weather,
    (path, options) => server.request(path, options),
    { appSettings: { client: CLIENT_ID, facebook_posting_points: 5 } },
  );
  expect(told).toEqual(weather.told(row).map((text) => expect.stringContaining(text)));
  expect(carriedOut).toBe(weather.carriedOut);
});
