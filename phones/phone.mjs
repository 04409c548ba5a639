// A phone without a phone: runs a release script of the app on modelled natives, and lets a test do
// what a member does. See README.md.
import { Buffer } from 'node:buffer';
import { randomFillSync, randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import process from 'node:process';
import { URL } from 'node:url';
import vm from 'node:vm';
import { client } from '../config/client.js';
import { createHands, wait } from './hands.mjs';
import { createBinding } from './native/binding.mjs';
import { createCamera } from './native/camera.mjs';
import { openScope } from './native/engine.mjs';
import { createExpo } from './native/expo.mjs';
import { createImages } from './native/images.mjs';
import { createAccountModels } from './native/models/accounts.mjs';
import { createAnimationModels } from './native/models/animations.mjs';
import { createDialogModels } from './native/models/dialogs.mjs';
import { createErrorModels } from './native/models/errors.mjs';
import { createGestureModels } from './native/models/gestures.mjs';
import { requestOnce } from './native/models/httpClient.mjs';
import { createNetworkModels } from './native/models/network.mjs';
import { createPermissionModels } from './native/models/permissions.mjs';
import { createPictureModels } from './native/models/pictures.mjs';
import { completeMessage, createPushModels } from './native/models/push.mjs';
import { createServiceModels } from './native/models/services.mjs';
import { createStorageModels } from './native/models/storage.mjs';
import { createSystemModels } from './native/models/system.mjs';
import { readFeatureFlags } from './native/signatures/reactNative.mjs';
import { createViews } from './native/views.mjs';
import { createWindows } from './native/windows.mjs';

const root = join(import.meta.dirname, '..');
const scripts = join(root, 'dist/phones');
const { now: readClock } = Date;
const readJSON = (name) => JSON.parse(readFileSync(join(root, name), 'utf8'));
const models = [
  createAccountModels,
  createAnimationModels,
  createDialogModels,
  createErrorModels,
  createGestureModels,
  createNetworkModels,
  createPermissionModels,
  createPictureModels,
  createPushModels,
  createServiceModels,
  createStorageModels,
  createSystemModels,
];

/** The state of the phone itself; a test may change it at any time. */
const createDevice = () => ({
  language: 'de-AT',
  iosVersion: '18.1',
  timeZone: 'Europe/Vienna',
  appearance: 'light',
  isOnline: true,
  /** null: the position is switched off. */
  position: { latitude: 48.2082, longitude: 16.3738 },
  isPositionKnown: true,
  /** What the member answers to the system's questions: granted unless it says denied. */
  answers: {},
  accounts: { google: null, apple: null, facebook: null },
  picture: { width: 3000, height: 4000 },
  /** Android has ended the app behind the camera or the library. */
  hasLostPicture: false,
  document: null,
  date: new Date(1990, 1, 1),
  hasPushService: true,
  /** Its network doesn't answer. */
  isPushServiceSilent: false,
  /** What the backend says about keeping its answers, in place of the stand-in server's own words. */
  cacheControl: undefined,
  isKeychainBroken: false,
  isSharing: true,
  /** Times the length that animations ask for; a scenario that opens very much lowers it. */
  animationScale: 1,
  hasUpdates: false,
  /** A newer one by its manifest, or 'the script of the store'. */
  update: null,
});

/** A phone of one system whose app talks to the server. It keeps its disk from start to start. */
export function createPhone({ os, server, device = {} }) {
  const phone = {
    os,
    server,
    device: { ...createDevice(), ...device },
    screen: { width: 390, height: 844 },
    disk: { store: new Map(), keychain: new Map(), files: new Map(), granted: {}, refusals: {} },
    declared: new Set(readJSON(`dist/phones/${os}.json`)),
    client,
    firebaseSettings: JSON.stringify(readJSON('firebase.json')['react-native']),
    /** All that went wrong: errors of the app, wrong calls of natives, promises that nobody caught. */
    problems: [],
    /** Why the app has restarted itself. */
    restarts: [],
    report(kind, message) {
      // React may still be at work when the scope is taken away.
      if (!phone.hasEnded) phone.problems.push(`${kind}: ${message}`);
    },
    /** What the system only does for apps whose native project asks for it. */
    demand(entry, purpose) {
      if (phone.declared.has(entry)) return;
      phone.report(
        'project',
        `${purpose} needs "${entry}", which the generated native project lacks. Set it in app.config.ts.`,
      );
    },
    randomUUID,
    fillRandomly: randomFillSync,
  };
  const script = new vm.Script(readFileSync(join(scripts, `${os}.js`), 'utf8'), {
    filename: `${os}.js`,
  });
  let callables;
  let closeScope;

  const onRejection = (error) =>
    phone.report(
      'unhandled',
      error?.stack?.split('\n').slice(0, 8).join('\n') ?? JSON.stringify(error),
    );
  const onError = (error) => phone.meetError(error);

  /** Links reach the app by their scheme or by their host. */
  function checkLink(link) {
    const { protocol, hostname } = new URL(link);
    const isPage = /^https?:$/.test(protocol);
    phone.demand(`link ${isPage ? hostname : protocol.slice(0, -1)}`, `The link ${link}`);
  }

  const takesNewIntents = () => phone.declared.has('activity takes new intents');

  /**
   * What the app is told of its opening, by its icon, a link or a tapped notification. Android draws
   * an app that stands in Recents with what had opened it first, unless its activity knows better.
   */
  function launch({ link = null, message = null } = {}) {
    phone.hasEnded = false; // what its link lacks is reported
    if (link) checkLink(link);
    const isOld = os === 'android' && phone.launchedBy && !takesNewIntents();
    const launchedBy = { link, message: message && completeMessage(os, message) };
    setLaunch(isOld ? phone.launchedBy : launchedBy);
  }

  function setLaunch(launchedBy) {
    let untaken = launchedBy.message;
    Object.assign(phone, {
      launchedBy,
      takeLaunchLink: () => phone.launchedBy.link,
      /** Reported once in a run of the script. */
      takeLaunchMessage() {
        const taken = untaken;
        untaken = null;
        return taken;
      },
    });
  }

  const draw = (rootTag) =>
    callables
      .get('AppRegistry')()
      .runApplication('main', { rootTag, initialProps: {}, fabric: true });

  function turn(state) {
    phone.appState = state;
    phone.emit('appStateDidChange', { app_state: state });
  }

  /** Starts the script, and draws the app on its roots. */
  async function run({ isHeadless = false, roots = isHeadless ? [] : [11] } = {}) {
    Object.assign(phone, {
      hasEnded: false,
      appState: isHeadless ? 'background' : 'active',
      hasActivity: !isHeadless,
      roots,
      requests: [],
      alert: undefined,
      questions: [],
      left: [],
      shared: [],
      downloads: [],
      events: [],
      notifications: [],
      pages: [],
      toasts: [],
      turboEvents: {},
      logs: [],
    });
    process.env.TZ = phone.device.timeZone; // the engine reads it once
    phone.windows = createWindows(phone);
    phone.camera = createCamera(phone);
    phone.images = createImages(phone);
    const parts = models.map((create) => create(phone));
    const views = createViews(phone);
    const binding = createBinding(phone, {
      turbo: Object.assign({}, ...parts.map((part) => part.turbo)),
      expo: Object.assign({}, ...parts.map((part) => part.expo)),
    });
    Object.assign(phone, { binding, views });
    const known = new Map();
    const cxx = {
      NativeReactNativeFeatureFlagsCxx: readFeatureFlags(),
      NativeDOMCxx: views.dom,
      NativeMicrotasksCxx: { queueMicrotask: (run) => void Promise.resolve().then(run) },
    };
    const getModule = (name) => {
      if (!known.has(name)) known.set(name, cxx[name] ?? binding.bindTurboModule(name) ?? null);
      return known.get(name);
    };
    callables = new Map();
    process.on('unhandledRejection', onRejection);
    process.on('uncaughtException', onError);
    closeScope = openScope({
      RN$Bridgeless: true,
      RN$enableMicrotasksInReact: true,
      RN$isRuntimeReady: () => true,
      RN$registerCallableModule: (name, create) => callables.set(name, create),
      RN$registerExceptionListener() {},
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({
        NativeProps: {},
        bubblingEventTypes: {},
        directEventTypes: {},
      }),
      RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
      __turboModuleProxy: getModule,
      nativeModuleProxy: new Proxy(
        {},
        { get: (_, name) => (typeof name === 'string' ? getModule(name) : undefined) },
      ),
      nativeFabricUIManager: views.fabric,
      __nativeComponentRegistry__hasComponent: () => true,
      nativeLoggingHook: (text, level) =>
        level > 2 ? phone.report('log', text) : phone.logs.push(text),
      expo: createExpo(phone),
    });
    script.runInThisContext();
    phone.roots.forEach(draw);
  }

  /** Starts the app's process; headless for a push, without an activity. */
  async function start({ isHeadless, ...how } = {}) {
    phone.isSplashHidden = false;
    if (!isHeadless) launch(how);
    await run({ isHeadless });
  }

  /** Ends the app as the system does; the disk stays. */
  async function stop() {
    await wait(0); // what nobody has caught is reported
    phone.hasEnded = true;
    phone.endRequests?.();
    closeScope?.();
    closeScope = undefined;
    await wait(50);
    process.off('unhandledRejection', onRejection);
    process.off('uncaughtException', onError);
  }

  phone.emit = (name, value) => {
    if (!phone.hasEnded) callables.get('RCTDeviceEventEmitter')?.().emit(name, value);
  };
  phone.call = (module, name, ...args) =>
    callables
      .get(module)()
      [name](...args);
  let restart;
  phone.requestRestart = (reason) => {
    // Android's alert belongs to the activity, which stays.
    if (os === 'android' && phone.alert)
      phone.report(
        'alert',
        `"${phone.alert.title}" outlives the restart, and its buttons do nothing`,
      );
    if (!phone.hasActivity) throw new Error('The current activity is no longer available');
    // Android's intent and the launch options of iPhones stay; these report a push only once.
    const { link, message } = phone.launchedBy;
    setLaunch({ link, message: os === 'android' ? message : phone.takeLaunchMessage() });
    restart = stop().then(() => run({ roots: phone.roots }));
    phone.restarts.push(reason);
  };
  /** What is opened while the app runs; Android's activity may keep it. */
  phone.noteIntent = ({ link = null, message = null }) => {
    if (os === 'android' && takesNewIntents()) setLaunch({ link, message });
  };
  return Object.assign(phone, {
    /** A link that is opened while the app runs. */
    async open(link) {
      checkLink(link);
      phone.noteIntent({ link });
      phone.emit('url', { url: link });
      await wait(60);
    },
    start,
    async stop() {
      await stop();
      Date.now = readClock;
    },
    turn,
    /**
     * Android ends the app's activity, keeps the script and draws the next activity with it, before
     * or after the old one has gone.
     */
    async reopen({ isEarly = false, ...how } = {}) {
      const [old] = phone.roots;
      const end = () => {
        phone.roots = phone.roots.filter((tag) => tag !== old);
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
      draw(old + 10);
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
      draw(11);
      turn('active'); // before the app has begun to listen
      await wait(50); // what the system's bars take isn't known at once
      phone.hasActivity = true;
      await wait(100);
    },
    /** The system has ended the app, which still stands in Recents. */
    async restart(how) {
      await stop();
      await start(how);
    },
    /** Puts the phone's clock forward. */
    pass(milliseconds) {
      const { now } = Date;
      Date.now = () => now() + milliseconds;
    },
    /** Sets the stand-in server: `reset`, `settings`, `faults`, `member/anna`. */
    async control(what, body = {}) {
      const content = Buffer.from(JSON.stringify(body));
      await requestOnce(
        `${server}/__test/${what}`,
        'POST',
        { 'content-type': 'application/json' },
        content,
      );
    },
    /** Waits until the app has restarted itself. */
    async untilRestarted() {
      await phone.until(() => restart !== undefined, 'a restart');
      await restart;
      restart = undefined;
    },
    ...createHands(phone),
  });
}
