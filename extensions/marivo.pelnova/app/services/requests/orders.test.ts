/*
 * Plays requests that book something against a backend created in the same process, under varying
 * conditions of network and answer. Each row of the table holds how to press, the texts for the
 * outcomes and, where needed, what to open beforehand; its flags choose which extra weathers it
 * gets. Rows and weathers are flattened into one list of cases. `playOrder` runs each pair and
 * hands back what the member was told and what was carried out, and both are held against the
 * weather's expectation. The backend is new for each case, while fetch, clock and network are
 * global and are put back afterwards.
 */
import { createApp } from '~/backend/app';
import { CLIENT_ID } from '~/backend/ids';
import { mergeAccounts } from '~/extensions/marivo.auth/app/services/mergeAccounts';
import * as cms from '~/extensions/marivo.cms/app';
import { createEntry, entriesOf } from '~/extensions/marivo.cms/app/services/createEntry';
import { fetchCmsModel } from '~/extensions/marivo.cms/app/state/actions';
import * as forms from '~/extensions/marivo.form-builder/app';
import {
  submissionsOf,
  submitForm,
} from '~/extensions/marivo.form-builder/app/services/submitForm';
import * as invoice from '~/extensions/marivo.invoice/app';
import { deleteReceipt } from '~/extensions/marivo.invoice/app/services/deleteReceipt';
import { redeemFiscalCode } from '~/extensions/marivo.invoice/app/services/redeemFiscalCode';
import {
  archiveReceipt,
  receiptArchive,
  uploadReceipt,
} from '~/extensions/marivo.invoice/app/services/submitReceipt';
import { getArchivedReceipts } from '~/extensions/marivo.invoice/app/state/receipts';
import { changePassword } from '~/extensions/marivo.loyalty/app/account/password/changePassword';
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
import { rewardList } from '~/extensions/marivo.loyalty/app/rewards/rewardList';
import { account } from '~/extensions/marivo.loyalty/app/shared/account';
import { redeemStamp, stampsOf } from '~/extensions/marivo.loyalty/app/stamps/stampPass';
import { fetchFavouriteRewards } from '~/extensions/marivo.loyalty/app/state/actions';
import { getBounties } from '~/extensions/marivo.loyalty/app/state/selectors';
import { participate } from '~/extensions/marivo.loyalty/app/sweepstakes/participate';
import { playOrder, type Row } from '~/extensions/marivo.loyalty/app/testing/playOrder';
import {
  gatewayTimeout,
  listWeathers,
  weathers,
  withCode,
} from '~/extensions/marivo.loyalty/app/testing/weathers';
import { redeemTransfer } from '~/extensions/marivo.loyalty/app/transfers/redeemTransfer';
import { sendPoints, sentLinks } from '~/extensions/marivo.loyalty/app/transfers/sendPoints';
import * as messages from '~/extensions/marivo.messaging-center/app';
import { archiveMessages } from '~/extensions/marivo.messaging-center/app/services/archiveMessages';
import * as polls from '~/extensions/marivo.poll/app';
import { pollNow, submitPoll } from '~/extensions/marivo.poll/app/services/submitPoll';
import { sendRating } from '~/extensions/marivo.ratings/app/services/sendRating';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import type { App } from '~/platform/app-builder';
import { Alert } from '~/platform/kit';
import { loadOrderList } from './orderLists';
import type { Placed } from './placeOrder';
import { showUnknown } from './showUnknown';

/**
 * Needs the bounties in the state that the press receives. The assertion hides a missing reward
 * from the type checker, so a wrong id shows only when its row runs.
 */
const reward = (state: object, id: string) => findReward(getBounties(state), id)!;
/**
 * The state is read at the press and not when the table is built, as there is no store at that
 * time. A row therefore holds just the id and the way.
 */
const redeem = (id: string, way: Order['way']) => (state: object) =>
  redeemReward({ reward: reward(state, id), way }, onSeen);
/**
 * A tuple, so that `tellVerdict` can take dispatch and getState together and pass them on as
 * `...store`.
 */
type Store = [dispatch: AppDispatch, getState: () => object];
const onSeen = () => undefined;
const openReward = () => loadOrderList(rewardList);
/**
 * The form row uses this id both to open the list and to submit. With two different ids, the list
 * loaded beforehand would belong to another form.
 */
