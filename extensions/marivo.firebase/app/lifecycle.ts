/*
 * Connects the phone's pushes and links with the store for as long as the app is mounted. The
 * launch first taps again what an earlier run has kept, then asks whether the app has restarted
 * itself, and only then listens and reads what started it. Pushes become records that are checked
 * against the last known ID before they are dispatched; the middleware decides when a target
 * opens. Each listener leaves its removal in a shared list, which the unmounting empties.
 */
import type { Store } from 'redux';
import { logMessageEvent } from '~/extensions/marivo.messaging-center/app/services/logMessageEvent';
import { notificationReceived } from '~/extensions/marivo.messaging-center/app/state/actions';
import type { PushRecord } from '~/extensions/marivo.messaging-center/app/state/types';
import {
  finishSpan,
  finishTransaction,
  startSpan,
  startTransaction,
} from '~/extensions/marivo.pelnova/app/services/tracing';
import { getExtensionSettings } from '~/extensions/trellik.application/app/state/selectors';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import type { App } from '~/platform/app-builder';
import { addLinkListener, getInitialLink } from '~/platform/device/links';
import { onReconnect } from '~/platform/device/network';
import { showNotification } from '~/platform/device/notifications';
import {
  deleteUnwantedToken,
  getInitialNotification,
  onMessage,
  onNotificationOpenedApp,
  type PushMessage,
  setBackgroundMessageHandler,
} from '~/platform/device/push';
import AsyncStorage from '~/platform/device/storage';
import { os } from '~/platform/device/system';
import { ext } from './const';
import { createPushRecord } from './services/createPushRecord';
import { noteLaunchRead, takeRestart } from './services/ownRestart';
import { takeFromLogout } from './services/pushOverLogout';
import { showPushedCongratulation } from './services/showPushedCongratulation';
import {
  pushNotificationClicked,
  setDynamicLinkReceived,
  setLastPushNotificationId,
  setMember,
} from './state/actions';
import { getKeptPush, getLastPushNotificationId } from './state/selectors';

const CONGRATS_ACTION = 'open_congrats_modal';
const LOGOUT_RESTART_SECONDS = 30;
const TRANSACTION = `mounting ${ext()}`;

const subscriptions: (() => void)[] = [];

/** Chat messages belong to the chat service; in the background only Android leaves them to us. */
export const registerBackgroundHandler = () =>
  setBackgroundMessageHandler(async ({ data }) => {
    if (os() === 'ios' || !data?.sendbird || !data.message) return null;
    return showNotification({ body: data.message, data });
  });

/** Some phones report the push that opened the app once more when it starts the next time. */
const createDuplicateTest = (lastId: string | null) => (record: PushRecord) =>
  (record.messageId !== undefined && record.messageId === lastId) ||
  'com.google.firebase.auth' in record;

/** The optional chat service decides which pushes are its own. */
function handOverToChat(message: PushMessage, store: Store) {
  // The extension may be absent or have no such function; then the message is passed over without
  // a warning.
  const handle = getExtension('marivo.sendbird')?.handleSendbirdNotifications;
  if (typeof handle === 'function') handle(message, store.dispatch, store);
}

/** Resolves when the app knows whether a push has started it. */
function listenToPushes(
  store: Store,
  isHandled: (record: PushRecord) => boolean,
  isLaunchOld: boolean,
) {
  const dispatch = store.dispatch as AppDispatch;
  const receive = (message: PushMessage) => {
    // Android reports to the chat only what was tapped.
    if (os() === 'ios') handOverToChat(message, store);
    const record = createPushRecord(message);
    // Chat messages end here whether or not the chat service took them, and duplicates end before
    // their ID is stored.
    if (message.data?.sendbird || isHandled(record)) return;
    // The duplicate test keeps the ID it was given at launch, so this one takes effect only in the
    // next run.
    dispatch(setLastPushNotificationId(record.messageId));
    const isCongratulation = record.action === CONGRATS_ACTION;
    if (isCongratulation) dispatch(showPushedCongratulation(record));
    else dispatch(notificationReceived(record));
  };
  const open = (message: PushMessage | null) => {
    if (message) handOverToChat(message, store);
    if (!message?.data || message.data.sendbird) return;
    const record = createPushRecord(message);
    // Comes before the logging, so a push reported again is not counted as a second tap.
    if (isHandled(record)) return;
    logMessageEvent(record, 'push_clicked');
    dispatch(setLastPushNotificationId(record.messageId));
    if (record.action !== CONGRATS_ACTION) dispatch(pushNotificationClicked(record));
  };
  const openInitial = async () => {
    const waiting = await takeFromLogout();
    if (waiting) {
      // With this ID in the state, openTappedPush can drop the push when somebody else logs in:
      // kept for member 7, it is gone once member 8 is admitted.
      dispatch(setMember(waiting.memberId));
      dispatch(pushNotificationClicked(waiting.push));
    }
    const message = await getInitialNotification();
    // A launch after the app's own restart or a recent logout ignores the push that the phone
    // reports; one left by the logout itself has been tapped above.
    if (!isLaunchOld && !(await hasJustLoggedOut())) open(message);
  };
  // The listeners are in place before the first push is read, so a message that comes during the
  // reading is not missed.
  subscriptions.push(onMessage(receive), onNotificationOpenedApp(open));
  // The failure ends here, so the launch still counts as read and noteLaunchRead is called.
  return openInitial().catch(() => console.warn('The first push could not be read'));
}

