// @ts-nocheck
// What the system does to the app's life: it starts and ends the script and, on Android, activities.
import { wait } from './hands';
import { createLaunch } from './launch';
import { setNativeTimeout } from './native/engine';

export function createLife(phone, script) {
  const { checkLink, launch, relaunch } = createLaunch(phone);
  let restarted;

  function turn(state) {
    phone.appState = state;
    phone.emit('appStateDidChange', { app_state: state });
    if (state === 'active') phone.wakeTimers();
  }

  /** Starts the script, and draws the app on its roots. */
  function run({
    isHeadless = false,
    roots = isHeadless ? [] : [11],
    appState = isHeadless ? 'background' : 'active',
  } = {}) {
    Object.assign(phone, {
      hasEnded: false,
      isAtWork: false,
      appState,
      hasActivity: !isHeadless,
      roots,
    });
    script.run();
    for (const root of roots) script.draw(root);
  }

  /** Starts the app's process; headless for a push, without an activity. */
  async function start({ isHeadless, ...how } = {}) {
    phone.isSplashHidden = false;
    if (!isHeadless) launch(how);
    if (isHeadless || phone.os === 'android') run({ isHeadless });
    else {
      run({ appState: 'inactive' });
      setNativeTimeout(() => phone.appState === 'inactive' && turn('active'), 100);
    }
  }

  return {
    start,
    turn,
    /** A link that is opened while the app runs. */
    async open(link) {
      checkLink(link);
      phone.noteIntent({ link });
      phone.emit('url', { url: link });
      await wait(60);
    },
    /**
     * Android ends the app's activity, keeps the script and draws the next activity with it, before
     * or after the old one has gone.
     */
    async reopen({ isEarly = false, ...how } = {}) {
      const [old] = phone.roots;
      const end = () => {
        phone.roots = phone.roots.filter((tag) => tag !== old);
        phone.alert?.dismiss(); // belongs to the activity
        phone.alert = undefined;
        globalThis.RN$stopSurface?.(old);
      };
      turn('background');
      if (!isEarly) {
        end();
        phone.hasActivity = false; // until the next one is in front
      }
      await wait(50);
      launch(how);
      phone.roots = [...phone.roots, old + 10];
      phone.views.clear();
      script.draw(old + 10);
      await wait(50);
      phone.hasActivity = true;
      turn('active');
      await wait(100);
      if (isEarly) end();
    },
    /** The member opens the app whose script Android has started for a push. */
    async openActivity(how) {
      launch(how);
      phone.roots = [11];
      script.draw(11);
      turn('active'); // before the app has begun to listen
      await wait(50); // what the system's bars take isn't known at once
      phone.hasActivity = true;
      await wait(100);
    },
    /** The system has ended the app, which still stands in Recents. */
    async restart(how) {
      await script.end();
      await start(how);
    },
    /** The app asks for a restart of its script; the process and the activity stay. */
    requestRestart(reason) {
      // Android's alert belongs to the activity, which stays. iPhones take the alert away, but not its
      // window (RCTAlertManager.mm, invalidate).
      if (phone.alert)
        phone.report(
          'alert',
          `"${phone.alert.title}" is open at the restart: ${
            phone.os === 'android'
              ? 'it stays, and its buttons do nothing'
              : 'its window stays and takes all presses'
          }`,
        );
      if (!phone.hasActivity) throw new Error('The current activity is no longer available');
      relaunch();
      restarted = script.end().then(() => run({ roots: phone.roots, appState: phone.appState }));
      phone.restarts.push(reason);
    },
    /** Waits until the app has restarted itself. */
    async untilRestarted() {
      await phone.until(() => restarted !== undefined, 'a restart');
      await restarted;
      restarted = undefined;
    },
  };
}
