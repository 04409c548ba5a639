// What the system does to the app's life: it starts and ends the script and, on Android, activities.
import { wait } from './hands';
import { createLaunch } from './launch';
import { setNativeTimeout } from './native/engine';
import type { Script } from './native/script';
import type { Life, Phone } from './types';

export function createLife(phone: Phone, script: Script): Life {
  const { checkLink, launch, relaunch } = createLaunch(phone);
  let restarted: Promise<void> | undefined;

  const turn: Life['turn'] = (state) => {
    phone.appState = state;
    phone.emit('appStateDidChange', { app_state: state });
    if (state === 'active') phone.wakeTimers();
  };

  /** Starts the script, and draws the app on its roots. */
  function run({
    isHeadless = false,
    roots = isHeadless ? [] : [11],
    appState = isHeadless ? 'background' : 'active',
  }: Partial<Pick<Phone, 'appState' | 'roots'>> & { isHeadless?: boolean } = {}) {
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
  const start: Life['start'] = async ({ isHeadless, ...how } = {}) => {
    phone.isSplashHidden = false;
    if (!isHeadless) launch(how);
    if (isHeadless || phone.os === 'android') run({ isHeadless });
    else {
      run({ appState: 'inactive' });
      setNativeTimeout(() => phone.appState === 'inactive' && turn('active'), 100);
    }
  };

  return {
    start,
    turn,
    async open(link) {
      checkLink(link);
      phone.noteIntent({ link });
      phone.emit('url', { url: link });
      await wait(60);
    },
    async reopen({ isEarly = false, ...how } = {}) {
      const [old] = phone.roots;
      const end = () => {
        phone.roots = phone.roots.filter((tag) => tag !== old);
        phone.alert?.dismiss?.(); // belongs to the activity, or to the scene
        phone.alert = undefined;
        const stop: ((root: number) => void) | undefined = Reflect.get(
          globalThis,
          'RN$stopSurface',
        );
        stop?.(old);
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
    async openActivity(how) {
      launch(how);
      phone.roots = [11];
      script.draw(11);
      turn('active'); // before the app has begun to listen
      await wait(50); // what the system's bars take isn't known at once
      phone.hasActivity = true;
      await wait(100);
    },
    async restart(how) {
      await script.end();
      await start(how);
    },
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
    async untilRestarted() {
      await phone.until(() => restarted !== undefined, 'a restart');
      await restarted;
      restarted = undefined;
    },
  };
}