const FORM = '8289240a-1eda-40c1-8e41-2beff08fb2e8';
const FISCAL_CODE =
  '_R1-AT1_K201_1001_2024-05-02T08:15:00_4,20_0,00_0,00_0,00_0,00_Zm9v_1a2b_YmFy_c2ln';
const ERROR = 'Es ist ein Fehler aufgetreten';

/** For those whose screen words the outcome. */
const tellVerdict =
  (order: (tellLate: () => void) => (...store: Store) => Promise<Placed<unknown>>) =>
  async (...store: Store) => {
    // The callback for a late success shows the same text as a success in time, so "done" serves
    // for both.
    const placed = await order(() => Alert.alert('done'))(...store);
    // Only "unknown" carries a wait. The other verdicts are shown by their own names, which is why
    // the rows with this helper expect "done", "failed" and "notSent" instead of German sentences.
    if (placed.verdict === 'unknown') showUnknown(placed.wait);
    else Alert.alert(placed.verdict);
  };

/** Every request that books something: whoever adds one adds a row. */
const orders: Row[] = [
  {
    name: 'a voucher',
    press: redeem('1001', 'inShop'),
    done: 'Bezahlt',
    failed: ERROR,
    repeats: 'paid',
    open: openReward,
  },
  {
    name: 'a parcel',
    press: redeem('1008', 'byPost'),
    done: 'Brotsackerl',
    failed: ERROR,
    repeats: 'paid',
    open: openReward,
  },
  {
    name: 'a reward',
    press: redeem('1001', 'direct'),
    done: 'erfolgreich',
    failed: ERROR,
    repeats: 'paid',
    open: openReward,
  },
  {
    name: 'an activation',
    press: (state) => activateReward(reward(state, '1005'), { codes: onSeen, message: onSeen }),
    done: 'erfolgreich aktiviert',
    failed: ERROR,
  },
  {
    name: 'an activation by the button of a card',
    press: (state) => async (dispatch: AppDispatch) => {
      // Success comes back as a mere truthy value, so the row words it. On a falsy one it adds
      // nothing: the expected failure text has to come from the action itself.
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
    open: () => loadOrderList(stampsOf('kaffeepass')),
    // The pass key has to match the one in `open`, as the list loaded there is the one that shows
    // this stamp.
    press: () => redeemStamp('STEMPEL', { passKey: 'kaffeepass' }),
    done: 'Der Stempelpass wurde erweitert',
    failed: 'leider ein Fehler aufgetreten',
    isCountedOnce: true,
    repeats: 'free',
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
      // Brings the favourites up to date before one is removed. A failure here is swallowed, so
      // that the press still reaches the order that the row is about.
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
    open: () => loadOrderList(account),
    press: () => redeemInviteCode('PETRA1', 7, onSeen),
    done: 'erfolgreich',
    failed: ERROR,
  },
  {
    name: 'a link for points',
    mayHaveCode: true,
    open: () => loadOrderList(sentLinks),
    press: () => async (dispatch: AppDispatch) => {
      // Empties the device's record in place. A share left over from an earlier press would
      // otherwise be found below and told as a success of this one.
      device!.calls.length = 0;
      await dispatch(sendPoints(20, { minPointsToSend: 1, minPointsLeft: 1 }));
      if (device!.calls.some(({ service }) => service === 'share')) Alert.alert('geteilt');
    },
    done: 'geteilt',
    failed: 'Punkte konnten nicht versendet werden',
    late: 'Angekommen',
    repeats: 'listed',
  },
  {
    name: "a friend's link",
    mayHaveCode: true,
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
    open: () => loadOrderList(account),
    press: () => async (dispatch: AppDispatch) => {
      // A dialog that can be shown and reports a post at once, so that only the request to the
      // backend is left to differ between the weathers.
      const dialog = { canShow: async () => true, show: async () => ({ postId: '1' }) };
      const verdict = await dispatch(postOnFacebook(dialog, { checkin_id: '1' }));
      // The bare verdict brings no wait. Zero is also what `placeOrder` gives for an order that
      // counts once, since its next try may go out at any time.
      if (verdict === 'unknown') showUnknown(0);
      else Alert.alert(verdict);
    },
    done: 'done',
    failed: 'failed',
    notSent: 'notSent',
    isQuiet: true,
    isCountedOnce: true,
    repeats: 'free',
  },
  {
    name: 'a vote',
    mayHaveCode: true,
    open: () => loadOrderList(pollNow('301')),
    press: () => async (dispatch: AppDispatch) => {
      const tell = () => Alert.alert('gezählt');
      const poll = { id: '301', show_results: true };
      // The result speaks for an answer in time and `tell` for a late one. If both spoke for the
      // same vote, the text would be told twice and the comparison of the lists would fail.
      if (await dispatch(submitPoll(poll, { brot: { nuss: 1 } }, tell))) tell();
    },
    done: 'gezählt',
    failed: 'unerwarteter Fehler',
    notSent: 'Keine Internetverbindung',
  },
  {
    name: 'a rating',
    mayHaveCode: true,
    press: () => async (dispatch: AppDispatch) => {
      const rating = { score: 5, locationIdentifier: {} };
      if (await dispatch(sendRating(rating))) Alert.alert('bewertet');
    },
    done: 'bewertet',
    failed: 'unerwarteter Fehler',
    notSent: 'Keine Internetverbindung',
    isHidden: true,
  },
  {
    name: 'the code of a receipt',
    press: () => redeemFiscalCode(FISCAL_CODE, { onDone: onSeen }),
    done: 'Gratulation',
    failed: 'unerwarteter Fehler',
    notSent: 'Keine Internetverbindung',
    isHidden: true,
    isCountedOnce: true,
  },
  {
    name: 'the photo of a receipt',
    mayHaveCode: true,
    press: () => uploadReceipt({ image: 'AAAA' }, '', 1, { exit: onSeen, stay: onSeen }),
    done: 'erfolgreich hochgeladen',
    failed: 'unerwarteter Fehler',
    notSent: 'Keine Internetverbindung',
    isHidden: true,
  },
  {
    name: 'a receipt for the archive',
    mayHaveCode: true,
    open: () => loadOrderList(receiptArchive),
    press: () => async (dispatch: AppDispatch) => {
      // Leaving the screen is the sign of success here, so `exit` has a text and `stay` is silent.
      const exit = () => Alert.alert('archiviert');
      await dispatch(archiveReceipt({ image: 'AAAA' }, { exit, stay: onSeen }));
    },
    done: 'archiviert',
    failed: 'unerwarteter Fehler',
    notSent: 'Keine Internetverbindung',
    isQuiet: true,
    repeats: 'free',
  },
  {
    name: 'the end of an archived receipt',
    press: () => async (dispatch: AppDispatch, getState: () => object) => {
      await dispatch(deleteReceipt('archiv-2'));
      // Read after the dispatch, since state taken at the press would still hold the old archive.
      // The count of two depends on what the backend holds for the test member, so a receipt added
      // there changes the number needed here.
      const receipts = getArchivedReceipts(getState());
      if (receipts.length === 2) Alert.alert('gelöscht');
    },
    done: 'gelöscht',
    failed: 'Beim Löschen des Belegs',
    isQuiet: true,
    isCountedOnce: true,
  },
  {
    name: 'a form',
    mayHaveCode: true,
    open: () => loadOrderList(submissionsOf(FORM)),
    press: () => async (dispatch: AppDispatch) => {
      const tell = () => Alert.alert('gesendet');
      if (await dispatch(submitForm({ id: FORM }, { text: 'Gut!' }, tell))) tell();
    },
    done: 'gesendet',
    isUpload: true,
    failed: 'Unerwarteter Fehler',
    repeats: 'free',
  },
  {
    name: 'an entry',
    // The loads run one after the other, so the model has arrived before its entries are asked
    // for. Nothing is caught here: if the model fails, the entries aren't loaded.
    open: () => async (dispatch: AppDispatch) => {
      await dispatch(fetchCmsModel('rezepte'));
      await dispatch(loadOrderList(entriesOf('rezepte')));
    },
    press: () => async (dispatch: AppDispatch) => {
      const tell = () => Alert.alert('eingetragen');
      const entry = createEntry('rezepte', { name: 'Mohnstrudel', art: 'brot' }, tell);
      // A rejection is worded here. `Alert.alert` returns nothing, so `isThere` is then undefined
      // and `tell` stays silent; a falsy result without a rejection adds no text either.
      const isThere = await dispatch(entry).catch(() => Alert.alert('nicht eingetragen'));
      if (isThere) tell();
    },
    done: 'eingetragen',
    failed: 'nicht eingetragen',
    repeats: 'free',
  },
  {
    name: 'the end of a message',
    press: () => async (dispatch: AppDispatch) => {
      if (await dispatch(archiveMessages('eintrag-1'))) Alert.alert('gelöscht');
    },
    done: 'gelöscht',
    failed: 'Beim Löschen der Nachricht',
    isQuiet: true,
    isCountedOnce: true,
  },
  {
    name: 'a joined account',
    press: () => tellVerdict((tell) => mergeAccounts('900300', tell)),
    done: 'done',
    failed: 'failed',
    notSent: 'notSent',
    isCountedOnce: true,
  },
  {
    name: 'a new password',
    // `changePassword` gets no callback for a late success, unlike the joined account above, so
    // the argument of the helper is left out. Both new passwords are equal, which keeps a mismatch
    // from being the reason of a failure.
    press: () =>
      tellVerdict(() =>
        changePassword({
          oldPassword: 'Kipferl2024',
          newPassword: 'Topfengolatsche1',
          newPasswordRepeat: 'Topfengolatsche1',
        }),
      ),
    done: 'done',
    failed: 'failed',
    notSent: 'notSent',
    isHidden: true,
    isCountedOnce: true,
  },
];

/** Beside the store's usual ones. */
const extensions = {
  'marivo.cms': cms,
  'marivo.form-builder': forms,
  'marivo.invoice': invoice,
  'marivo.messaging-center': messages,
  'marivo.poll': polls,
};

// The extensions are mounted once, on a store that is a mere shell: its dispatch drops what it
// gets, its state is empty and its subscribers hear nothing. The cases get the extensions again
// through `playOrder`.
beforeAll(() => {
  const store = { dispatch: onSeen, getState: () => ({}), subscribe: () => onSeen };
  const app = { getStore: () => store } as unknown as App;
  for (const { appDidMount, trellik } of Object.values(extensions)) {
    appDidMount(app);
    // The rows expect German wording, so the German texts of these extensions have to be there
    // before the first case.
    I18n.store({ de: trellik.i18n.translations.de });
  }
});

/**
 * Kept at load time, before a case can replace it. A plain assignment to `globalThis.fetch` isn't
 * undone by `restoreAllMocks`, so `afterEach` puts this one back by hand.
 */
const { fetch } = globalThis;
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  globalThis.fetch = fetch;
  device!.set({ online: true });
});