/**
 * After a logout the app restarts, and what had started it is reported again: the link would log
 * the member in once more, and the push is not for the next one.
 */
async function hasJustLoggedOut() {
  try {
    const restart = await AsyncStorage.getItem('LAST_RESTART_TIME');
    if (restart === null) return false;
    const seconds = (Date.now() - Number(restart)) / 1000;
    // A restart 12 seconds ago counts, one 45 seconds ago doesn't. A clock set back by less than a
    // second is tolerated, and a text that is no number gives NaN, which fails both comparisons.
    return seconds > -1 && seconds <= LOGOUT_RESTART_SECONDS;
  } catch {
    // If the storage can't be read, the launch counts as an ordinary one, and its push or link may
    // open.
    return false;
  }
}

/** Resolves when the app knows whether a link has started it. */
function listenToLinks(dispatch: AppDispatch, isLaunchOld: boolean) {
  const receive = (url?: string) => url && dispatch(setDynamicLinkReceived(url));
  const receiveInitial = async () => {
    const link = await getInitialLink();
    if (link && !isLaunchOld && !(await hasJustLoggedOut())) receive(link.url);
  };
  const listener = addLinkListener(({ url }) => receive(url));
  subscriptions.push(() => listener.remove());
  return receiveInitial().catch(() => console.warn('The first link could not be read'));
}

/** After a logout without a network the old member's pushes still come, until somebody logs in. */
function endOldPushes() {
  const end = () =>
    deleteUnwantedToken().catch(() => console.warn('Old pushes end once there is a network'));
  // Each return of the network tries the deletion again, as the first try below may have failed
  // without one.
  const network = onReconnect(end);
  subscriptions.push(() => network.remove());
  end();
}

export function appDidFinishLaunching(app: App) {
  startTransaction(TRANSACTION, app);
  startSpan(TRANSACTION, 'appDidFinishLaunching', {}, 'calling appDidFinishLaunching()');
  const store = app.getStore()!;
  // Read before anything is dispatched, so the last push ID taken from it further down is still
  // that of the earlier run.
  const state = store.getState();
  endOldPushes();
  const keptPush = getKeptPush(state);
  // The push that openTappedPush kept at a restart is tapped anew; the middleware holds it until
  // its target can open.
  if (keptPush) store.dispatch(pushNotificationClicked(keptPush));
  // Clears the noted time as well, so one restart excuses one launch only. It has to come before
  // the listeners, which need its answer.
  const isLaunchOld = takeRestart(store);
  const hasLinks = getExtensionSettings(state, ext()).dynamicLinks?.enabled === true;
  // Goes on after this function has returned. Both readings must end before noteLaunchRead,
  // because a later restart is noted only if the launch has been dealt with. With links switched
  // off, the plain `false` counts as done.
  Promise.all([
    listenToPushes(store, createDuplicateTest(getLastPushNotificationId(state)), isLaunchOld),
    hasLinks && listenToLinks(store.dispatch as AppDispatch, isLaunchOld),
  ]).then(noteLaunchRead);
  finishSpan(TRANSACTION, 'appDidFinishLaunching');
  finishTransaction(TRANSACTION);
}

export function appWillUnmount() {
  // `splice(0)` empties the list while handing over its entries, so a second call does nothing and
  // the next launch starts afresh.
  for (const unsubscribe of subscriptions.splice(0)) unsubscribe();
}
