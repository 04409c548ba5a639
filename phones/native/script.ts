// The release script: each run has a scope and natives of its own.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import process from 'node:process';
import vm from 'node:vm';
import { wait } from '../hands';
import type { Phone, Traces } from '../types';
import { openScope, setNativeTimeout } from './engine';
import { createExpo } from './expo';
import { createModules } from './modules';
import { createViews } from './views';

const folder = join(__dirname, '../../dist/phones');

/** A module of the script that natives may call. */
type Callable = Record<string, (...args: unknown[]) => unknown>;

export type Script = ReturnType<typeof createScript>;

/**
 * The script is compiled once and can be run again and again: run() sets up, draw() starts the
 * app, end() tears down. Runs must not overlap, as the time zone, the process listeners and the
 * global scope belong to the whole process.
 */
export function createScript(phone: Phone) {
  const filename = `${phone.os}.js`;
  const script = new vm.Script(readFileSync(join(folder, filename), 'utf8'), { filename });
  // Holds creators, not modules: emit and call invoke the creator at each use.
  let callables = new Map<string, () => Callable>();
  let scope: ReturnType<typeof openScope> | undefined;

  /** Android's stand still behind the app, unless it works on a push (JavaTimerManager.kt). */
  const areTimersStill = () =>
    phone.os === 'android' && phone.appState !== 'active' && !phone.isAtWork;

  // An error is cut to the first eight lines of its stack; anything else that was thrown, or an
  // error without a stack, is written as JSON.
  const onRejection = (error: unknown) => {
    const stack = error instanceof Error && error.stack?.split('\n').slice(0, 8).join('\n');
    phone.report('unhandled', stack || JSON.stringify(error));
  };
  const onError = (error: unknown) => phone.meetError(error);

  function createGlobals() {
    const getModule = createModules(phone);
    return {
      RN$Bridgeless: true,
      RN$enableMicrotasksInReact: true,
      RN$isRuntimeReady: () => true,
      RN$registerCallableModule: (name: string, create: () => Callable) =>
        callables.set(name, create),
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
      nativeFabricUIManager: phone.views.fabric,
      __nativeComponentRegistry__hasComponent: () => true,
      // Levels above 2 are reported, the lower ones only kept. phone.logs is looked up at each
      // call, so the text lands in the list of the present run.
      nativeLoggingHook: (text: string, level: number) =>
        level > 2 ? phone.report('log', text) : phone.logs.push(text),
      expo: createExpo(phone),
    };
  }

  /** On the next frame. */
  phone.wakeTimers = () => setNativeTimeout(() => scope?.wakeTimers(), 16);
  // Events are dropped after the end, and also before the script has registered its emitter.
  phone.emit = (name, value) => {
    if (!phone.hasEnded) callables.get('RCTDeviceEventEmitter')?.().emit(name, value);
  };
  // Unlike emit, this throws if the module is not registered, so draw() must come after run().
  phone.call = (module, name, ...args) => callables.get(module)!()[name](...args);
  return {
    run() {
      // Fresh lists for each run: whoever still holds a list of the last run keeps it unchanged.
      const traces: Traces = {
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
        logs: [],
      };
      Object.assign(phone, traces);
      process.env.TZ = phone.device.timeZone; // the engine reads it once
      // Must come before createGlobals, which reads phone.views.fabric at once.
      phone.views = createViews(phone);
      callables = new Map();
      // Listening starts before the script does, so that failures its first lines leave behind are
      // caught too. What it throws directly goes to the caller of run().
      process.on('unhandledRejection', onRejection);
      process.on('uncaughtException', onError);
      // The globals have to be in place first, because the script looks for them while it loads.
      scope = openScope(createGlobals(), areTimersStill);
      script.runInThisContext();
    },
    draw: (rootTag: number) =>
      phone.call('AppRegistry', 'runApplication', 'main', {
        rootTag,
        initialProps: {},
        fabric: true,
      }),
    /** Ends the app as the system does; the disk stays. */
    async end() {
      await wait(0); // what nobody has caught is reported
      // Set before the requests are ended, so that emit passes none of their last events to the
      // script.
      phone.hasEnded = true;
      phone.endRequests?.();
      scope?.close();
      // A wake-up that is still due finds no scope and does nothing.
      scope = undefined;
      // The listeners stay on a little longer for errors that arrive late. They are removed by
      // identity, so they must be the same functions that run() added.
      await wait(50);
      process.off('unhandledRejection', onRejection);
      process.off('uncaughtException', onError);
    },
  };
}