/** Where the backend shows nothing of an order, only its own answer counts. */
const cases = orders.flatMap((row) =>
  [
    ...weathers,
    ...(row.isHidden ? [gatewayTimeout] : []),
    ...(row.mayHaveCode ? [withCode] : []),
    ...(row.repeats ? listWeathers[row.repeats] : []),
  ].map((weather) => [`${row.name} ${weather.name}`, row, weather] as const),
);

// Only the first element goes into the title. "a vote", for example, runs under the usual weathers
// and `withCode`, and "a coupon" under the usual ones and `gatewayTimeout`.
test.each(cases)('%s', async (_name, row, weather) => {
  // A new backend for each case, or the bookings of one would count in the next. The member's two
  // flags are set before anything is played, for the rows with the invite code and the joined
  // account.
  const server = createApp('http://localhost:8787');
  await server.request('/__test/member/anna', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: '{"can_redeem_invite_code":true,"is_mergeable":true}',
  });
  const { told, carriedOut } = await playOrder(
    row,
    weather,
    (path, options) => server.request(path, options),
    { appSettings: { client: CLIENT_ID, facebook_posting_points: 5 }, extensions },
  );
  // The lists must agree in length and order, while each text need only contain the expected part.
  // An alert too many fails just as a missing one does.
  expect(told).toEqual(weather.told(row).map((text) => expect.stringContaining(text)));
  // Checked apart from the texts, so that the right words can't hide a wrong outcome in the
  // backend.
  expect(carriedOut).toBe(weather.carriedOut);
});
